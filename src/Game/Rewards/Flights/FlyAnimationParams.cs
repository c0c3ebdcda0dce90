using Engine;

namespace Game;

/// <summary>The rhythm of a flight: icons burst from their start, hang for a moment and follow each other to the panel.</summary>
public sealed record FlyAnimationParams
{
    /// <summary>Icons at most; each carries an equal part.</summary>
    public int MaxSendAmount { get; init; } = 8;

    /// <summary>How far the burst scatters them, in canvas units.</summary>
    public float DistributionDist { get; init; } = 150;
    public float StartDistributionDur { get; init; } = .22f;
    public float BeforeFlightInterval { get; init; } = .03f;

    /// <summary>Between two icons that leave.</summary>
    public float Delay { get; init; } = .055f;
    public float FlightDuration { get; init; } = .55f;
    public Ease FlightEase { get; init; } = Ease.InBackBy(.7);

    /// <summary>How far the way bends to the side, against its length.</summary>
    public float Bend { get; init; } = .22f;
    public float Size { get; init; } = 132;

    public static FlyAnimationParams Of(RewardAnimationSpeed speed) => speed switch
    {
        _ => Default,
    };

    static readonly FlyAnimationParams Default = new();
}
