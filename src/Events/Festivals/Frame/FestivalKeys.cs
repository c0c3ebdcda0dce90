namespace Events;

/// <summary>What the festivals save besides their currencies and their exchange.</summary>
static class FestivalKeys
{
    [IntPrefKey("TtrBbqFrst")] public const string LessonEnded = "BarbecueFirstEventTutorialEnded";
    [StringPrefKey] public const string Ladder = "FestivalLadder";

    [IntPrefKey("BbqTmrIdx")] public const string BarbecueRun = "BarbecueTimerIndexKey";
    [IntPrefKey("BbqEvtNum")] public const string BarbecueNumber = "BarbecueEventNumber";
    [IntPrefKey("BbqAnnc")] public const string BarbecueAnnounced = "BarbecueAnnounceLastShownIndex";
    [StringPrefKey("BbqStps"), BarbequePrefKey] public const string BarbecueSteps = "BarbecueSteps";

    [IntPrefKey("BbfTmrIdx")] public const string BurningRun = "BurningFestTimerIndexKey";
    [IntPrefKey("BbfEvtNum")] public const string BurningNumber = "BurningFestEventNumber";
    [IntPrefKey("BbfAnnc")] public const string BurningAnnounced = "BurningFestAnnounceLastShownIndex";
    [StringPrefKey("BbfStps"), BurningFestPrefKey] public const string BurningSteps = "BurningFestSteps";
}
