namespace Events;

static class SwampKeys
{
    [StringPrefKey("SLSlMS"), LevelEventPrefKey] public const string Machine = "SwampLouisianaSlotMachineSave";
}
