namespace Events;

/// <summary>Rain in front of a window's picture.</summary>
sealed class Rainfall : Component
{
    const float Width = 1320, Height = 900, Speed = 1500;

    static readonly Sprite Drops = new("rain", new(Width, Height, canvas =>
    {
        var random = new Random(6);
        for (var i = 0; i < 60; i++)
        {
            float x = random.NextSingle() * Width, y = random.NextSingle() * Height, length = 34 + random.NextSingle() * 60;
            // A drop that leaves the drawing below goes on at its upper edge, since the drawing is repeated.
            foreach (var up in new[] { 0, Height })
                canvas.Line(Shape.Path($"M{x} {y - up} L{x - length * .2f} {y - up + length}"), 2.6f, 0xBFDCFF);
        }
    }) { Detail = 1 });

    readonly Node _sheet = Node.Ui("sheet").Fill();

    protected override void OnCreate() => Node.Add(_sheet);
    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        _sheet.DestroyChildren();
        var kit = new Kit();
        for (var x = 0f; x < Rect.Width; x += Width)
            for (var y = -Height; y < Rect.Height; y += Height)
            {
                var drops = kit.Icon(Drops).Sized(Width, Height).At(Corner.TopLeft, x, -y);
                (drops.Alpha, drops.TakesTaps) = (.3f, false);
                _sheet.Add(drops);
            }
    }

    protected override void OnUpdate() => _sheet.Rect.AnchoredPosition = new(0, -(float)(Clock.UnscaledTime * Speed % Height));
}
