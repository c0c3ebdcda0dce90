namespace Engine;

/// <summary>What an object looked like when it was new, for its next use.</summary>
sealed class OriginalLook(Node tree)
{
    readonly (Node Node, OwnPose Pose)[] _poses = [.. tree.SelfAndDescendants().Select(node => (node, new OwnPose(node.Transform)))];
    readonly (ITinted Graphic, Color Color)[] _colors = [.. tree.All<ITinted>().Select(graphic => (graphic, graphic.Color))];
    readonly (IFadable Graphic, float Alpha)[] _alphas = [.. tree.All<IFadable>().Select(graphic => (graphic, graphic.Alpha))];
    readonly (Button Button, Action? Listeners)[] _buttons = [.. tree.All<Button>().Select(button => (button, button.Listeners))];

    /// <summary>Notes who listens to its buttons when a use begins. Listeners that come later are dropped when it ends.</summary>
    public void NoteListeners()
    {
        foreach (ref var entry in _buttons.AsSpan())
            entry.Listeners = entry.Button.Listeners;
    }

    public void DropLaterListeners()
    {
        foreach (var (button, listeners) in _buttons)
            button.Listeners = listeners;
    }

    public void Restore()
    {
        foreach (var (node, pose) in _poses)
            if (node.Exists())
                pose.Restore(node.Transform);
        foreach (var (graphic, color) in _colors)
            graphic.Color = color;
        foreach (var (graphic, alpha) in _alphas)
            graphic.Alpha = alpha;
    }
}
