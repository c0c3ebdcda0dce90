namespace Game;

/// <summary>The rhythm of a flight: icons burst from their start, hang for a moment and follow each other to the panel.</summary>
public sealed record FlyAnimationParams
{
    static readonly FlyAnimationParams
        Default = new(),
        Inward = new() { Bend = -.14f },
        Small = new() { MaxSendAmount = 6, DistributionDist = 90, Size = 110 },
        Quick = new() { MaxSendAmount = 5, DistributionDist = 50, StartDistributionDur = .14f, BeforeFlightInterval = 0, FlightDuration = .42f, Size = 100 },
        Cash = Quick with { IsFelt = false },
        Shower = new() { MaxSendAmount = 16, DistributionDist = 430, Scatter = new(Curve.Line(0, 1)), StartDistributionDur = .34f, BeforeFlightInterval = 0, Delay = .035f, FlightDuration = .6f },
        Throw = new() { MaxSendAmount = 5, DistributionDist = 60, Delay = .1f, FlightDuration = .7f, Bend = .5f, FlightEase = Ease.InQuad };

    /// <summary>Icons at most; each carries an equal part.</summary>
    public int MaxSendAmount { get; init; } = 8;

    /// <summary>How far the burst scatters them, in canvas units.</summary>
    public float DistributionDist { get; init; } = 150;

    /// <summary>How the icons spread over it. None: as many fly close by as far away, which leaves gaps at the edge of a wide burst.</summary>
    public CurvedRandom? Scatter { get; init; }
    public float StartDistributionDur { get; init; } = .22f;
    public float BeforeFlightInterval { get; init; } = .03f;

    /// <summary>Between two icons that leave.</summary>
    public float Delay { get; init; } = .055f;
    public float FlightDuration { get; init; } = .55f;
    public Ease FlightEase { get; init; } = Ease.InBackBy(.7);

    /// <summary>How far the way bends to the side, against its length.</summary>
    public float Bend { get; init; } = .22f;
    public float Size { get; init; } = 132;

    /// <summary>A gamepad shakes as they land. Cash of customers was felt already when the player collected it.</summary>
    public bool IsFelt { get; init; } = true;

    public static FlyAnimationParams Of(RewardAnimationSpeed speed) => speed switch
    {
        RewardAnimationSpeed.Quest or RewardAnimationSpeed.Crowbar or RewardAnimationSpeed.Reagents => Small,
        RewardAnimationSpeed.HUD => Cash,
        RewardAnimationSpeed.Digging => Quick,
        RewardAnimationSpeed.OfflineAutoCollection or RewardAnimationSpeed.SlotMachineReward => Shower,
        RewardAnimationSpeed.Piggy => Throw,
        RewardAnimationSpeed.QuestMoney => Inward,
        _ => Default,
    };

    /// <summary>Equal parts for so many icons: no more than there are pieces to carry.</summary>
    public int GetFlyAmount(double amount) => (int)Math.Clamp(amount, 1, MaxSendAmount);

    /// <summary>Seconds until the last icon has landed.</summary>
    public float GetDuration(double amount) =>
        StartDistributionDur + BeforeFlightInterval + Delay * (GetFlyAmount(amount) - 1) + FlightDuration;
}
