namespace Shared;

static class OfferKeys
{
    /// <summary>The last day of the player's life on which an offer was on sale that doesn't come back with the calendar.</summary>
    [IntPrefKey("LimOfrDay")] public const string LastDay = "LimitedOfferLastDay";

    /// <summary>The last day on which an offer has opened by itself at the start of a visit.</summary>
    [IntPrefKey("LimOfrShn")] public const string ShownDay = "LimitedOfferShownDay";
}
