using Engine;

namespace Game;

partial class Surfaces
{
    /// <summary>The dark groove that a bar fills, lying or standing.</summary>
    public static Sprite BarTrack(float thickness) => Once(thickness, () => new(thickness + 8, thickness, (canvas, size) =>
    {
        using var shape = Shape.Box(0, 0, size.Width, size.Height, thickness / 2);
        canvas.Outline(shape, 7.3f);
        canvas.Fill(shape, 0x141C38, 0x232F5A);
    })
    {
        Border = new(thickness / 2),
        Bleed = Around(7.3f),
    });

    /// <summary>What is done, inset by 5.5 on all sides of the track and never narrower than high.</summary>
    public static Sprite BarFill(Tones tones, float height) => Once((tones, height), () => new(height + 26, height, (canvas, size) =>
    {
        using var shape = Shape.Box(0, 0, size.Width, size.Height, size.Height / 2);
        using var gloss = Shape.Box(9, 4.5f, size.Width - 18, size.Height * .3f, 7);
        canvas.Fill(shape, tones.Top, tones.Bottom, bevel: 4.5f, light: .55f, dark: .2f);
        canvas.Save();
        canvas.ClipPath(shape, SkiaSharp.SKClipOperation.Intersect, true);
        canvas.Fill(gloss, 0xFFFFFF, .24f);
        canvas.Restore();
    })
    {
        Border = new(height / 2 + 9, height / 2),
        Bleed = new(1),
    });
}
