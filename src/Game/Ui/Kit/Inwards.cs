namespace Game;

/// <summary>Keeps a button's caption on the screen. A caption that is too long for its place moves towards the middle of the screen.</summary>
sealed class Inwards : Component
{
    const float Margin = 8;

    protected override void OnLateUpdate()
    {
        if (Node.GetInParents<Canvas>()?.Root.Rect is not { } screen)
            return;
        var button = Node.Parent!.Rect;
        var (middle, room) = (screen.From(button, button.Center).X - screen.Center.X, Math.Max(0, (screen.Width - Rect.Width) / 2 - Margin));
        var aside = Math.Clamp(middle, -room, room) - middle;
        if (MathF.Abs(Rect.AnchoredPosition.X - aside) > .5f)
            Rect.AnchoredPosition = Rect.AnchoredPosition with { X = aside };
    }
}
