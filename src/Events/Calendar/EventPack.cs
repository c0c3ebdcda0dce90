namespace Events;

/// <summary>What a live event sells for money. If the payment is confirmed after the event's end, goods that only the event can use wait for its next run.</summary>
static class EventPack
{
    /// <param name="source">The event, or its shop.</param>
    /// <param name="title">The key of its name in the store.</param>
    public static Deal Of(string product, string source, string offer, string title, params (RewardId Id, RewardType Type, int Amount)[] goods) => new(product, source)
    {
        Offer = offer, Title = title, Rewards = [.. goods.Select(reward => Reward.CreateFixedAmount(reward.Id, reward.Type, reward.Amount, new(source)))],
    };
}
