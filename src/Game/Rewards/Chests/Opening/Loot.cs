namespace Game;

/// <summary>One thing that comes out of a chest.</summary>
public sealed record Loot(Reward Reward, LootMode LootMode)
{
    /// <summary>Whose cards it is, if it is cards.</summary>
    public ManagerCardConfig? Manager { get; init; }

    /// <summary>The player didn't know him before.</summary>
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
