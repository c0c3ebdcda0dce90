using System.Numerics;

namespace Game;

/// <summary>A small movement of a part in its place. It is a function of time, so that several movements can be added up.</summary>
public abstract record IdleMove
{
    /// <summary>The movement at a time, in addition to the resting pose.</summary>
    public abstract Stir At(float time);
}

/// <param name="Scale">The change of the size, where .1 makes the part a tenth larger.</param>
/// <param name="Angle">Degrees counter-clockwise.</param>
public readonly record struct Stir(float Scale = 0, float Angle = 0, Vector2 Way = default)
{
    public static Stir operator +(Stir a, Stir b) => new(a.Scale + b.Scale, a.Angle + b.Angle, a.Way + b.Way);
}

/// <summary>A short movement that is repeated after a pause.</summary>
/// <param name="Interval">Seconds of each pause.</param>
/// <param name="Duration">Seconds of one movement.</param>
/// <param name="Cycles">Times between two rests.</param>
public abstract record RepeatedMove(float Interval, float Duration, int Cycles) : IdleMove
{
    public sealed override Stir At(float time)
    {
        var (duration, cycles) = (Math.Max(Duration, .01f), Math.Max(Cycles, 1));
        time %= cycles * duration + Interval;
        return time < cycles * duration ? Within(time % duration / duration) : default;
    }

    /// <param name="share">The share of the movement that is over, from 0 to 1.</param>
    protected abstract Stir Within(float share);

    /// <summary>Up and down again, as a thrown ball.</summary>
    protected static float Arc(float share) => 4 * share * (1 - share);
}

/// <summary>Swells, and tilts one way and the other.</summary>
public sealed record Wobble(float ScaleStrength = .1f, float AngleStrength = 5, float Interval = 3, float Duration = .44f, int Cycles = 1)
    : RepeatedMove(Interval, Duration, Cycles)
{
    protected override Stir Within(float share) => new(ScaleStrength * Arc(share), AngleStrength * MathF.Sin(share * MathF.Tau));
}

/// <summary>Swells.</summary>
public sealed record Bounce(float ScaleStrength = .15f, float Interval = 2, float Duration = .4f, int Cycles = 1)
    : RepeatedMove(Interval, Duration, Cycles)
{
    /// <summary>Invites a tap on a button.</summary>
    public static readonly Bounce Invitation = new(.1f, 1.9f, .44f);

    protected override Stir Within(float share) => new(ScaleStrength * Arc(share));
}

/// <summary>Hops.</summary>
public sealed record Jump(float Height = 30, float Interval = 2, float Duration = .5f, int Cycles = 1) : RepeatedMove(Interval, Duration, Cycles)
{
    protected override Stir Within(float share) => new(Way: new(0, Height * Arc(share)));
}

/// <summary>Turns on and on, clockwise.</summary>
/// <param name="Speed">Degrees a second.</param>
public sealed record Spin(float Speed = 180) : IdleMove
{
    public override Stir At(float time) => new(Angle: -time * Speed % 360);
}

/// <summary>Floats around its place and sways, as a balloon on a string.</summary>
/// <param name="Phase">Keeps neighbours from moving in step.</param>
public sealed record Drift(float Angle = 1.4f, float RotationSpeed = 2.5f, float X = -5, float Y = 10, float Speed = 2, float Phase = 0) : IdleMove
{
    public override Stir At(float time)
    {
        var turn = Speed * time + Phase;
        return new(0, Angle * MathF.Sin(RotationSpeed * time + Phase), new(-X * MathF.Cos(turn), -Y * MathF.Sin(turn)));
    }
}

/// <summary>Rises and sinks on water, and tilts with it.</summary>
/// <param name="Period">Seconds from wave to wave.</param>
public sealed record Bob(float Height, float Angle, float Period, float Phase = 0) : IdleMove
{
    public override Stir At(float time)
    {
        var wave = MathF.Sin(time / Period * MathF.Tau + Phase);
        return new(0, Angle * wave, new(0, Height * wave));
    }
}

/// <summary>Points at something: moves towards it and back.</summary>
public sealed record Nudge(Vector2 Towards, float Duration = .5f) : IdleMove
{
    public override Stir At(float time)
    {
        var share = time / Duration % 2;
        share = share > 1 ? 2 - share : share;
        return new(Way: Towards * share * share * share);
    }
}
