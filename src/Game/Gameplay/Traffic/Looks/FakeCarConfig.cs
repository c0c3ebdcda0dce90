namespace Game;

/// <summary>How softly the body of a car sits on its wheels, on one kind of ground.</summary>
public sealed record FakeCarConfig
{
    public static readonly FakeCarConfig Road = new();

    /// <summary>Cars drive carefully on dirt, and still bounce.</summary>
    public static readonly FakeCarConfig Dirt = new()
    {
        BounceCurve = new(new(0, 0), new(.22f, .05f), new(.4f, .005f), new(.68f, .07f), new(1, 0)), TimeMul = 2.4f, MaxSpeedCoefficient = .62f,
    };

    /// <summary>Pulls the body upright, and calms it.</summary>
    public float Spring { get; init; } = 70;
    public float Damp { get; init; } = 9;

    /// <summary>Push to the side for each degree of turning, and to the front for each metre per second of speed lost.</summary>
    public float ForcePerDegree { get; init; } = .035f;
    public float ForcePerSpeed { get; init; } = .14f;

    /// <summary>Degrees of lean for each metre of deflection.</summary>
    public float AnglePerDistance { get; init; } = 45;
    public float ForwardAnglePerDistance { get; init; } = 38;

    /// <summary>The height of the body over one bounce, and bounces per second.</summary>
    public Curve? BounceCurve { get; init; }
    public float TimeMul { get; init; }

    public float MaxSpeedCoefficient { get; init; } = 1;
}
