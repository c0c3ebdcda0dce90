namespace Events;

/// <summary>What players have learned about events with a level of their own. It holds for all of them.</summary>
static class LessonKeys
{
    [IntPrefKey("LteFtueBpEnd")] public const string Pass = "LteFtueBattlePassStepEnded";
    [IntPrefKey("LteFtueMngEnd")] public const string Managers = "LteFtueGlobalManagersStepEnded";

    [IntPrefKey("LteFtuePartCnt")] public const string Visits = "LteFtueParticipationCount";
    [StringPrefKey("LteFtueLstPart")] public const string LastVisit = "LteFtueLastParticipationTicks";
    [IntPrefKey("LteFtueSgmLnch")] public const string Segment = "LteFtueSegmentForLaunch";

    /// <summary>The run that was counted last.</summary>
    [IntPrefKey("LteFtueLnchEvt")] public const string Run = "LteFtueLaunchRegisteredEventId";

    /// <summary>For the event log: the lesson that is on, and the play time at which the last one began or ended.</summary>
    [IntPrefKey("LteFtueStepPrg", Before = "LteFtuePrgrs")] public const string Running = "LteFtueStepInProgress";
    [FloatPrefKey("LteFtueLgg", Before = "LteFtueStpTm")] public const string LastStep = "LteFtueStepsLoggerTime";

    public static IReadOnlyList<string> All { get; } = [Pass, MachineKeys.LessonEnded, Managers];
}
