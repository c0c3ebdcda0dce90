namespace Game;

/// <summary>One thing that comes out of a chest.</summary>
public sealed record Loot(Reward Reward, LootMode LootMode)
{
    /// <summary>The manager whose cards these are. Null for all other loot.</summary>
    public ManagerCardConfig? Manager { get; init; }

    /// <summary>The player didn't have this manager before.</summary>
    public bool IsNew { get; init; }
}

/// <summary>When loot is given. Either way it is the player's as soon as the chest has left his inventory.</summary>
public enum LootMode
{
    /// <summary>At once; the screen only shows it.</summary>
    Apply,

    /// <summary>When all has been shown, with its flight.</summary>
    CacheAndApplyInTheEnd,
}
