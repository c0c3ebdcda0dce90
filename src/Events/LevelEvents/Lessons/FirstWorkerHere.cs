namespace Events;

/// <summary>
/// Leads players who are new to such events with an arrow: to the first business, to the first finished quest, and to the crate with the first
/// worker. Everything else can still be tapped. Experienced players only get an arrow when they overlook the crate. The first worker then says
/// something about the place.
/// </summary>
sealed class FirstWorkerHere(
    LevelEvents events, LevelEventParticipationService visits, ICurrentLevel current, MUI ui, Signpost signpost, MLevelQuest quests, SUnpackingV1 boxes,
    DialogueBubbleController bubbles, QueuedEventsController queue, Linker level)
{
    /// <summary>After how many seconds an experienced player is shown the crate. Nothing earns money until it is opened.</summary>
    const double Patience = 30;

    public async Task Watch()
    {
        var first = current.Level.BuildingOf(current.Level.Sites[0].Plot.Business);
        if (visits.IsNewPlayer)
            Lead(first).Detach();
        if (!first.Business.IsEligibleForNoWorkerIcon)
            return;
        if (!visits.IsNewPlayer)
            Remind(first).Detach();
        await Wait.Until(() => !first.Business.IsEligibleForNoWorkerIcon, level.Token);
        // The worker speaks when no window covers him.
        await Wait.Until(() => queue is { HasCurrentEvent: false, HasPendingEvents: false } && ui.OpenedWindows is [GameScreen], level.Token);
        await Wait.Seconds(.5, level.Token);
        var worker = first.Business.UniqueEmployees.First(employee => employee.IsUnpacked.Value).CharacterInfo;
        await bubbles.SayAsync(worker.DialoguePoint, $"{events.Here!.Look.NameKey}_worker", 4, level.Token);
    }

    /// <summary>Points at the next step until the worker is there and the first reward is taken, in whatever order.</summary>
    async Task Lead(BuildingComponent first)
    {
        using (signpost.PointAt(() => FindNextStep(first)))
            await Wait.Until(() => !first.Business.IsEligibleForNoWorkerIcon && HasReward, level.Token);
    }

    async Task Remind(BuildingComponent first)
    {
        await Wait.Until(() => CrateOf(first) is not null, level.Token);
        await Wait.Seconds(Patience, level.Token);
        using (signpost.PointAt(() => ui.OpenedWindows is [GameScreen] ? CrateOf(first) : null))
            await Wait.Until(() => !first.Business.IsEligibleForNoWorkerIcon, level.Token);
    }

    Node? CrateOf(BuildingComponent business) => boxes.GetBoxUI(business.Station.Type)?.Center.Node;

    /// <summary>The player has taken the reward of a quest, and needs no arrow for the next one.</summary>
    bool HasReward => quests.Quests.Any(quest => quest.WasRewardGot);

    Node? FindNextStep(BuildingComponent first) => ui.OpenedWindows switch
    {
        [GameScreen screen] => CrateOf(first) ?? FindReward(screen)
            ?? (first.Business.IsEligibleForNoWorkerIcon ? first.UI.Button?.Node : null),
        [.., UIBuildingWindow { IsClosing: false } window] when window.Component == first => window.BuyButton,
        _ => null,
    };

    Node? FindReward(GameScreen screen) => HasReward ? null
        : screen.LevelQuestViewContainer.Panels.FirstOrDefault(panel => panel is { IsAtRest: true, State: LevelQuestPanelState.Completed, Bound: true })?.Button.Node;
}
