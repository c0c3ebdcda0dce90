namespace Art;

partial class Surfaces
{
    /// <summary>Leads from a tip down to what it is about.</summary>
    public static Sprite TipTail() => Shelf.Get("navy", () => new(55, 37, canvas =>
    {
        using var shape = Shape.Path("M4 -8 L27.5 33 L51 -8 Z", round: 5);
        canvas.ClipRect(new(-10, -2, 65, 50));
        canvas.Outline(shape, 6.4f);
        canvas.Fill(shape, Tones.Navy.Bottom);
    })
    {
        Bleed = new(10),
    });
}
