using SkiaSharp;

namespace Events;

/// <summary>What a lamp leaves on wet stones: a pool at its foot, and a streak that reaches towards whoever looks.</summary>
static class Lamplight
{
    const float Detail = 20;

    static readonly Material Shine = new("ui_plain") { Transparent = true, DepthWrite = false, Blend = Blend.Add };

    static readonly Sprite Pool = Soft("pool", 9, 9), Streak = Soft("streak", 1.5f, 6.5f);

    /// <param name="toStreet">1 where the street lies to the right.</param>
    public static Node[] At(float x, float z, int toStreet) => [Lying(Pool, x, z, .3f), Lying(Streak, x + toStreet * 1.7f, z - 2.6f, .4f)];

    static Node Lying(Sprite sprite, float x, float z, float strength)
    {
        var light = new Node("light") { new SpriteRenderer { Sprite = sprite, Size = sprite.Size / Detail, Material = Shine, Tint = Color.Hex(0xFFC070, strength) } };
        return light.At(x, .1f, z).Turned(0, 90);
    }

    static Sprite Soft(string name, float width, float height) => new(name, new Drawing(width * Detail, height * Detail, canvas =>
    {
        canvas.Scale(width * Detail / 2, height * Detail / 2);
        using var paint = new SKPaint { IsDither = true };
        paint.Shader = SKShader.CreateRadialGradient(new(1, 1), 1, [new(0xFFFFFFFF), new(0x60FFFFFF), new(0x00FFFFFF)], [0, .4f, 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, 2, 2, paint);
    }) { Detail = 1 });
}
