namespace Art;

partial class Surfaces
{
    /// <summary>A piece of paper to be coloured and thrown.</summary>
    public static Sprite Scrap() => Shelf.Get("white", () => new(40, 24, canvas =>
    {
        using var shape = Shape.Box(0, 0, 40, 24, 3);
        canvas.Fill(shape, 0xFFFFFF, 0xE4E4EE);
    }));
}
