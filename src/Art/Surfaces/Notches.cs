namespace Art;

partial class Surfaces
{
    /// <summary>Divides a bar into equal steps.</summary>
    public static Sprite Notches(int steps) => Shelf.Get(steps, () => new(600, 48, canvas =>
    {
        for (var i = 1; i < steps; i++)
            canvas.Fill(Shape.Box(600f * i / steps - 2, 0, 4, 48), 0x5A6CA8, .55f);
    }));
}
