namespace Events;

/// <summary>What a game pays in the coins of events that run beside it.</summary>
public sealed class EventLoot
{
    public int Barbecue { get; init; }
    public int BurningFest { get; init; }
    public int SpaceInvaders { get; init; }

    public bool TakesNothing => this is { Barbecue: >= 0, BurningFest: >= 0, SpaceInvaders: >= 0 };

    /// <summary>Null for an event that has no part in it.</summary>
    public Reward? GetReward(EventDefinition live, RewardSource source) =>
        live.AmongPrizes?.Invoke(this) is (var coin, > 0 and var amount) ? new(coin, RewardType.Currency, amount, source) : null;
}
