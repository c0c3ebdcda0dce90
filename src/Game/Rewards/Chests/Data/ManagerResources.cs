using static Game.ManagerResourceType;
using static Game.RewardId;

namespace Game;

/// <summary>The currencies that chests hold besides cards.</summary>
public static class ManagerResources
{
    static readonly (ManagerResourceType Type, RewardId Id, string Name)[] All =
    [
        (Bourbon, CurrencyBourbon, "Bourbon"),
        (Barbecue, CurrencyBbq, "BarbecueRewardPreviewLabel"),
        (BurningFest, CurrencyBurning, "BurningFestRewardPreviewLabel"),
        (SpaceInvaders, CurrencySpaceInvadersToken, "SpaceInvadersRewardPreviewLabel"),
        (GeneralLeaderboardToken, CurrencyGeneralLeaderboardToken, "GeneralLeaderboardRewardPreviewLable"),
    ];

    /// <summary>What the managers of events work for.</summary>
    static readonly Dictionary<ManagerResourceType, RewardId> Wages =
        CurrencyStatsData.AllCurrencyStats.Where(currency => currency.Value.Wage != ManagerResourceType.None).ToDictionary(currency => currency.Value.Wage, currency => currency.Key);

    /// <summary>Types that aren't currencies count as bourbon.</summary>
    public static Reward AsLoot(this ManagerResourceType type, int amount) =>
        new(Wages.TryGetValue(type, out var wage) ? wage : All.FirstOrDefault(resource => resource.Type == type, All[0]).Id, RewardType.Currency, amount, RewardSource.LootBox);

    /// <summary>The key of what a manager's next level takes.</summary>
    public static string GetNeedName(this ManagerResourceType type) => type == Duplicates ? "manager_resource_cards" : type.AsLoot(1).GetLootName();

    /// <summary>The key of the one or two words by which a chest announces a reward.</summary>
    public static string GetLootName(this Reward reward) =>
        Array.Find(All, resource => resource.Id == reward.ID).Name ?? BaseLootBoxConfig.Find(reward)?.Name ?? reward switch
        {
            _ when Wages.ContainsValue(reward.ID) => RewardLooks.Of(reward).Name,
            { ID: CurrencyGem } => "loot_gems",
            { ID: CurrencyHammer } => "loot_hammers",
            { ID: CurrencyAdTicket } => "loot_tickets",
            { Type.IsMoney: true } => "loot_money",
            { Type: RewardType.Manager or RewardType.ManagerRandom } => "loot_cards",
            { Type: RewardType.MoneyBooster or RewardType.GemBooster } => "loot_booster",
            _ => FeatureLooks.Find(reward)?.Name ?? "loot_surprise",
        };
}
