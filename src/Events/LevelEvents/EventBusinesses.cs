using R3;

namespace Events;

/// <summary>Tells quests how the businesses of an event grow.</summary>
sealed class EventBusinesses(LevelEvents events, ICurrentLevel current, QuestEvents quests, Linker level)
{
    public void OnAwake()
    {
        if (events.Here is not { } here)
            return;
        foreach (var business in current.Level.Node.All<BuildingComponent>())
            level.Own(business.Building.ReactiveCurrentLvl.Pairwise().Where(levels => levels.Previous > 0 && levels.Current > levels.Previous)
                .Subscribe(_ => quests.OnStationUpgradedInLevelEvent(here.Type)));
    }
}
