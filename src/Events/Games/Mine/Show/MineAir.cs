using System.Numerics;
using SkiaSharp;

namespace Events;

/// <summary>What is drawn in front of the mountain: the dark away from the miner's lamp, and a glitter over the main reward.</summary>
sealed class MineAir : Component
{
    /// <summary>The height of the dark strip at the upper edge, on which the bar can be read.</summary>
    const float Head = 300;

    readonly Image _shade, _glow, _gleam, _head;
    readonly ParticleSystem _twinkles = Ambience.Twinkles(new(300, 190));

    public MineAir(Kit kit)
    {
        _shade = kit.Surface(Shade);
        _glow = kit.Icon(Surfaces.Halo(0xFFB84A), 950);
        _gleam = kit.Icon(Surfaces.Halo(0xFFD25A), 480);
        _head = kit.Surface(Surfaces.Fade(0x140A34));
        (_glow.Alpha, _gleam.Alpha) = (.22f, .26f);
    }

    /// <summary>Moves the light and the glitter. All places are counted from the middle of the picture.</summary>
    /// <param name="ground">The height of the ground, above which it isn't dark.</param>
    /// <param name="prize">The main reward; null once it is taken.</param>
    public void Follow(Vector2 miner, float ground, Vector2? prize)
    {
        var top = Math.Min(0, ground - Rect.Height / 2);
        _shade.Node.ActiveSelf = -top < Rect.Height;
        _shade.Fill(new(0, -top, 0, 0));
        _head.Alpha = .8f * Math.Clamp((Head * 1.4f + top) / Head, 0, 1);
        _glow.At(Corner.Center, miner.X, miner.Y);
        _gleam.Node.ActiveSelf = _twinkles.Node.ActiveSelf = prize is not null;
        if (prize is not { } place)
            return;
        _gleam.At(Corner.Center, place.X, place.Y);
        _twinkles.At(Corner.Center, place.X, place.Y);
    }

    protected override void OnCreate() => Node.Add(_shade.Node, _glow.Node, _gleam.Node, Make("twinkles", _twinkles, 0, 0).Node, _head.Across(0, Head).Node);

    static readonly Sprite Shade = new("mine shade", new Drawing(180, 260, canvas =>
    {
        using var shader = SKShader.CreateRadialGradient(new(90, 100), 190,
            [Inking.Tone(0x140A34, 0), Inking.Tone(0x140A34, .1f), Inking.Tone(0x140A34, .62f)], [.3f, .55f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });
}
