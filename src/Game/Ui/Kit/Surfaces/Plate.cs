using Engine;

namespace Game;

partial class Surfaces
{
    /// <summary>A flat patch without an outline: the ground of rewards and icons, or the shape of a mask.</summary>
    public static Sprite Plate(Tones tones, float radius) =>
        Once((tones, radius), () => new(radius * 2 + 8, radius * 2, (canvas, size) =>
        {
            using var shape = Shape.Box(0, 0, size.Width, size.Height, radius);
            canvas.Fill(shape, tones.Top, tones.Bottom);
        })
        {
            Border = new(radius + 1, radius),
            Bleed = new(1),
        });
}
