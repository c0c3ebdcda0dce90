namespace Events;

/// <summary>What the festivals save besides their currencies.</summary>
static class FestivalKeys
{
    [IntPrefKey("TtrBbqFrst")] public const string LessonEnded = "BarbecueFirstEventTutorialEnded";
    [StringPrefKey] public const string Ladder = "FestivalLadder";

    [IntPrefKey("BBQTIK", Before = "BbqTmrIdx")] public const string BarbecueRun = "BarbecueTimerIndexKey";
    [IntPrefKey("BBQEvNum", Before = "BbqEvtNum")] public const string BarbecueNumber = "BarbecueEventNumber";
    [IntPrefKey("BBQALSI", Before = "BbqAnnc")] public const string BarbecueAnnounced = "BarbecueAnnounceLastShownIndex";
    [StringPrefKey("BbqStps"), BarbequePrefKey] public const string BarbecueSteps = "BarbecueSteps";
    [StringPrefKey("BbqRst"), BarbequePrefKey] public const string BarbecueRest = "BarbecueLadderRest";
    [IntPrefKey("BbqStr"), BarbequePrefKey] public const string BarbecueStar = "BarbecueStar";
    [IntPrefKey("BbqGfts"), BarbequePrefKey] public const string BarbecueGifts = "BarbecueExchangeGifts";
    [StringPrefKey("BbqLstGft"), BarbequePrefKey] public const string BarbecueLastGift = "BarbecueExchangeLastGift";

    [IntPrefKey("BFTIK", Before = "BbfTmrIdx")] public const string BurningRun = "BurningFestTimerIndexKey";
    [IntPrefKey("BFestEvNum", Before = "BbfEvtNum")] public const string BurningNumber = "BurningFestEventNumber";
    [IntPrefKey("BFALSI", Before = "BbfAnnc")] public const string BurningAnnounced = "BurningFestAnnounceLastShownIndex";
    [StringPrefKey("BbfStps"), BurningFestPrefKey] public const string BurningSteps = "BurningFestSteps";
    [StringPrefKey("BbfRst"), BurningFestPrefKey] public const string BurningRest = "BurningFestLadderRest";
    [IntPrefKey("BbfStr"), BurningFestPrefKey] public const string BurningStar = "BurningFestStar";
    [IntPrefKey("BbfGfts"), BurningFestPrefKey] public const string BurningGifts = "BurningFestExchangeGifts";
    [StringPrefKey("BbfLstGft"), BurningFestPrefKey] public const string BurningLastGift = "BurningFestExchangeLastGift";
    [StringPrefKey] public const string BurningExchange = "LteSoftShopBurningFestKey";
}
