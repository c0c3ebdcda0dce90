using static Game.ManagerRarity;
using static Game.ManagerStationType;

namespace OldSaves;

/// <summary>Gives managers to players whose save is older than managers, or has lost them: those that they would have by now.</summary>
sealed class ManagerCompensator(MManagersInventory inventory, GameStats stats, MLevelStats levelStats, CoreLevelBalanceService balance, IManagerLevelCurve curve)
{
    const int NothingOwed = -1, Compensated = 1, NewPlayer = 2;

    /// <summary>Stations that may be unbuilt or unrenovated before their managers come a level short.</summary>
    const int FreeMissingSteps = 6;

    const int RepairedLegendLevel = 2;

    static readonly Logger Log = Logger.For<ManagerCompensator>();

    BalanceProvider Bourbon => stats.Get(RewardId.CurrencyBourbon);

    static bool IsDecided => PrefsManager.GetInt(PrefKeys.ManagersCompensated) >= Compensated;
    static bool HasCards => PrefsManager.GetString(PrefKeys.ManagersSave).Length > 0;

    /// <summary>To be called before a level is balanced: what its stations ask of managers, and cost, goes by this.</summary>
    public static void FindFirstRound(GameStats stats) => PrefsManager.Together(() =>
    {
        if (stats.LevelNumber == 0 || PlayerVersionRecorder.IsEmpty)
            PrefsManager.SetInt(PrefKeys.ManagersCompensated, NewPlayer);
        // For players who get their first managers now, the managers' balance begins with their present round of the campaign.
        // If the campaign has become longer since then, that beginning may lie ahead of them.
        if (!PrefsManager.HasKey(PrefKeys.ManagerBalanceLoopOffset) || stats.ManagersLevel < 0)
            PrefsManager.SetInt(PrefKeys.ManagerBalanceLoopOffset, IsDecided || HasCards ? 0 : stats.LevelNumber / Campaign.Levels.Count);
    });

    /// <summary>The cards and the mark that they were given reach the disk together.</summary>
    public void OnAwake() => PrefsManager.Together(() =>
    {
        if (DailyStoriesCorruptionChecker.Mark == DailyStoriesCorruptionChecker.MarkedAsResolved)
            CompensateRepair();
        else if (!IsDecided && HasCards && PrefsManager.GetString(PrefKeys.ManagersVersion).Length > 0)
            PrefsManager.SetInt(PrefKeys.ManagersCompensated, NothingOwed);
        else if (!IsDecided)
            CompensateVeteran();
    });

    void CompensateVeteran()
    {
        foreach (var stat in levelStats.Stats.Stations.Values)
        {
            stat.ClearAssignedManagers();
            stat.ChestCollected.Value |= stat.UpgradedLevelNumber.Value > 0;
        }
        var cards = Cards(OwedToVeteran());
        // Instead of a raised Alex, players get the cards and the bourbon for his levels, so that they learn how to raise a manager.
        if (cards.Find(card => card.Config.ID == ManagersConfig.AlexCardID) is { } alex)
        {
            var levels = Enumerable.Range(1, alex.Level).ToList();
            Bourbon.Add(levels.Sum(level => curve.GetCurrencyToManagerUpgrade(level, Rare)));
            cards.Remove(alex);
            cards.Insert(0, new(alex.Config, levels.Sum(level => curve.GetCardsToManagerUpgrade(level, Rare))));
        }
        inventory.ApplyCompensationUpdate(cards);
        PrefsManager.SetInt(PrefKeys.ManagersCompensated, Compensated);
        PrefsManager.SetBool(PrefKeys.ManagersCompensatedIn1_16Plus, true);
    }

    void CompensateRepair()
    {
        if (inventory.Cards.Count == 0 && stats.LevelNumber > 0)
        {
            var owed = OwedForEarlierLevels();
            foreach (var station in balance.Stations)
                owed.Add(balance.ManagerBalance, station, renovated: true);
            foreach (var id in levelStats.Stats.Stations.Values.SelectMany(stat => stat.AssignedManagers))
                if (ManagersConfig.GetCardConfig(id) is { Rarity: Legendary } legend)
                    owed.Add(legend.FirstStationType, Legendary, RepairedLegendLevel);
            Bourbon.Add(owed.Sum(card => curve.GetCurrencyToManagerUpgrade(card.Level, card.Rarity)) / 2);
            inventory.ApplyCompensationUpdate(Cards(owed));
        }
        DailyStoriesCorruptionChecker.Mark = DailyStoriesCorruptionChecker.MarkedAsCompensated;
    }

    OwedManagers OwedToVeteran()
    {
        if (stats.ManagersLevel == 0)
            return HasSecondChapterReward ? new() { { Refuel, Rare, 1 }, { VehicalService, Common, 0 }, { Hospitality, Common, 0 } } : new() { { Refuel, Rare, 1 } };
        if (stats.ManagersLevel == 1 && levelStats.Stats.GetStat(StationType.GasStation).UpgradedLevelNumber.Value == 0)
            return [];

        var (owed, missing) = (OwedForEarlierLevels(), 0);
        var isFar = levelStats.Stats.Stations.Values.Sum(stat => (IsBuilt(stat) ? 0 : 1) + (stat.Renovated.Value ? 0 : 1)) <= FreeMissingSteps;
        foreach (var (station, stat) in levelStats.Stats.Stations)
        {
            if (!isFar)
                owed.Add(balance.ManagerBalance, station, renovated: false, LevelsShort(IsBuilt(stat)));
            owed.Add(balance.ManagerBalance, station, renovated: true, LevelsShort(stat.Renovated.Value));
        }
        return owed;

        static bool IsBuilt(StationStat stat) => stat.UpgradedLevelNumber.Value > 0;
        int LevelsShort(bool isDone) => !isDone && ++missing > FreeMissingSteps ? 1 : 0;
    }

    OwedManagers OwedForEarlierLevels()
    {
        var owed = new OwedManagers();
        for (var level = 0; level < stats.ManagersLevel; level++)
        {
            var asked = LevelBalanceDocuments.PackagedManagersOf(level);
            foreach (var plot in Campaign.Level(level).Plots)
                owed.Add(asked, plot.Business, renovated: true);
        }
        return owed;
    }

    static List<ManagerCard> Cards(OwedManagers owed)
    {
        var cards = new List<ManagerCard>();
        foreach (var card in owed)
            if (ManagersConfig.CoreCards.FirstOrDefault(config => config.Rarity == card.Rarity && config.HasStationType(card.StationType)) is { } config)
                cards.Add(new(config, level: card.Level));
            else
                Log.Error($"Card config not found. {card}");
        return cards;
    }

    static bool HasSecondChapterReward =>
        PrefsManager.GetRecord<LevelQuestRewardData>(PrefKeys.CoreLevelQuestRewardProgressSavedData).ChaptersData is [_, { RewardSavedData: [true, ..] }, ..];
}
