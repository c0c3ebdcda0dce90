namespace Game;

/// <summary>
/// What the levels of an event's managers cost and bring. Managers of the highway who are found here keep their own numbers, and those hold wherever
/// the event's document has none.
/// </summary>
public sealed class LevelEventManagerLevels(LevelEventBalanceConfig balance, IManagerLevelCurve highway) : IManagerLevelCurve
{
    public float GetManagerProfitMultiplier(int level, ManagerCardConfig config) =>
        balance.FindManagerProfits(config) is { Count: > 0 } profits ? At(profits, level) : highway.GetManagerProfitMultiplier(level, config);

    public int GetCurrencyToManagerUpgrade(int targetLevel, ManagerRarity rarity) =>
        balance.GetCurrencyForUpgrade(rarity) is { Count: > 0 } prices ? At(prices, targetLevel) : highway.GetCurrencyToManagerUpgrade(targetLevel, rarity);

    public int GetCardsToManagerUpgrade(int targetLevel, ManagerRarity rarity) =>
        balance.GetDuplicatesForUpgrade(rarity) is { Count: > 0 } cards ? At(cards, targetLevel) : highway.GetCardsToManagerUpgrade(targetLevel, rarity);

    /// <summary>Managers of the highway are found here, too, and rise there.</summary>
    public int GetCardsToManagerUpgrade(ManagerCard card) => balance.FindManagerProfits(card.Config) is null
        ? highway.GetCardsToManagerUpgrade(card) : GetCardsToManagerUpgrade(card.Level + 1, card.Config.Rarity);

    public float GetMissingCardCoefficient(ManagerRarity rarity) => balance.MissingCardsCoefficients.TryGetValue(rarity, out var gems) ? gems : highway.GetMissingCardCoefficient(rarity);
    public float GetStationBoostMultiplier(int level) => highway.GetStationBoostMultiplier(level);

    /// <summary>The last number holds for all further levels.</summary>
    static T At<T>(IReadOnlyList<T> numbers, int level) => numbers[Math.Clamp(level, 0, numbers.Count - 1)];
}
