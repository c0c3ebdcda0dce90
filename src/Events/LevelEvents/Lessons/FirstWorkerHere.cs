namespace Events;

/// <summary>
/// An arrow leads whoever is new in the world of an event: to its first business, to the first quest that is done, and to his first worker there,
/// who has something to say about the place. It takes nothing from the player. Whoever knows such places finds his way alone, but may overlook a crate.
/// </summary>
sealed class FirstWorkerHere(
    LevelEvents events, LevelEventParticipationService visits, ICurrentLevel current, MUI ui, Signpost signpost, MLevelQuest quests, SUnpackingV1 boxes,
    DialogueBubbleController bubbles, QueuedEventsController queue, Linker level)
{
    /// <summary>Seconds for which somebody who knows crates may overlook one. Nothing earns meanwhile.</summary>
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
        // Behind a chest, nobody would see him speak.
        await Wait.Until(() => queue is { HasCurrentEvent: false, HasPendingEvents: false } && ui.OpenedWindows is [GameScreen], level.Token);
        await Wait.Seconds(.5, level.Token);
        var worker = first.Business.UniqueEmployees.First(employee => employee.IsUnpacked.Value).CharacterInfo;
        await bubbles.SayAsync(worker.DialoguePoint, $"{events.Here!.Look.NameKey}_worker", 4, level.Token);
    }

    /// <summary>The worker may be there before the reward is taken, or the other way round.</summary>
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

    /// <summary>The first chest is in it. From then on he knows.</summary>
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
