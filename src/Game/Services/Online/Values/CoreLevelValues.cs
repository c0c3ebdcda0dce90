using LiveOps;

namespace Game;

/// <summary>What rules can ask while the player is on a level of the campaign.</summary>
sealed class CoreLevelValues(
    MLevelStats level, GameStats stats, LevelQuestChapters quests, MManagersInventory managers, ManagerUpgrades upgrades, GemBooster gemBooster,
    IEnumerable<IShop> shops) : IClientValueSource
{
    const string Core = CampaignValues.Context;

    readonly IShop? _shop = shops.Only();

    public IReadOnlyList<CombinedHash<int>> GetStationLevels() =>
    [
        .. from station in level.Stats.Stations
           let reached = station.Value.UpgradedLevelNumber.Value
           where reached > 0
           select new CombinedHash<int>(Core, (int)station.Key.Type, reached),
    ];

    public IReadOnlyList<CombinedHash<int>> GetStationCounts() => [new(Core, level.Stats.GetUnlockedBuildingAmount())];

    public IReadOnlyList<CombinedHash<int>> GetManagerCurrencyBalances() => [new(Core, stats.Get(RewardId.CurrencyBourbon).CurrentAmount)];

    public IReadOnlyList<CombinedHash<int>> GetManagerCurrencyDeficits() => [new(Core, upgrades.Missing.Least)];

    public int? GetStarLevel() => level.Stats.StarsLevelIndex.CurrentValue;

    public int? GetQuestsCompleted() => quests.GotQuestAmount.CurrentValue;

    public bool? IsShopUnlocked() => _shop?.IsOpen;

    /// <summary>The manager himself and his duplicates.</summary>
    public int? GetManagerCardBalance(ManagerCardType card) =>
        managers.AllCards.FirstOrDefault(config => config.ID == ManagerCardMap.Data.GetValueOrDefault(card)) is { } config
            ? managers.Cards.FirstOrDefault(owned => owned.Config == config)?.Duplicates + 1 ?? 0
            : null;

    public int? GetBoosterBalance(LiveOps.BoosterType booster) => booster == LiveOps.BoosterType.GemX2H1 ? gemBooster.Amount : null;
}
