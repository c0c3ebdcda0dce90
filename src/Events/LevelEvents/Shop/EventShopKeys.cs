namespace Events;

static class EventShopKeys
{
    [StringPrefKey("LvlEvChstShTmr"), LevelEventPrefKey] public const string FreeChestTaken = "LevelEventChestShopTimer";
    [StringPrefKey("LvlEvSpnTmr"), LevelEventPrefKey] public const string SponsoredChestTaken = "LevelEventSponsoredChestTimer";
    [IntPrefKey("LvlEvSpnCnt"), LevelEventPrefKey] public const string SponsoredChests = "LevelEventSponsoredChests";
}
