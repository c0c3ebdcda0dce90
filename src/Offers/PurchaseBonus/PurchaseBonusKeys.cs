namespace Offers;

static class PurchaseBonusKeys
{
    [IntPrefKey("PurBonGvn")] public const string Given = "PurchaseBonusesGiven";

    /// <summary>How many of them the player hasn't been told of.</summary>
    [IntPrefKey("PurBonUnt")] public const string Untold = "PurchaseBonusesUntold";
}
