namespace Events;

/// <summary>What the garden saves besides its beds, quests and shovels.</summary>
static class BackyardKeys
{
    [IntPrefKey("VBTIK")] public const string Run = "VictorBackyardTimerIndexKey";
    [IntPrefKey("VctBckrdEvNum")] public const string Number = "m_victor_backyard_event_number";

    /// <summary>The owners have welcomed the player in this run.</summary>
    [IntPrefKey("TtrVctBckyrd"), VictorBackyardPrefKey] public const string Opened = "VictorBackyardTutorialEnded";

    /// <summary>How many of his phrases Victor has said.</summary>
    [IntPrefKey("VctBckrdMss"), VictorBackyardPrefKey] public const string Missed = "OnVictorBackyardPlayerMissedPhraseCurrentIndex";
    [IntPrefKey("VctBckrdFnd"), VictorBackyardPrefKey] public const string Found = "OnVictorBackyardPlayerFoundPhraseCurrentIndex";

    [IntPrefKey("VctStrCllTip")] public const string StoneExplained = "VictorStrongCellTipShown";
    [IntPrefKey("VctBckrdLsn")] public const string LessonEnded = "VictorBackyardLessonEnded";

    [IntPrefKey("ShvlAdAvlb")] public const string Videos = "ShovelAdsAvailable";
    [StringPrefKey("ShvlOffLstAdDt"), VictorBackyardPrefKey] public const string LastVideo = "ShovelOfferLastAdDate";

    [StringPrefKey] public const string Exchange = "LteSoftShopVictorsBackyardKey";
    [IntPrefKey("VBGfts"), VictorBackyardPrefKey] public const string Gifts = "BackyardExchangeGifts";
    [StringPrefKey("VBLstGft"), VictorBackyardPrefKey] public const string LastGift = "BackyardExchangeLastGift";
}
