namespace Events;

/// <summary>Whoever has been to one event with a level of its own knows them all.</summary>
static class LessonKeys
{
    [IntPrefKey("LteFtueBpEnd")] public const string Pass = "LteFtueBattlePassStepEnded";
    [IntPrefKey("LteFtueMngEnd")] public const string Managers = "LteFtueGlobalManagersStepEnded";
}
