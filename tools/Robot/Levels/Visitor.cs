using Engine;
using Game;

namespace Robot;

/// <summary>A sensible player: taps what there is to tap, takes the investor's money, and buys whatever is cheapest.</summary>
/// <param name="crew">Looks after the player's managers. Without it, only tutorials do.</param>
public sealed class Visitor(GameHost game, ICrew? crew = null)
{
    readonly Scope _level = game.Level!;
    const int SecondsBetweenBoxes = 5;

    readonly BuildingComponent[] _buildings = [.. game.Runtime.Scenes.Active.All<BuildingComponent>()];

    int _seconds;

    /// <summary>The player saves for a new business as soon as anything else costs more than this share of it.</summary>
    public double Thrift { get; init; } = 1;

    LevelStats Stats => _level.Get<MLevelStats>().Stats;

    /// <summary>Everything is built and upgraded.</summary>
    public bool IsDone => Stats.LevelCompleted.CurrentValue;

    /// <summary>Fires with what was bought, and whether it changed what one sees or can do, and not only numbers.</summary>
    public event Action<string, bool>? Bought;

    /// <summary>The price for which the player saves. None when all is bought.</summary>
    public SafeDouble? NextPrice => Cheapest()?.Price;

    /// <summary>Plays without a break, until the time is over or there is nothing left to do on the level.</summary>
    public void Play(double minutes)
    {
        for (var second = 0; second < minutes * 60 && !IsDone; second++)
        {
            game.Play(1);
            Act();
        }
    }

    /// <summary>Does what a player does within a second.</summary>
    public void Act()
    {
        var income = _level.Get<SStationIncome>();
        foreach (var building in _buildings)
            income.ForceHandCollect(building.Business);
        // Boxes aren't looked for every second, as that takes longer than all the rest.
        if (_seconds++ % SecondsBetweenBoxes == 0)
            foreach (var box in game.Runtime.Scenes.Active.All<BuildingBoxUI>().ToArray())
                box.ForceClick();
        _level.Get<SInvestor>().Tap();
        var quests = _level.Get<LevelQuestPresenter>();
        foreach (var quest in quests.ShownQuests)
            quests.Claim(quest);
        crew?.Tend(_level);
        while (Cheapest() is var (price, name, isNews, buy) && price <= Stats.Money.CurrentValue && buy())
            Bought?.Invoke(name, isNews);
    }

    (SafeDouble Price, string Name, bool IsNews, Func<bool> Buy)? Cheapest()
    {
        var balance = _level.Get<LevelBalanceService>().BalanceConfig;
        (SafeDouble Price, string Name, bool IsNews, Func<bool> Buy)? best = null;
        var least = SafeDouble.Zero;
        foreach (var building in _buildings)
            if (building.Building.CanRenovate)
                Offer(building.Building.RenovationCost, $"{building.Station} renovated", true, () => Raise(building));
            else if (building.Building.IsOpen ? building.Building.ReactiveCanUpgrade.CurrentValue : building.BigUnlocked.Value)
            {
                var next = building.Building.CurrentLvl + 1;
                Offer(building.Building.NextUpgradeCost, next == 1 ? $"{building.Station} opens" : $"{building.Station} {next}",
                    balance.StarsConfig.IsStarLevel(next), () => Raise(building), next == 1 ? Thrift : 1);
            }
        var upgrades = _level.Get<MLevelUpgrades>();
        foreach (var upgrade in upgrades.UncompletedUpgrades)
            if (!upgrade.Info.CostsGems && upgrades.WhyNot(upgrade) is null)
                Offer(upgrade.Cost, NameOf(upgrade), true, () => upgrades.TryBuy(upgrade));
        return best;

        void Offer(SafeDouble price, string name, bool isNews, Func<bool> buy, double share = 1)
        {
            var rank = price * share.AsSafeDouble();
            if (best is null || rank < least)
                (best, least) = ((price, name, isNews, buy), rank);
        }
    }

    /// <summary>
    /// The name under which a purchase is noted. A further worker or visitor counts as the same thing as the last, but each leap of income or
    /// speed as a new one.
    /// </summary>
    string NameOf(LevelUpgrade upgrade) => upgrade.TitleKey.Localized() + upgrade.Info switch
    {
        { Type: LevelUpgradeType.mult_all_profit } all => $" x{Stats.AllProfitMultiplier.CurrentValue * all.Value}",
        { Type: LevelUpgradeType.accel_empoyees } workers => $" x{workers.Value}",
        { Type: LevelUpgradeType.change_st_profit } one => $" x{Stats.GetStat(one.Station).ProfitMultiplier.Value * one.Value} ({one.Station})",
        { Type: LevelUpgradeType.change_st_speed } one => $" x{Stats.GetStat(one.Station).SpeedMultiplier.Value * one.Value:0.##} ({one.Station})",
        { Type: >= LevelUpgradeType.buy_station_employee } one => $" ({one.Station})",
        _ => "",
    };

    static bool Raise(BuildingComponent building)
    {
        var isRenovation = building.Building.CanRenovate;
        if (!building.Building.TryPay())
            return false;
        if (isRenovation)
            building.Renovate();
        else if (building.Building.IsOpen)
            building.Upgrade();
        else
            building.Unlock();
        return true;
    }
}
