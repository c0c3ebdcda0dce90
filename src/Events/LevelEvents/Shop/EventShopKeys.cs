namespace Events;

/// <summary>The gifts of all events' shops. Their times run on from one event to the next.</summary>
static class EventShopKeys
{
    /// <summary>When the player last took a chest.</summary>
    [StringPrefKey("LvlEvChstShTmr")] public const string LastChest = "LevelEventChestShopTimer";

    /// <summary>1 from the free chest until the one for a commercial.</summary>
    [IntPrefKey("ShpFrLvlEvChTkn")] public const string FreeChestTaken = "ShopFreeLevelEventChestTaken";
}
