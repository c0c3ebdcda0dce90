namespace Engine;

/// <summary>What an object looked like when it was new, for its next use.</summary>
sealed class OriginalLook(Node tree)
{
    readonly (Node Node, OwnPose Pose)[] _poses = [.. tree.SelfAndDescendants().Select(node => (node, new OwnPose(node.Transform)))];
    readonly (ITinted Graphic, Color Color)[] _colors = [.. tree.All<ITinted>().Select(graphic => (graphic, graphic.Color))];
    readonly (IFadable Graphic, float Alpha)[] _alphas = [.. tree.All<IFadable>().Select(graphic => (graphic, graphic.Alpha))];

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
