namespace Events;

static class CardMadnessKeys
{
    [IntPrefKey("CMTIK")] public const string Run = "CardMadnessTimerIndexKey";
    [IntPrefKey("CrdMdnssEvNum")] public const string Number = "CardMadnessEventNumber";
    [IntPrefKey("MdnssGmStTut")] public const string FirstLessonEnded = "CardGameStartingTutorialKey";
    [IntPrefKey("MdnssCmplStTut")] public const string SecondLessonEnded = "CardGameCompletedTutorialKey";

    /// <summary>The player's deck, his bank, his shields and his chances.</summary>
    [StringPrefKey("CrdGmDt"), CardMadnessPrefKey] public const string Game = "CardGameDataKey";

    [IntPrefKey("CrdMdnssEvMain"), CardMadnessPrefKey] public const string Quests = "CardMadness_Quests_Key_";

    /// <summary>How many commercials for tokens are left; below, since when the player waits for the next one.</summary>
    [IntPrefKey("MdnssTknAdAv", Before = "MdnssTknAds"), CardMadnessPrefKey] public const string TokenAds = "MadnessTokenAdsAvailable";

    [StringPrefKey("MdnssTkOffLs", Before = "MdnssTknAdDt"), CardMadnessPrefKey] public const string TokenAdTime = "MadnessTokenOfferLastAdDate";

    [StringPrefKey] public const string Exchange = "LteSoftShopCardMadnessKey";
    [IntPrefKey("CMGfts"), CardMadnessPrefKey] public const string Gifts = "CardMadnessExchangeGifts";
    [StringPrefKey("CMLstGft"), CardMadnessPrefKey] public const string LastGift = "CardMadnessExchangeLastGift";
}
