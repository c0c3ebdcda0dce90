namespace Events;

/// <summary>What is different in each festival.</summary>
/// <param name="Kind">The festival's name in quests.</param>
/// <param name="Place">The place of its button.</param>
/// <param name="Steps">The save key of the player's progress on the ladder.</param>
/// <param name="Rest">The save key of the time since which the ladder rests.</param>
/// <param name="Star">The save key that a star has brought coins in this run.</param>
/// <param name="StarSource">Where the coins for stars come from, as the event log has it.</param>
/// <param name="StepSource">The same for the rewards of the ladder.</param>
/// <param name="Video">The commercial for steps that want one.</param>
/// <param name="Soon">Makes the popup that announces the festival.</param>
/// <param name="Explain">Opens the window that says how it works.</param>
public sealed record FestivalPlan(
    EventDefinition Event, HybridEventType Kind, GameScreenScrollElementType Place, string Steps, string Rest, string Star, string StarSource, string StepSource,
    RewardedPlacement Video, Func<MUI, ComingSoonPopup> Soon, Action<MUI> Explain, FestivalLook Look)
{
    public RewardId Coin => Event.Exchange!.Coin;
}

/// <param name="Name">The beginning of all its text keys.</param>
/// <param name="Dark">The outline of its title.</param>
/// <param name="Stage">Makes the stage, anew for each visit.</param>
/// <param name="Rows">The look of its ladder.</param>
public sealed record FestivalLook(string Name, uint Dark, Func<FestivalStage> Stage, LadderLook Rows);
