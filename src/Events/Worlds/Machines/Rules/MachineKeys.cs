namespace Events;

/// <summary>What all machines share. Where each stands is saved under a key of its event.</summary>
static class MachineKeys
{
    [StringPrefKey("LESMt"), LevelEventPrefKey] public const string Commercial = "LESM_time";

    /// <summary>One lesson is enough for all machines.</summary>
    [IntPrefKey("LteFtueArcEnd")] public const string LessonEnded = "LteFtueArcadeStepEnded";
}
