namespace Shared;

static class OfferKeys
{
    /// <summary>The last day of the player's life on which an offer was on sale that doesn't come back with the calendar.</summary>
    [IntPrefKey("LimOfrDay")] public const string LastDay = "LimitedOfferLastDay";
}
