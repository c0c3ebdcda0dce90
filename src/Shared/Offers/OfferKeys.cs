namespace Shared;

static class OfferKeys
{
    /// <summary>Of the player's life, on which something was on sale that isn't the calendar's.</summary>
    [IntPrefKey("LimOfrDay")] public const string LastDay = "LimitedOfferLastDay";

    [IntPrefKey("LimOfrBck")] public const string WasBackendLast = "LimitedOfferWasBackendLast";
}
