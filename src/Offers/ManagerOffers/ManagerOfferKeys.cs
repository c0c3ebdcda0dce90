namespace Offers;

/// <summary>Where each offer for the crew saves when it came, and what of it was bought.</summary>
static class ManagerOfferKeys
{
    [StringPrefKey("MngrOffTm")] public const string ManagerOffer = "ManagerOfferTimerKey";
    [StringPrefKey("MngrBndlOffTm")] public const string ManagerBundleOffer = "ManagerBundleOfferTimerKey";
    [StringPrefKey("Lvl2MngrOffTm")] public const string Lvl2ManagerOffer = "Lvl2ManagerOfferTimerKey";
}
