namespace Events;

static class GoldRushKeys
{
    [IntPrefKey("GreVKy")] public const string Run = "GoldRushEventNumKey";
    [IntPrefKey("GRPssNum")] public const string Number = "GoldRushPassNumber";
    [IntPrefKey("TtrGrE", Before = "GRTutEnd")] public const string LessonEnded = "GoldRushTutorialEnded";

    /// <summary>The last run after whose end he could still trade.</summary>
    [IntPrefKey("LaIDK")] public const string LastChance = "LastChanceIndexKey";

    [StringPrefKey] public const string Balance = "LteMineBalanceV2GoldRushKey";

    /// <summary>The mine, what is dug there, and the commercials of the day.</summary>
    [StringPrefKey("GrLvlDt", Before = "GRLvlDt"), GoldRushPrefKey] public const string Mine = "GoldRushLevelDataKey";

    /// <summary>How often he was called back to it on the day of the last call.</summary>
    [StringPrefKey("GRNtfJr")] public const string Calls = "GoldRushNotificationJournal";

    [StringPrefKey] public const string Exchange = "LteSoftShopGoldRushKey";
    [IntPrefKey("GRGfts"), GoldRushPrefKey] public const string Gifts = "GoldRushExchangeGifts";
    [StringPrefKey("GRLstGft"), GoldRushPrefKey] public const string LastGift = "GoldRushExchangeLastGift";
}
