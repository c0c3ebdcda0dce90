namespace Events;

static class HarborKeys
{
    [StringPrefKey("MfSlMS"), LevelEventPrefKey] public const string Machine = "MafiaSlotMachineSave";
}
