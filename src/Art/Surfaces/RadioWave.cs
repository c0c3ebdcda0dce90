namespace Art;

partial class Surfaces
{
    /// <summary>The sender, or an arc around it.</summary>
    public static Sprite RadioWave(int ring) => Shelf.Get(ring, () => new(300, 300, canvas =>
    {
        const float foot = 230;
        if (ring == 0)
        {
            canvas.Part(Shape.Circle(150, foot, 28), 0xFFFFFF, 0xDCE6F8, outline: 9);
            return;
        }
        var radius = 20 + 52 * ring;
        var aside = radius * .74f;
        var up = foot - radius * .67f;
        using var arc = Shape.Path($"M{150 - aside} {up} A{radius} {radius} 0 0 1 {150 + aside} {up}");
        canvas.Tube(arc, 25, 0xFFFFFF, outline: 9);
    }) { Bleed = new(12) });
}
