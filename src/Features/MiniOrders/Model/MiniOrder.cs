namespace Features;

/// <summary>A company wants so many of its cars served at one business.</summary>
public sealed class MiniOrder
{
    /// <summary>Keeps its name: the repair of old saves finds it by that when businesses have changed places.</summary>
    StationType _targetStation;

    public MiniOrderType Type { get; init; }
    public StationType TargetStation { get => _targetStation; init => _targetStation = value; }
    public int CarCount { get; init; }

    /// <summary>The company's place in <see cref="Companies"/>.</summary>
    public int Company { get; init; }

    /// <summary>What the company pays, as the balance document calls it, and how much of it.</summary>
    public string RewardType { get; init; } = MiniOrderReward.Money;
    public double Amount { get; init; }

    /// <summary>Everything but money is counted in whole pieces.</summary>
    public Reward GetReward(double multiplier = 1) => MiniOrderReward.Find(RewardType) is { } thing
        ? OrderRewards.Of(thing, Amount * multiplier, RewardSource.MiniOrder)
        : new(RewardId.Money, Game.RewardType.Money, (Amount * multiplier).AsSafeDouble(), RewardSource.MiniOrder);
}

/// <summary>Companies in a hurry pay with something better, and are let in for a commercial. A special deal follows many skipped pauses.</summary>
public enum MiniOrderType { Standard, Vip, SpecialDeal }
