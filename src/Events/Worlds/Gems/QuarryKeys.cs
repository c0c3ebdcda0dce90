namespace Events;

static class QuarryKeys
{
    [StringPrefKey("GmExSlMS"), LevelEventPrefKey] public const string Machine = "GemExtractionSlotMachineSave";
}
