namespace Offers;

/// <summary>Where each of the packs saves when it came, and whether it was bought.</summary>
static class StarterPackKeys
{
    [StringPrefKey("StPkBgn")] public const string Begun = "StarterPackBegun";
    [IntPrefKey("StPkSld")] public const string Sold = "StarterPackSold";
    [StringPrefKey("ChStPkBgn")] public const string ChestBegun = "ChestStarterPackBegun";
    [IntPrefKey("ChStPkSld")] public const string ChestSold = "ChestStarterPackSold";
}
