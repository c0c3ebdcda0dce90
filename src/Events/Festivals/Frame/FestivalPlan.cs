namespace Events;

/// <summary>What is one festival's own.</summary>
/// <param name="Kind">As quests name it.</param>
/// <param name="Steps">Where it is saved how far the player has come.</param>
/// <param name="Rest">Where it is saved since when the ladder rests.</param>
/// <param name="Welcome">Where it is saved that the player has been there in this run.</param>
/// <param name="Video">Shown for steps that want one.</param>
/// <param name="Soon">Says that it opens soon.</param>
public sealed record FestivalPlan(EventDefinition Event, HybridEventType Kind, string Steps, string Rest, string Welcome, AdViewType Video, Func<MUI, ComingSoonPopup> Soon, FestivalLook Look)
{
    public RewardId Coin => Event.Exchange!.Coin;
}

/// <param name="Name">Begins the keys of all its texts.</param>
/// <param name="Dark">Around its title.</param>
/// <param name="Stage">Made anew for each visit.</param>
/// <param name="Rows">How its ladder looks.</param>
public sealed record FestivalLook(string Name, uint Dark, Func<FestivalStage> Stage, LadderLook Rows);
