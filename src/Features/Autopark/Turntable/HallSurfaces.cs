using SkiaSharp;

namespace Features;

/// <summary>The wall behind the turntable.</summary>
static class HallSurfaces
{
    static readonly SpriteShelf Shelf = new();

    /// <summary>Warm behind the car, in the colour of its rarity, and night at the edges.</summary>
    public static Sprite Wall(RarityLook look) => Shelf.Get(look, () => new(360, 436, canvas =>
    {
        using var paint = new SKPaint
        {
            IsDither = true, Shader = SKShader.CreateRadialGradient(new(180, 160), 275,
                [Inking.Tone(look.Light), Inking.Tone(look.Tones.Top), Inking.Tone(look.Tones.Bottom), Inking.Tone(Dusk(look)), Inking.Tone(0x5E1E72), Inking.Tone(0x2A1456), Inking.Tone(0x160C38)],
                [0, .12f, .3f, .5f, .68f, .86f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });

    /// <summary>Between the colour of a rarity and the night.</summary>
    static uint Dusk(RarityLook look) => look.Rank switch { 3 => 0xD63A48, 2 => 0x8A2CC0, _ => 0x3A44C8 };

    public static readonly Texture Bricks = Texture.Draw("bricks", 128, 128, canvas =>
    {
        foreach (var (x, y) in new[] { (0, 0), (64, 64) })
        {
            canvas.Fill(Shape.Box(0, y, 128, 4), 0x2A1050, .24f);
            canvas.Fill(Shape.Box(x, y, 4, 64), 0x2A1050, .24f);
            canvas.Fill(Shape.Box(0, y + 4, 128, 2.5f), 0xFFFFFF, .07f);
        }
    }, mipmaps: true, repeats: true);
}
