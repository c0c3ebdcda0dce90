namespace Features;

/// <summary>A company wants so many of its cars served at one business.</summary>
public sealed class MiniOrder
{
    /// <summary>Moves with its business when a level gets another one, and is found by this name.</summary>
    StationType _targetStation;

    public MiniOrderType Type { get; init; }
    public StationType TargetStation { get => _targetStation; init => _targetStation = value; }
    public int CarCount { get; init; }

    /// <summary>Its place among <see cref="Companies"/>.</summary>
    public int Company { get; init; }

    /// <summary>What it pays, as the balance document calls it, and how much of it.</summary>
    public string RewardType { get; init; } = MiniOrderReward.Money;
    public double Amount { get; init; }

    /// <summary>Things are counted in whole pieces.</summary>
    public Reward GetReward(double multiplier = 1) => MiniOrderReward.Find(RewardType) is { } thing
        ? OrderRewards.Of(thing, Amount * multiplier, RewardSource.MiniOrder)
        : new(RewardId.Money, Game.RewardType.Money, (Amount * multiplier).AsSafeDouble(), RewardSource.MiniOrder);
}

/// <summary>Companies in a hurry pay with something better, and are let in for a commercial. A special deal is for who has skipped many pauses.</summary>
public enum MiniOrderType { Standard, Vip, SpecialDeal }
