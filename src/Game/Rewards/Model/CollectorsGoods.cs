namespace Game;

/// <summary>
/// What a player pays or plays for, as he can use it. Hammers and cards are for the vault: whoever collects cars gets parts and car chests of the same worth.
/// What he is given without that is exchanged by an <see cref="IRewardInterceptor"/>.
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
