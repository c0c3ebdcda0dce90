using R3;

namespace Game;

/// <summary>
/// The state of the level that is being played. Only money, stations, objects and the investor are saved. Multipliers, visitors and road
/// sections follow from the bought upgrades, which are applied again at every start.
/// </summary>
public sealed class LevelStats : IRewardBalanceProvider<double>
{
    /// <summary>Seconds that a service takes at least.</summary>
    const float ShortestService = .1f;

    readonly Dictionary<StationId, StationStat> _stations = [];
    readonly ReactiveDictionary<int, int> _unlockedObjects = new();

    readonly ReactiveProperty<int> _investorSeenAmount = new();
    readonly ReactiveProperty<int> _visitorAmount = new(1);
    readonly ReactiveProperty<SafeDouble> _money = new();
    readonly ReactiveProperty<float> _employeeSpeedMultiplier = new(1);
    readonly ReactiveProperty<float> _visitorSpeedMultiplier = new(1);
    readonly ReactiveProperty<float> _allProfitMultiplier = new(1);
    readonly ReactiveProperty<int> _buildingMaxLevel = new();
    readonly ReactiveProperty<int> _starsLevelIndex = new();
    readonly ReactiveProperty<int> _starsLevelIndexUI = new();
    readonly ReactiveProperty<int> _levelStarsAmount = new();
    readonly ReactiveProperty<int> _levelStarsAmountUI = new();
    readonly ReactiveProperty<int> _maxAchievedBuildingLevel = new();
    readonly ReactiveProperty<bool> _levelCompleted = new();
    readonly ReactiveCollection<int> _unlockedSections = new();

    /// <summary>How many times the investor has paid on this level.</summary>
    public ReadOnlyReactiveProperty<int> InvestorSeenAmount => _investorSeenAmount;
    public ReadOnlyReactiveProperty<int> VisitorAmount => _visitorAmount;

    /// <summary>Never below 0.</summary>
    public ReadOnlyReactiveProperty<SafeDouble> Money => _money;
    public ReadOnlyReactiveProperty<float> EmployeeSpeedMultiplier => _employeeSpeedMultiplier;
    public ReadOnlyReactiveProperty<float> VisitorSpeedMultiplier => _visitorSpeedMultiplier;
    public ReadOnlyReactiveProperty<float> AllProfitMultiplier => _allProfitMultiplier;

    /// <summary>How far stations can be upgraded with the stars earned so far.</summary>
    public ReadOnlyReactiveProperty<int> BuildingMaxLevel => _buildingMaxLevel;
    public ReadOnlyReactiveProperty<int> StarsLevelIndex => _starsLevelIndex;
    public ReadOnlyReactiveProperty<int> LevelStarsAmount => _levelStarsAmount;

    /// <summary>What the screen shows: it trails behind while stars are flying.</summary>
    public ReadOnlyReactiveProperty<int> LevelStarsAmountUI => _levelStarsAmountUI;

    public ReadOnlyReactiveProperty<bool> LevelCompleted => _levelCompleted;

    /// <summary>Road sections, in the order in which they were opened.</summary>
    public IReadOnlyReactiveCollection<int> UnlockedSections => _unlockedSections;

    /// <summary>State of each object that can be bought on the level: 0 at first, 1 on offer, 2 bought.</summary>
    public IReadOnlyReactiveDictionary<int, int> UnlockedObjects => _unlockedObjects;

    /// <summary>All stations, in build order.</summary>
    public IReadOnlyDictionary<StationId, StationStat> Stations => _stations;

    /// <summary>Income that was paid and waits to be collected. It is saved with the money, so that it can't get lost.</summary>
    public SafeDouble UncollectedMoney { get; set; }

    /// <summary>By how much managers speed up all stations.</summary>
    public float ManagerSpeedMultiplier { get; set; } = 1;

    public double CurrentAmount => _money.Value.GetValue();

    public void Add(double amount) => AddMoney(amount.AsSafeDouble());

    /// <exception cref="KeyNotFoundException">The level has no such station.</exception>
    public StationStat GetStat(StationId station) =>
        _stations.TryGetValue(station, out var stat) ? stat : throw new KeyNotFoundException($"The level has no station {station}.");

    public StationStat? TryGetStat(StationId station) => _stations.GetValueOrDefault(station);

    public StationStat AddStat(StationId station)
    {
        var stat = new StationStat();
        _stations.Add(station, stat);
        return stat;
    }

