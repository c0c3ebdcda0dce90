namespace Game;

/// <summary>
/// Turns goods that are sold or won into those that the player can use. Hammers and cards are for the vault; car collectors get parts and car chests
/// of the same worth instead.
/// Rewards that don't pass through here are exchanged by an <see cref="IRewardInterceptor"/> when they are given.
/// </summary>
public static class CollectorsGoods
{
    public static Reward[] For(this IEnumerable<Reward> goods, CollectionChoice collection) => [.. goods.Select(good => good.For(collection))];

    public static Reward For(this Reward good, CollectionChoice collection) => !collection.IsCars ? good : good.ID switch
    {
        RewardId.CurrencyHammer => good.TurnedInto(RewardId.CurrencyAutoparkParts, RewardType.Currency, AmountOf(good) * 20 / 3),
        RewardId.VaultCardRandomEpic => good.TurnedInto(RewardId.AutoparkChest, RewardType.AutoparkCar, Math.Max(1, AmountOf(good) * 7 / 8)),
        _ => good,
    };

    static int AmountOf(Reward good) => (int)good.GetRawAmount().GetValue();
}
