namespace LiveOps;

/// <summary>Whether a rival fights for a place or keeps the player company.</summary>
public enum EventBotBehaviour : byte
{
    Ranked, Companion,
}
