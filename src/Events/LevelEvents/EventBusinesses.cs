using R3;

namespace Events;

/// <summary>Tells quests about upgrades in an event's level, and saves whether the player can afford another one, for the badge on the highway.</summary>
sealed class EventBusinesses(LevelEvents events, ICurrentLevel current, MLevelStats stats, QuestEvents quests, Linker level)
{
    public void OnAwake()
    {
        if (events.Here is not { } here)
            return;
        Building[] businesses = [.. current.Level.Node.All<BuildingComponent>().Select(business => business.Building)];
        foreach (var business in businesses)
            level.Own(business.ReactiveCurrentLvl.Pairwise().Where(levels => levels.Previous > 0 && levels.Current > levels.Previous)
                .Subscribe(_ => quests.OnStationUpgradedInLevelEvent(here.Type)));
        level.Own(stats.Stats.Money.Select(money => businesses.Any(business =>
                (business.ReactiveCanUnlock.CurrentValue || business.ReactiveCanUpgrade.CurrentValue) && money >= business.NextUpgradeCost))
            .DistinctUntilChanged().Subscribe(hasWork => PrefsManager.SetBool(HubKeys.HasWork, hasWork)));
    }
}
