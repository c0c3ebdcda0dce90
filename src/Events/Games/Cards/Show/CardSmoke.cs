using System.Numerics;
using SkiaSharp;

namespace Events;

/// <summary>The smoke after a bomb.</summary>
static class CardSmoke
{
    static readonly Curve Grows = new(new(0, .35f), new(.5f, .85f), new(1, 1));

    static readonly Sprite Puff = new("smoke", new Drawing(128, 128, canvas =>
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7);
        foreach (var (x, y, size, color) in new (float, float, float, uint)[] { (44, 78, 30, 0x8E84A6), (86, 74, 28, 0x8E84A6), (64, 54, 34, 0xB4ABC8), (56, 46, 20, 0xE6E0F0) })
        {
            using var paint = new SKPaint { IsAntialias = true, Color = Inking.Tone(color), MaskFilter = soft };
            canvas.DrawCircle(x, y, size, paint);
        }
    }) { Detail = 1, Bleed = new(10) });

    public static ParticleSystem Puffs() => new()
    {
        Sprite = Puff, PlaysWhenEnabled = false, Loop = true, Rate = 22, InWorldSpace = true, Lifetime = (1.4f, 2.4f), StartSpeed = (80, 340), Drag = 1, StartSize = (260, 560),
        SizeOverLife = Grows,
        ColorOverLife = new((0, Color.White.WithAlpha(0)), (.15f, Color.White.WithAlpha(.9f)), (1, Color.White.WithAlpha(0))),
        StartAngle = (0, 360), Spin = (-40, 40), Gravity = Rising, Shape = new(EmitterKind.Sphere) { Radius = 90 },
    };

    public static Vector3 Rising => new(0, 170, 0);
    public static Vector3 BlownAway => new(1500, 500, 0);
}
