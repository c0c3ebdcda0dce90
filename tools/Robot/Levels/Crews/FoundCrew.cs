using Engine;
using Game;

namespace Robot;

/// <summary>
/// Makes the best of what he finds: opens the chests of stations and the free one of each day, and raises and sends out
/// whoever can get furthest. He spends no gems and watches no commercials for it.
/// </summary>
/// <param name="rarest">Rarer cards aren't used.</param>
public sealed class FoundCrew(ManagerRarity rarest = ManagerRarity.Mythic) : ICrew
{
    public void Tend(Scope level)
    {
        // Until the lesson on chests, the player only does what he is told.
        if (!level.Get<ManagerFreeChestController>().IsUnlocked || OpenChest(level))
            return;
        var (managers, curve) = (level.Get<MManagers>(), level.Get<IManagerLevelCurve>());
        var free = managers.Inventory.Cards.Where(card => card.Config.Rarity <= rarest).OrderByDescending(card => Promise(card, curve)).ToList();
        var crew = new List<ManagerCard>();
        foreach (var station in level.Get<MLevelStats>().Stats.GetUnlockedStationsWithEmployees())
            if (free.Find(card => card.Config.CanBeSelected(ManagersConfig.GetCorrespondingType(station.Type))) is { } best)
            {
                managers.Assign(best, station, insteadOf: managers.GetAssigned(station).FirstOrDefault());
                free.Remove(best);
                crew.Add(best);
            }

        var upgrades = level.Get<ManagerUpgrades>();
        if (crew.Where(upgrades.CanUpgrade).MinBy(card => curve.GetCurrencyToManagerUpgrade(card)) is { } cheapest)
            upgrades.TryUpgrade(cheapest);
    }

    static bool OpenChest(Scope level)
    {
        var (stations, chests) = (level.Get<MLevelStats>().Stats.Stations.Keys, level.Get<SStationChest>());
        if (stations.Select(station => chests.GetChestUI(station.Type)).OfType<BuildingChestUI>().FirstOrDefault() is { } chest)
        {
            chest.Button.Click();
            return true;
        }
        var books = level.Get<ManagerFreeChestController>();
        if (books.GetChestAvailability().Free == 0)
            return false;
        books.RedeemFreeChest();
        level.Get<RewardService>().ApplyReward(LootBoxType.common.AsReward(RewardSource.HardCurrency)).Detach();
        return true;
    }

    /// <summary>How much the manager will earn once his duplicates are used.</summary>
    static float Promise(ManagerCard card, IManagerLevelCurve curve)
    {
        var (level, left) = (card.Level, card.Duplicates);
        while (!MManagers.IsMaxLevel(level) && (left -= curve.GetCardsToManagerUpgrade(level + 1, card.Config.Rarity)) >= 0)
            level++;
        return curve.GetManagerProfitMultiplier(level, card.Config);
    }
}
