using R3;

namespace Game;

/// <summary>The level's quests, as tutorials wait for them and point at them.</summary>
public sealed class LessonQuests(MLevelQuest quests, MUI ui)
{
    LevelQuestViewContainer View => ui.GetWindow<GameScreen>().LevelQuestViewContainer;

    /// <summary>The first panel that shows a quest.</summary>
    public Node? ActivePanel => View.GetActivePanel()?.Button.Node;

    public Quest? FindUpgradeQuest(StationType station, int level) =>
        quests.Quests.OfType<UpgradeSpecificBuilding>().FirstOrDefault(quest => quest.StationType == station && (int)quest.RequiredAmount == level);

    public Quest? FindUnlockQuest(StationType station) => quests.Quests.OfType<UnlockSpecificBuilding>().FirstOrDefault(quest => quest.StationType == station);

    /// <summary>Fires once: when the quest's reward is taken, or at once if it has been. Never for a quest that the level doesn't have.</summary>
    public static Observable<Unit> Claimed(Quest? quest) => quest switch
    {
        null => Observable.Empty<Unit>(),
        { WasRewardGot: true } => Observable.ReturnUnit(),
        _ => Observable.FromEvent<Quest>(on => quest.RewardGot += on, off => quest.RewardGot -= off).Take(1).AsUnitObservable(),
    };

    /// <summary>Leads the player to the reward of a finished quest.</summary>
    public async Task LeadToClaim(Guide guide, string hint)
    {
        await guide.Expect(() => Done() is not null);
        var (panel, quest) = (Done()!, Done()!.Quest!);
        await guide.Lead(() => panel.Button.Node, () => quest.WasRewardGot, hint);

        LevelQuestPanel? Done() => View.Panels.FirstOrDefault(panel => panel is { IsAtRest: true, State: LevelQuestPanelState.Completed, Bound: true });
    }

    /// <summary>Shows for a moment what is to be done next, if it has a panel.</summary>
    public async Task Highlight(Guide guide, Quest? quest)
    {
        if (quest is null || View.FindPanel(quest.PrefsKey) is not { } panel)
            return;
        await guide.Expect(() => panel.IsAtRest);
        await guide.Flash(panel.Button, 1.5);
    }
}
