namespace Events;

static class GoldRushKeys
{
    [IntPrefKey("GreVKy")] public const string Run = "GoldRushEventNumKey";
    [IntPrefKey("GRPssNum")] public const string Number = "GoldRushPassNumber";
    [IntPrefKey("GRTutEnd")] public const string LessonEnded = "GoldRushTutorialEnded";
    [StringPrefKey] public const string Balance = "LteMineBalanceV2GoldRushKey";

    /// <summary>The mine, what is dug there, and the commercials of the day.</summary>
    [StringPrefKey("GRLvlDt"), GoldRushPrefKey] public const string Mine = "GoldRushLevelDataKey";
}
