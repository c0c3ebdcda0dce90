namespace Events;

static class GoldRushKeys
{
    [IntPrefKey("GreVKy")] public const string Run = "GoldRushEventNumKey";
    [IntPrefKey("GRPssNum")] public const string Number = "GoldRushPassNumber";
    [IntPrefKey("TtrGrE", Before = "GRTutEnd")] public const string LessonEnded = "GoldRushTutorialEnded";
    [IntPrefKey("GrSshTut")] public const string TradeLessonEnded = "GoldRushShopCompletedTutorialKey";

    /// <summary>The last run after whose end the player was offered to trade.</summary>
    [IntPrefKey("LaIDK")] public const string LastChance = "LastChanceIndexKey";

    [StringPrefKey] public const string Balance = "LteMineBalanceV2GoldRushKey";

    /// <summary>The state of the mine, and the day's commercials.</summary>
    [StringPrefKey("GrLvlDt", Before = "GRLvlDt"), GoldRushPrefKey] public const string Mine = "GoldRushLevelDataKey";

    /// <summary>How many reminders there were on the last day that had any.</summary>
    [StringPrefKey("GRNtfJr")] public const string Calls = "GoldRushNotificationJournal";

    [StringPrefKey] public const string Exchange = "LteSoftShopGoldRushKey";
    [IntPrefKey("GRGfts"), GoldRushPrefKey] public const string Gifts = "GoldRushExchangeGifts";
    [StringPrefKey("GRLstGft"), GoldRushPrefKey] public const string LastGift = "GoldRushExchangeLastGift";
}
