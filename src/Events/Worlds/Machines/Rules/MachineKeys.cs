namespace Events;

/// <summary>Where each event's machine stands. It begins anew with the event.</summary>
static class MachineKeys
{
    [StringPrefKey("SltMchSvDt"), LevelEventPrefKey] public const string Tanks = "SlotMachineSaveData";
    [StringPrefKey("SLSlMS"), LevelEventPrefKey] public const string Swamp = "SwampLouisianaSlotMachineSave";
    [StringPrefKey("GmExSlMS"), LevelEventPrefKey] public const string Gems = "GemExtractionSlotMachineSave";
    [StringPrefKey("MfSlMS"), LevelEventPrefKey] public const string Harbor = "MafiaSlotMachineSave";
    [StringPrefKey("SCSlMS"), LevelEventPrefKey] public const string StarCity = "StarCitySlotMachineSave";

    [StringPrefKey("LESMt"), LevelEventPrefKey] public const string Commercial = "LESM_time";

    /// <summary>Whoever has played one knows them all.</summary>
    [IntPrefKey("LteFtueArcEnd")] public const string LessonEnded = "LteFtueArcadeStepEnded";

    public static string Of(LevelEventType type) => type switch
    {
        LevelEventType.SwampLouisiana => Swamp,
        LevelEventType.GemExtraction => Gems,
        LevelEventType.EmpireOfCrime => Harbor,
        LevelEventType.StarCity => StarCity,
        _ => Tanks,
    };
}
