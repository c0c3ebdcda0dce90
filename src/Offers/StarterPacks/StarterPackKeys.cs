namespace Offers;

/// <summary>Where each of the packs saves when it came, whether its window hasn't been opened yet, and whether it was bought.</summary>
static class StarterPackKeys
{
    [StringPrefKey("StPkBgn")] public const string Begun = "StarterPackBegun";
    [IntPrefKey("StPkUns")] public const string Unseen = "StarterPackUnseen";
    [IntPrefKey("StPkSld")] public const string Sold = "StarterPackSold";
    [StringPrefKey("ChStPkBgn")] public const string ChestBegun = "ChestStarterPackBegun";
    [IntPrefKey("ChStPkUns")] public const string ChestUnseen = "ChestStarterPackUnseen";
    [IntPrefKey("ChStPkSld")] public const string ChestSold = "ChestStarterPackSold";
}
