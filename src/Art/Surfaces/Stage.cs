using SkiaSharp;

namespace Art;

partial class Surfaces
{
    /// <summary>The colour of a rarity in the middle, night at the edges.</summary>
    public static Sprite Stage(RarityLook rarity) => Shelf.Get(rarity, () => new(330, 586, canvas =>
    {
        uint[] rings = rarity.Rank >= RarityLook.Legendary.Rank ? [0xFFD04A, 0xFF8A2A, 0xD83A78, 0x5A2AA8, 0x2A1870]
            : rarity == RarityLook.Epic ? [0xFFD2FA, 0xD66CFF, 0x8E34DC, 0x4A2098, 0x22125E]
            : rarity == RarityLook.Rare ? [0xC4F4FF, 0x3FB8FF, 0x2A66E4, 0x3A2CA8, 0x1E1668]
            : [0xE4FFD8, 0x52DCC0, 0x1E94BC, 0x2C44A4, 0x1E1868];
        using var light = SKShader.CreateRadialGradient(new(165, 263), 350,
            [.. rings.Select(ring => Inking.Tone(ring))], [0, .28f, .56f, .82f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });
}
