namespace Events;

/// <summary>What an event with a level of its own sells for money. Paid late, what only the event can use waits for its next run.</summary>
sealed class EventStall : ISeller
{
    const string Seller = "level_event";

    public string Name => Seller;

    /// <param name="source">Where the player finds it.</param>
    public static Deal Sell(LevelEvent one, string product, string source, params Reward[] goods) => new(product, source)
    {
        Seller = Seller, Offer = one.ExternalId, Bundle = source, Rewards = goods,
    };

    bool ISeller.OnSold(Purchase purchase) => true;
}
