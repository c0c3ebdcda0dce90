namespace LiveOps;

/// <summary>The popup in which an offer shows.</summary>
public enum OfferLayout
{
    None, OneBundlePopup, TwoBundlePopup, ThreeBundlePopup, ManagerTwoBundlePopup, PiggyPopup, BbqPopup,
    BurningFestPopup, ChainPopup, MilestonePopup, GemPassPopup, BigBossPopup, BourbonPopup, GoldRushPopup,
    BoardgamePopup,
}
