namespace Events;

/// <summary>Whoever has been to one event with a level of its own knows them all.</summary>
static class LessonKeys
{
    [IntPrefKey("LteFtueBpEnd")] public const string Pass = "LteFtueBattlePassStepEnded";
    [IntPrefKey("LteFtueMngEnd")] public const string Managers = "LteFtueGlobalManagersStepEnded";

    [IntPrefKey("LteFtuePartCnt")] public const string Visits = "LteFtueParticipationCount";
    [StringPrefKey("LteFtueLstPart")] public const string LastVisit = "LteFtueLastParticipationTicks";
    [IntPrefKey("LteFtueSgmLnch")] public const string Segment = "LteFtueSegmentForLaunch";

    /// <summary>The one that was counted last.</summary>
    [IntPrefKey("LteFtueLnchEvt")] public const string Run = "LteFtueLaunchRegisteredEventId";

    public static IReadOnlyList<string> All { get; } = [Pass, MachineKeys.LessonEnded, Managers];
}
