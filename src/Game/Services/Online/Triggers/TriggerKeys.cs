namespace Game;

/// <summary>What the live-ops client has heard of the game.</summary>
static class TriggerKeys
{
    [StringPrefKey("LOpFtTmRw")] public const string LiveOpsOfferFirstTimeReceivedState = "LiveOpsOfferFirstTimeReceivedState";
    [IntPrefKey("LOpLvlTld")] public const string LastToldLevel = "LiveOpsLastToldLevel";
}
