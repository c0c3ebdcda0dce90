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

    /// <summary>For the event log: the lesson that is on, and the time of play at which the last one began or ended.</summary>
    [IntPrefKey("LteFtuePrgrs")] public const string Running = "LteFtueStepInProgress";
    [FloatPrefKey("LteFtueStpTm")] public const string LastStep = "LteFtueStepsLoggerTime";

    public static IReadOnlyList<string> All { get; } = [Pass, MachineKeys.LessonEnded, Managers];
}
