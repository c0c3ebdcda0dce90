namespace Events;

static class BoardGameKeys
{
    [IntPrefKey("BdGmEVKy", Before = "BrdGmEvNm")] public const string Run = "BoardGameEventNumKey";
    [IntPrefKey("BrdGmNm")] public const string Number = "BoardGameRunNumber";
    [IntPrefKey("BGALSI", Before = "BrdGmAnn")] public const string Announced = "BoardGameAnnounceLastShownIndex";
    [IntPrefKey("BGFTE")] public const string LessonEnded = "BoardGameFirstTutorialEnded";

    [StringPrefKey("BrdGmDt"), BoardGamePrefKey] public const string Progress = "BoardGameDataKey";
    [StringPrefKey("BrdGmFl"), BoardGamePrefKey] public const string Fuel = "BoardGameFuelKey";
}
