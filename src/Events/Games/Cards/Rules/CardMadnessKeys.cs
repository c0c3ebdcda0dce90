namespace Events;

static class CardMadnessKeys
{
    [IntPrefKey("CMTIK")] public const string Run = "CardMadnessTimerIndexKey";
    [IntPrefKey("CrdMdnssEvNum")] public const string Number = "CardMadnessEventNumber";
    [IntPrefKey("MdnssGmStTut")] public const string FirstLessonEnded = "CardGameStartingTutorialKey";
    [IntPrefKey("MdnssCmplStTut")] public const string SecondLessonEnded = "CardGameCompletedTutorialKey";

    /// <summary>The deck, the bank, and what protects it.</summary>
    [StringPrefKey("CrdGmDt"), CardMadnessPrefKey] public const string Game = "CardGameDataKey";

    [IntPrefKey("CrdMdnssEvMain"), CardMadnessPrefKey] public const string Quests = "CardMadness_Quests_Key_";

    /// <summary>The day that the quests are for.</summary>
    [StringPrefKey("CMQstDay"), CardMadnessPrefKey] public const string QuestDay = "CardMadnessQuestDay";

    /// <summary>Commercials for tokens that are left, and since when the next one comes.</summary>
    [IntPrefKey("MdnssTknAdAv", Before = "MdnssTknAds"), CardMadnessPrefKey] public const string TokenAds = "MadnessTokenAdsAvailable";

    [StringPrefKey("MdnssTkOffLs", Before = "MdnssTknAdDt"), CardMadnessPrefKey] public const string TokenAdTime = "MadnessTokenOfferLastAdDate";

    [StringPrefKey] public const string Exchange = "LteSoftShopCardMadnessKey";
    [IntPrefKey("CMGfts"), CardMadnessPrefKey] public const string Gifts = "CardMadnessExchangeGifts";
    [StringPrefKey("CMLstGft"), CardMadnessPrefKey] public const string LastGift = "CardMadnessExchangeLastGift";
}
