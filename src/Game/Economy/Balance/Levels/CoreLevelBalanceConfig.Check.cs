namespace Game;

/// <summary>What a level can't be played without.</summary>
public sealed partial class CoreLevelBalanceConfig
{
    /// <summary>Documents of an older structure can't be read.</summary>
    const int FileStructureVersion = 2;

    void Check(BalanceReport report)
    {
        var place = $"level {_loopIndex}.{_configLevelIndex}";
        Require(_fileStructureVersion >= FileStructureVersion, $"the file structure version is {_fileStructureVersion}, the game reads {FileStructureVersion}");
        Require(StartMoney > SafeDouble.Zero, "there is no start money");

        Require(_stages is [1, ..] && IsAscending(_stages), $"stages {List(_stages)} don't begin with 1 and ascend");
        Require(_starLevels.Count > 0 && IsAscending(_starLevels), $"star levels {List(_starLevels)} don't ascend");
        Require(_levelStars is [0, _, ..] && IsAscending(_levelStars), $"the steps' stars {List(_levelStars)} don't begin with 0 and ascend, two at least");
        Require(_buildingUnlockData.Count == _levelStars.Count, $"{_buildingUnlockData.Count} steps are described, {_levelStars.Count} have stars");
        Require(_buildingUnlockData.Count > 0 && IsAscending(_buildingUnlockData.Select(step => step.MaxLevel)), "the steps' highest levels don't ascend");
        if (report.HasErrors)
            return;

        CheckStations(report, place);
        CheckSteps(report, place);
        CheckUpgrades(report, place);
        CheckQuests(report, place);

        void Require(bool isSo, string complaint)
        {
            if (!isSo)
                report.AddError($"{place}: {complaint}");
        }
    }

    void CheckStations(BalanceReport report, string place)
    {
        var stars = StarsConfig.GetCurrentStars(MaxBuildingsLevel);
        for (var i = 0; i < _stations.Count; i++)
        {
            var type = _stations[i].Type;
            Require(_stationDurations.Any(pair => pair.Key == type && pair.Value > 0), "duration");
            Require(_profitSteps.ElementAtOrDefault(i) > 0, "profit step");
            Require(i < _unlockPrices.Count && GetUnlockPrice(i) > SafeDouble.Zero, "price");
            Require(_autoMultipliers.List.ElementAtOrDefault(i)?.List.Count >= stars, $"factors for its {stars} stars");
            Require(_buildingUnlockData.Any(step => step.NewStations.Contains(type)), "step that opens it");
            if (GetRenovationLevel(i) > 0)
                Require(GetRenovationLevel(i) < MaxBuildingsLevel && i < _renovationPrices.Count && i < _renovationDurations.Count, "complete renovation");

            void Require(bool isSo, string what)
            {
                if (!isSo)
                    report.AddError($"{place}: {type} has no {what}");
            }
        }
        foreach (var curve in new[] { _earlyCorePriceCoefficients, _lateCorePriceCoefficients })
            if (curve.Count != 3)
                report.AddError($"{place}: a price curve has {curve.Count} numbers instead of 3");
    }

    /// <summary>A step that asks for more stars than there can be before it would be the end of the level.</summary>
    void CheckSteps(BalanceReport report, string place)
    {
        var stations = 0;
        for (var i = 0; i + 1 < _levelStars.Count; i++)
        {
            stations += _buildingUnlockData[i].NewStations.Count;
            var possible = stations * _starLevels.Count(star => star <= _buildingUnlockData[i].MaxLevel);
            if (_levelStars[i + 1] > possible)
                report.AddError($"{place}: step {i + 1} asks for {_levelStars[i + 1]} stars, there are only {possible} before it");
        }
    }

    void CheckUpgrades(BalanceReport report, string place)
    {
        for (var i = 0; i < _levelUpgrades.Count; i++)
            try
            {
                var station = _levelUpgrades[i].ToInfo().Station;
                if (_levelUpgrades[i].Par0.Length > 0 && !_stations.Contains(station))
                    report.AddError($"{place}: upgrade {i} is for a {station}, which isn't there");
            }
            catch (Exception error) when (error is FormatException or ArgumentException)
            {
                report.AddError($"{place}: upgrade {i} can't be read: {error.Message}");
            }
    }

    static bool IsAscending(IEnumerable<int> numbers) => numbers.Zip(numbers.Skip(1)).All(pair => pair.First < pair.Second);
    static string List(List<int> numbers) => $"[{string.Join(", ", numbers)}]";
}
