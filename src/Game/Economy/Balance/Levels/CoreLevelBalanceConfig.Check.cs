namespace Game;

/// <summary>What a level can't be played without.</summary>
public sealed partial class CoreLevelBalanceConfig
{
    /// <summary>Documents of an older structure can't be read.</summary>
    const int FileStructureVersion = 2;

    /// <summary>The name of the document in error messages.</summary>
    string Place => $"level {_loopIndex}.{_configLevelIndex}";

    void Check(IReadOnlyList<StationId> stations, BalanceReport report)
    {
        _stations = stations;
        var structure = $"{Place}: the file structure version is {_fileStructureVersion}, the game reads {FileStructureVersion}";
        BalanceReport.Insist(_fileStructureVersion >= FileStructureVersion, structure);
        if (_fileStructureVersion > FileStructureVersion)
            report.AddWarning(structure);
        report.Require(StartMoney > SafeDouble.Zero, $"{Place}: there is no start money");
        report.Require(_stages is [1, ..] && IsAscending(_stages), $"{Place}: the stages don't begin with 1 and ascend");
        report.Require(_starLevels.Count > 0 && IsAscending(_starLevels), $"{Place}: the star levels don't ascend");
        report.Require(_levelStars is [0, _, ..] && IsAscending(_levelStars), $"{Place}: the steps' stars don't begin with 0 and ascend, two at least");
        report.Require(_buildingUnlockData.Count == _levelStars.Count,
            $"{Place}: {_buildingUnlockData.Count} steps are described, {_levelStars.Count} have stars");
        report.Require(IsAscending(_buildingUnlockData.Select(step => step.MaxLevel)), $"{Place}: the steps' highest levels don't ascend");
        report.Require(_earlyCorePriceCoefficients.Count == 3 && _lateCorePriceCoefficients.Count == 3, $"{Place}: a price curve hasn't three numbers");
        if (report.HasErrors)
            return;

        report.Require(Enumerable.Range(1, Math.Max(0, MaxBuildingsLevel - 1)).All(level => GetUpgradePrice(level) is > 0 and < double.MaxValue),
            $"{Place}: the price curves leave a level without a price");
        report.Require(_unlockableObjectPrices.TrueForAll(price => Money(price) > SafeDouble.Zero), $"{Place}: an object has no price");
        for (var station = 0; station < stations.Count; station++)
            CheckStation(station, report);
        CheckSteps(report);
        report.CheckUpgrades(_levelUpgrades, stations, Place);
        CheckQuests(report);
        CheckChapterRewards(report);
        if (!report.HasErrors)
            CheckReach(report);
    }

    void CheckStation(int station, BalanceReport report)
    {
        var (type, stars, renovation) = (_stations[station].Type, StarsConfig.GetCurrentStars(MaxBuildingsLevel), GetRenovationLevel(station));
        var lacks = $"{Place}: {type} has no";
        report.Require(_stationDurations.Find(pair => pair.Key == type) is { Value: > 0 }, $"{lacks} duration");
        report.Require(_profitSteps.ElementAtOrDefault(station) > 0, $"{lacks} profit step");
        report.Require(station < _unlockPrices.Count && DoubleConverter.IsAmount(_unlockPrices[station]) && GetUnlockPrice(station) >= SafeDouble.Zero, $"{lacks} price");
        report.Require(_autoMultipliers.List.ElementAtOrDefault(station)?.List.TakeWhile(factor => factor > 0).Count() >= stars,
            $"{lacks} factors for its {stars} stars");
        report.Require(_buildingUnlockData.Any(step => step.NewStations.Contains(type)), $"{lacks} step that opens it");
        report.Require(renovation == 0 || renovation < MaxBuildingsLevel && station < _renovationDurations.Count
            && station < _renovationPrices.Count && DoubleConverter.IsAmount(_renovationPrices[station]) && GetRenovationPrice(station) >= SafeDouble.Zero,
            $"{lacks} complete renovation");
    }

    /// <summary>No step may ask for more stars than can be earned before it, or the player would be stuck there.</summary>
    void CheckSteps(BalanceReport report)
    {
        report.Require(_buildingUnlockData[0].NewStations.Contains(_stations[0].Type), $"{Place}: the first step doesn't open the first station");
        for (var step = 1; step < _levelStars.Count; step++)
        {
            var open = _stations.Count(station => _buildingUnlockData.Take(step).Any(before => before.NewStations.Contains(station.Type)));
            var possible = open * _starLevels.Count(star => star <= _buildingUnlockData[step - 1].MaxLevel);
            report.Require(_levelStars[step] <= possible, $"{Place}: step {step} asks for {_levelStars[step]} stars, there are only {possible} before it");
        }
    }

    static bool IsAscending(IEnumerable<int> numbers) => numbers.Zip(numbers.Skip(1)).All(pair => pair.First < pair.Second);
}
