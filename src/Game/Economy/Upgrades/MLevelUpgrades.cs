using R3;

namespace Game;

/// <summary>The upgrades that the running level sells, and which of them the player has.</summary>
public sealed class MLevelUpgrades(
    LevelKeys keys, ILevelFacts level, MLevelStats levelStats, GameStats gameStats, QuestEvents questEvents,
    IEnumerable<IUpgradePriceFactor> factors, IEnumerable<IUpgradeUse> uses)
{
    static readonly Logger Log = Logger.For<MLevelUpgrades>();

    readonly Subject<Unit> _listUpdated = new();
    LevelUpgrade[] _all = [];
    List<LevelUpgradeData> _bought = [];
    bool _canSave;

    /// <summary>In the order of the level's balance.</summary>
    public IReadOnlyList<LevelUpgrade> AllUpgrades => _all;

    /// <summary>The upgrades that aren't bought yet, the cheapest first.</summary>
    public IReadOnlyList<LevelUpgrade> UncompletedUpgrades { get; private set; } = [];

    public int CompletedAmount => _bought.Count(upgrade => upgrade.IsCompleted);

    /// <summary>Fires after each purchase.</summary>
    public Observable<Unit> UpgradesListUpdated => _listUpdated;

    /// <summary>Called when the level's state is loaded. It doesn't contain the effects of upgrades, so those are applied again.</summary>
    public void OnAwake()
    {
        _all = [.. level.Upgrades.Select((upgrade, index) => new LevelUpgrade(upgrade, index, factors))];
        if (levelStats.HasBegunAnew)
            PrefsManager.DeleteKey(keys.Upgrades);
        var saved = PrefsManager.GetRecord<ListWrapper<LevelUpgradeData>>(keys.Upgrades).List;
        _bought = [.. _all.Select((_, index) => saved.ElementAtOrDefault(index) ?? new())];
        _canSave = true;

        foreach (var upgrade in _all.Where(IsBought))
            try
            {
                upgrade.ApplyUpgrade(levelStats.Stats);
            }
            catch (KeyNotFoundException error)
            {
                Log.Error(error, $"Upgrade {upgrade.Index}");
            }
    }

    /// <summary>Sorts the upgrades by price. All services that change prices have to be ready.</summary>
    public void CreateUncompletedUpgrades()
    {
        if (!keys.IsCore)
        {
            UncompletedUpgrades = [.. _all.Where(upgrade => !IsBought(upgrade)).OrderBy(upgrade => upgrade.Cost)];
            return;
        }
        // On the highway, an upgrade for gems stays behind the one for money that it follows in the balance, whatever that one costs by now. Of several, the last comes first.
        var offers = new List<List<LevelUpgrade>> { new() };
        foreach (var upgrade in _all.Where(upgrade => !IsBought(upgrade)))
            if (upgrade.Info.CostsGems)
                offers[^1].Insert(Math.Min(1, offers.Count - 1), upgrade);
            else
                offers.Add([upgrade]);
        UncompletedUpgrades = [.. offers[0], .. offers.Skip(1).OrderBy(offer => offer[0].Cost).SelectMany(offer => offer)];
    }

    public bool CanBuy(LevelUpgrade upgrade) =>
        upgrade.Cost.GetValue() <= (upgrade.Info.CostsGems
            ? gameStats.Get(RewardId.CurrencyGem).CurrentAmount
            : levelStats.Stats.CurrentAmount)
        && WhyNot(upgrade) is null;

    /// <inheritdoc cref="IUpgradeUse.WhyNot"/>
    public string? WhyNot(LevelUpgrade upgrade) =>
        upgrade.NeedsStation && !(levelStats.Stats.Stations.TryGetValue(upgrade.Info.Station, out var station) && station.UpgradedLevelNumber.Value > 0)
            ? "upgrade_needs_station".Localized($"{upgrade.Info.Station.Type}".LocalizedOrTerm())
            : upgrade.Info.Type == LevelUpgradeType.accel_empoyees && upgrade.Info.Value <= levelStats.Stats.EmployeeSpeedMultiplier.CurrentValue ? ""
            : uses.Select(use => use.WhyNot(upgrade)).FirstOrDefault(reason => reason is not null);

    /// <summary>Takes the price and gives the upgrade. False when the player can't have it.</summary>
    public bool TryBuy(LevelUpgrade upgrade)
    {
        if (!_canSave || IsBought(upgrade) || !CanBuy(upgrade))
            return false;
        if (upgrade.Info.CostsGems)
            return gameStats.Get(RewardId.CurrencyGem).TryPay(upgrade.Cost.AsInt(), new("gem_level_upgrade_purchase", "gem_level_upgrade"), () => Complete(upgrade));
        PrefsManager.Together(() =>
        {
            levelStats.Stats.AddMoneyAndNotify(-upgrade.Cost);
            Complete(upgrade);
        });
        return true;
    }

    /// <summary>Gives an upgrade that is already paid, or a present.</summary>
    public void Complete(LevelUpgrade upgrade)
    {
        if (!_canSave || IsBought(upgrade))
            return;
        upgrade.ApplyUpgrade(levelStats.Stats);
        _bought[upgrade.Index].IsCompleted = true;
        PrefsManager.Together(() =>
        {
            PrefsManager.SetRecord(keys.Upgrades, new ListWrapper<LevelUpgradeData>(_bought));
            levelStats.Save();
        });
        UncompletedUpgrades = [.. UncompletedUpgrades.Where(offer => offer != upgrade)];

        _listUpdated.OnNext(Unit.Default);
        if (upgrade.Info.Type == LevelUpgradeType.buy_station_employee)
            questEvents.OnWorkerHired();
        if (keys.IsCore)
            questEvents.OnLevelUpgradesBought();
        else
            questEvents.OnLevelUpgradesBoughtInLevelEvent();
    }

    /// <summary>The price of the first upgrade for gems; -1 when the player already has one of them, or there is none.</summary>
    public int GetFirstGemPrice()
    {
        var forGems = _all.Where(upgrade => upgrade.Info.CostsGems).ToList();
        return forGems.Count == 0 || forGems.Any(IsBought) ? -1 : forGems[0].Cost.AsInt();
    }

    /// <summary>Called when the level is finished: forgets its upgrades, and sells none any more.</summary>
    public void OnLevelUpped()
    {
        _canSave = false;
        PrefsManager.DeleteKey(keys.Upgrades);
    }

    bool IsBought(LevelUpgrade upgrade) => _bought[upgrade.Index].IsCompleted;
}
