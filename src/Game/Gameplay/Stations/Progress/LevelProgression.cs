using R3;

namespace Game;

/// <summary>Counts the stars of all businesses, and opens with them what the level still holds back.</summary>
public sealed class LevelProgression(ICurrentLevel current, MLevelStats levelStats, LevelBalanceService balance, Linker level)
{
    BuildingComponent[] _buildings = [];

    LevelStats Stats => levelStats.Stats;

    /// <summary>Wakes once the businesses stand.</summary>
    public void OnAwake()
    {
        _buildings = [.. current.Level.Node.All<BuildingComponent>()];
        level.Own(Stats.LevelStarsAmount.Subscribe(stars => Stats.SetStarsLevelIndex(balance.BalanceConfig.StarsConfig.GetStarLevelIndex(stars))));
        level.Own(Stats.LevelStarsAmountUI.Subscribe(stars => Stats.SetStarsLevelIndexUI(balance.BalanceConfig.StarsConfig.GetStarLevelIndex(stars))));
        level.Own(Stats.StarsLevelIndex.Subscribe(OpenStep));
        foreach (var building in _buildings)
        {
            level.Own(building.StarReceived.Subscribe(_ => Count()));
            level.Own(building.Building.ReactiveCurrentLvl.Subscribe(_ => Stats.SetMaxAchievedBuildingLevel(Stats.GetMaxAchievedLevel())));
        }
        Count();
        Stats.SyncUIData();
    }

    void Count()
    {
        Stats.SetLevelStarsAmount(_buildings.Sum(building => building.Building.Stars));
        Stats.SetLevelCompleted(_buildings.Length > 0 && _buildings.All(building => building.Building.IsMaxLevelAtAllReached));
    }

    void OpenStep(int step)
    {
        var steps = balance.BalanceConfig.BuildingUnlockData;
        if (steps.Count == 0)
            return;
        Stats.SetBuildingMaxLevel(steps[Math.Min(step, steps.Count - 1)].MaxLevel);
        foreach (var building in _buildings)
            building.BigUnlocked.Value |= steps.Take(step + 1).Any(data => data.NewStations.Contains(building.Station.Type));
    }
}
