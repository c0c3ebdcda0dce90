namespace Art;

partial class Surfaces
{
    /// <summary>A round button or field with a white ring.</summary>
    public static Sprite Disc(Tones tones, float size, float ring = 8.3f) => Shelf.Get((tones, size, ring), () => new(size, size, canvas =>
    {
        var radius = size / 2;
        using var shape = Shape.Circle(radius, radius, radius);
        using var face = Shape.Circle(radius, radius, radius - ring);
        using var gloss = Shape.Oval(radius, radius * .38f, radius * .95f, radius * .62f);
        canvas.Shadow(shape, 9, 9, .47f);
        canvas.Outline(shape, 7.3f);
        canvas.Fill(shape, 0xFFFFFF, 0xD9E2F4);
        canvas.Fill(face, tones.Top, tones.Bottom, bevel: 5.5f, light: .47f, dark: .2f);
        canvas.Shine(face, gloss, .17f);
    })
    {
        Bleed = Around(7.3f, 9, 9),
    });
}
