namespace Offers;

/// <summary>The barrel that is on sale, and when the player took the last free drop.</summary>
static class BourbonKeys
{
    [StringPrefKey("BourbonProgressOffersData")] public const string Barrel = "BourbonProgressShopOffersData";
    [StringPrefKey("BourbonProgressFreeBourbonData")] public const string GiftTaken = "BourbonProgressFreeBourbonData";
}
