namespace Events;

/// <summary>
/// Notices when a window lies. It is measured by its height then, so that everything is as large as in one that stands.
/// </summary>
/// <param name="inside">Is placed for a height of 1650 units in a window that lies, and as ever in others.</param>
/// <param name="place">Puts the parts where they belong, given whether the window lies, and how much larger a unit is.</param>
sealed class PageFrame(Rect inside, Action<bool, float> place) : Component
{
    const float From = 1.2f, Height = 1650;

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var lies = Rect.Width >= Rect.Height * From;
        var near = lies ? Rect.Height / Height : 1;
        inside.LocalScale = new(near, near, 1);
        var spare = Rect.Size * (1 - 1 / near) / 2;
        inside.Stretch(new(spare.X, spare.Y));
        place(lies, near);
    }
}
