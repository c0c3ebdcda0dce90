using LiveOps;
using R3;

namespace Game;

/// <summary>What happens on a level of the campaign: it begins, and its businesses are built, upgraded and renovated.</summary>
sealed class CoreLevelTriggers(OfferTriggerService triggers, LiveOpsService liveOps, MLevelStats stats, GameStats game, ClocksService clocks, Linker level)
{
    const string Core = CampaignValues.Context;

    public void OnAwake()
    {
        level.Own(clocks.Seconds.Where(_ => liveOps.IsActive).Take(1).Subscribe(_ => TellLevel()));
        foreach (var (station, stat) in stats.Stats.Stations)
        {
            level.Own(stat.UpgradedLevelNumber.Pairwise().Where(change => change.Current > change.Previous).Subscribe(change => OnRaised((int)station.Type, change)));
            level.Own(stat.Renovated.Skip(1).Where(isRenovated => isRenovated)
                .Subscribe(_ => triggers.Tell(TriggerType.StationRenovated, new(Core, (int)station.Type))));
        }
    }

    void TellLevel()
    {
        if (PrefsManager.GetInt(TriggerKeys.LastToldLevel) == game.LevelNumber)
            return;
        PrefsManager.SetInt(TriggerKeys.LastToldLevel, game.LevelNumber);
        triggers.Tell(TriggerType.GameLevelStarted);
    }

    void OnRaised(int station, (int Previous, int Current) level)
    {
        if (level.Previous == 0)
            triggers.Tell(TriggerType.StationBuilt, new(Core, stats.Stats.GetUnlockedBuildingAmount()));
        triggers.Tell(TriggerType.StationUpgrade, new(Core, station, level.Current));
    }
}
