namespace Offers;

static class RetentionIcons
{
    public static Sprite AllGreen { get; } = Icon.Draw(canvas =>
    {
        using var box = Shape.Box(29, 2, 42, 96, 13);
        canvas.Outline(box, 6);
        canvas.Fill(box, 0xFFD84A, 0xF08A1C);
        foreach (var y in new[] { 20f, 50, 80 })
        {
            canvas.Fill(Shape.Circle(50, y, 13), 0x0F5A3A);
            canvas.Fill(Shape.Circle(50, y, 10.5f), 0xA8FF7A, 0x1FB848);
        }
    });

    /// <summary>A walking figure, for lamps without a reward that could sit in them.</summary>
    public static Sprite Walker { get; } = Icon.Draw(canvas =>
    {
        canvas.Fill(Shape.Circle(54, 15, 11), 0xE8FFE0);
        foreach (var limb in new[] { "M52 32 L48 60", "M48 60 L64 74 L68 94", "M48 60 L40 78 L24 92", "M52 34 L70 48 L82 44", "M50 34 L34 44 L28 60" })
            canvas.Line(Shape.Path(limb), 12, 0xE8FFE0);
    });
}
