namespace Game;

/// <summary>A manager on the level of an event, in one piece. Each event adds its own.</summary>
/// <param name="Station">Where he works. None: everywhere on his level.</param>
/// <param name="Trade">The icon of what he does.</param>
public sealed record EventManager(ManagerCardConfig Card, RewardId Reward, StationType Station, Sprite Trade, PersonLook Look)
{
    /// <summary>By the card's id.</summary>
    public static IReadOnlyDictionary<string, EventManager> All { get; } = new Dictionary<string, EventManager>().WithPlugIns();
}
