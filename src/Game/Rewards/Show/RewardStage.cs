using System.Numerics;
using Engine;
using SkiaSharp;

namespace Game;

/// <summary>The glowing ground on which the player gets something: beams that turn, and confetti.</summary>
public sealed class RewardStage : Component
{
    const float TurnTime = 90;

    internal Node Beams { get; init; }
    internal ParticleSystem Confetti { get; init; }

    protected override void OnEnable()
    {
        // It has been falling for a while.
        Confetti.Simulate(8, restart: true);
        Tween.Between(0, 360, TurnTime, degrees => Beams.Transform.LocalRotation = Rotations.Euler(0, 0, degrees), this).Ease(Ease.Linear).Forever().Unscaled();
    }

    protected override void OnDisable() => Runtime.Current.Tweens.Kill(this);
}

partial class Kit
{
    public RewardStage RewardStage()
    {
        var beams = Picture(Surfaces.Rays(0xFFFFFF, 1100, 18), 3600, 3600).At(Corner.Center, 0, 60);
        beams.Alpha = .2f;
        var confetti = Make("confetti", Confetti()).At(Corner.Top, 0, 60);
        return Make("stage", new RewardStage { Beams = beams, Confetti = confetti }).Fill().With(Picture(Surfaces.Stage(), 100, 100).Fill(), beams, confetti);
    }

    /// <summary>Falls gently from above the screen.</summary>
    static ParticleSystem Confetti() => new()
    {
        Sprite = Surfaces.Plate(new(0xFFFFFF, 0xFFFFFF), 5), Loop = true, Duration = 5, Rate = 9, Lifetime = (7, 10), StartSpeed = (0, 20), StartSize = (22, 34), StartHeight = (12, 20),
        StartColor = (Color.Hex(0x5CC4FF), Color.Hex(0xFF5C6E)), StartAngle = (0, 360), Spin = (-160, 160), Gravity = new(0, -90, 0), Drag = .35f,
        Shape = new(EmitterKind.Box) { Scale = new(1500, 10, 1) },
    };
}

partial class Surfaces
{
    /// <summary>Gold in the middle, night at the edges.</summary>
    public static Sprite Stage() => Once("", () => new(330, 586, canvas =>
    {
        using var light = SKShader.CreateRadialGradient(new(165, 263), 350,
            [Inking.Tone(0xFFD04A), Inking.Tone(0xFF8A2A), Inking.Tone(0xD83A78), Inking.Tone(0x5A2AA8), Inking.Tone(0x2A1870)], [0, .28f, .56f, .82f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });
}
