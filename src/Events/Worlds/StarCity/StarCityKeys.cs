namespace Events;

static class StarCityKeys
{
    [StringPrefKey("SCSlMS"), LevelEventPrefKey] public const string Machine = "StarCitySlotMachineSave";
}
