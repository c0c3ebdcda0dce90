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
}