    /// <summary>Seconds that one service of a station takes, with all that speeds it up.</summary>
    /// <param name="seconds">Seconds that the service takes without upgrades and managers.</param>
    public float GetProcessDuration(StationId station, float seconds) =>
        Math.Max(ShortestService, (seconds - GetStat(station).DurationOffset.Value) / (GetStat(station).SpeedMultiplier.Value * ManagerSpeedMultiplier));

    public void AddMoney(SafeDouble amount) => SetMoney(_money.Value + amount);

    /// <summary>Tells subscribers even when the amount stays the same, so that a free purchase is noticed too.</summary>
    public void AddMoneyAndNotify(SafeDouble amount) => _money.OnNext(SafeDouble.Max(_money.Value + amount, SafeDouble.Zero));

    public void MultiplyMoney(SafeDouble factor) => SetMoney(_money.Value * factor);
    public void SetMoney(SafeDouble amount) => _money.Value = SafeDouble.Max(amount, SafeDouble.Zero);

    public void AddVisitors(int amount) => _visitorAmount.Value += amount;

    /// <summary>Sets the number of visitors for the start: none when a tutorial brings the first one itself, otherwise at least one.</summary>
    public void CheckForTutorial(bool tutorialBringsFirstVisitor) =>
        _visitorAmount.Value = tutorialBringsFirstVisitor ? 0 : Math.Max(_visitorAmount.Value, 1);

    public void SetEmployeeSpeedMult(float value) => _employeeSpeedMultiplier.Value = value;
    public void MultiplyAllProfit(float factor) => _allProfitMultiplier.Value *= factor;

    public void MultiplyStationProfit(StationId station, float factor) => GetStat(station).ProfitMultiplier.Value *= factor;
    public void MultiplyStationSpeed(StationId station, float factor) => GetStat(station).SpeedMultiplier.Value *= factor;
    public void AddStationDurationOffset(StationId station, float seconds) => GetStat(station).DurationOffset.Value += seconds;
    public void SetStationLevel(StationId station, int level) => GetStat(station).UpgradedLevelNumber.Value = level;
    public void AddEmployee(StationId station, int index) => GetStat(station).EmployeeIndices.Add(index);

    public void UnlockSection(int index) => _unlockedSections.Add(index);

    public void UpdateObject(int index, int state) => _unlockedObjects[index] = state;

    public void SetBuildingMaxLevel(int value) => _buildingMaxLevel.Value = value;
    public void SetMaxAchievedBuildingLevel(int value) => _maxAchievedBuildingLevel.Value = value;

    /// <summary>The highest level of any station.</summary>
    public int GetMaxAchievedLevel() => _stations.Values.Select(stat => stat.UpgradedLevelNumber.Value).DefaultIfEmpty().Max();

    public void ClampStationLevels(int max)
    {
        foreach (var stat in _stations.Values)
            stat.UpgradedLevelNumber.Value = Math.Min(stat.UpgradedLevelNumber.Value, max);
    }

    public void SetStarsLevelIndex(int value) => _starsLevelIndex.Value = value;
    public void SetStarsLevelIndexUI(int value) => _starsLevelIndexUI.Value = value;
    public void SetLevelStarsAmount(int value) => _levelStarsAmount.Value = value;
    public void SyncUIData() => _levelStarsAmountUI.Value = _levelStarsAmount.Value;
    public void IncreaseUILevelStarsAmount() => _levelStarsAmountUI.Value++;
    public void SetLevelCompleted(bool value) => _levelCompleted.Value = value;

    public void SetInvestorSeenAmount(int value) => _investorSeenAmount.Value = value;
    public void IncreaseInvestorSeenAmount() => _investorSeenAmount.Value++;

    public int GetUnlockedBuildingAmount() => _stations.Values.Count(stat => stat.UpgradedLevelNumber.Value > 0);

    /// <summary>Stations that are built and have somebody to work there.</summary>
    public IEnumerable<StationId> GetUnlockedStationsWithEmployees() =>
        from station in _stations
        where station.Value.UpgradedLevelNumber.Value > 0 && station.Value.EmployeeIndices.Count > 0
        select station.Key;

    /// <summary>Removes all managers from a station when the player no longer owns one of them.</summary>
    public void CheckBoundManagers(Func<string, bool> isOwned)
    {
        foreach (var stat in _stations.Values)
            if (!stat.AssignedManagers.All(isOwned))
                stat.ClearAssignedManagers();
    }
}
