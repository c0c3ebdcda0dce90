namespace Events;

/// <summary>What is one festival's own.</summary>
/// <param name="Kind">As quests name it.</param>
/// <param name="Steps">Where it is saved how far the player has come.</param>
public sealed record FestivalPlan(EventDefinition Event, HybridEventType Kind, string Steps, FestivalLook Look)
{
    public RewardId Coin => Event.Exchange!.Coin;
}

/// <param name="Name">Begins the keys of all its texts.</param>
/// <param name="Dark">Around its title.</param>
/// <param name="Stage">Made anew for each visit.</param>
/// <param name="Rows">How its ladder looks.</param>
public sealed record FestivalLook(string Name, uint Dark, Func<FestivalStage> Stage, LadderLook Rows);
