namespace Events;

/// <summary>The passes of all events with a level of their own. A second row that was bought is opened wherever the player is.</summary>
public sealed class EventPasses(LevelEvents events, RewardService rewards, QuestEvents facts) : IRewardProvider, IRewardVisualSource
{
    public IReadOnlyList<EventPass> All { get; } = [.. events.All.Select(one => new EventPass(one, rewards, facts))];

    public EventPass this[LevelEvent one] => All.First(pass => pass.Event == one);

    public bool Gives(Reward reward) => Find(reward) is not null;

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Find(reward)!.Track!.Buy(1);

    /// <summary>A bought row waits for the event's next run if there is no pass now.</summary>
    public RewardContext GetRewardContext(Reward reward) => Find(reward) is { Track: null } pass ? pass.Event.Recipe.Rewards : RewardContext.Everywhere;

    public RewardLook? GetLook(Reward reward) =>
        Find(reward)?.Event.Pass is { } pass ? new(pass.Mark, pass.Title) { Single = pass.Paid, Rarity = RarityLook.Legendary } : null;

    EventPass? Find(Reward reward) => All.FirstOrDefault(pass => pass.Event.IsPassTicket(reward));
}
