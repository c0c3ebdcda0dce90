using static Game.RewardId;

namespace Game;

/// <summary>The rewards that stand for things which features know by names of their own.</summary>
public static partial class RewardIdHelper
{
    public static readonly RewardIds<OfferMultiplierType> OfferMultipliers = new(
    [
        (OfferMultiplierType.x2_20, MoneyBoosterX2For20), (OfferMultiplierType.x3_20, MoneyBoosterX3For20), (OfferMultiplierType.x2_10, MoneyBoosterX2For10),
        (OfferMultiplierType.any, MoneyBoosterAny), (OfferMultiplierType.x2_permanent, MoneyBoosterPermanentX2),
    ]);

    public static readonly RewardIds<ManagerRarity> RandomManagerCards = new(
    [
        (ManagerRarity.Common, ManagerRandomCommon), (ManagerRarity.Rare, ManagerRandomRare), (ManagerRarity.Epic, ManagerRandomEpic),
        (ManagerRarity.Legendary, ManagerRandomLegendary), (ManagerRarity.Mythic, ManagerRandomMythic),
    ]);

    public static readonly RewardIds<VaultBuffRarity> RandomVaultCards = new(
        Enum.GetValues<VaultBuffRarity>().Select(rarity => (rarity, VaultCardRandomCommon + (int)rarity)));

    /// <summary>By the manager's id.</summary>
    public static readonly RewardIds<string> Managers = new([.. CoreManagers(), .. EventManager.All.Select(one => (one.Key, one.Value.Reward))]);

    static IEnumerable<(string, RewardId)> CoreManagers()
    {
        string[] groups = ["vehicular", "hospitality", "grayzone", "refuel", "entertainment"], rarities = ["common", "rare", "epic"];
        for (var group = 0; group < groups.Length; group++)
            for (var rarity = 0; rarity < rarities.Length; rarity++)
            {
                var id = ManagerCommonVehicular + 10 * group + rarity;
                yield return ($"manager_{rarities[rarity]}_{groups[group]}", id);
                yield return ($"manager_{rarities[rarity]}_{groups[group]}_2", id + 3);
            }
        for (var i = 0; i < 4; i++)
            yield return ($"manager_legendary_{i + 1}", ManagerLegendary1 + i);
    }
}
