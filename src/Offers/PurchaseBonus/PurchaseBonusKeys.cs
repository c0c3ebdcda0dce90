namespace Offers;

static class PurchaseBonusKeys
{
    [IntPrefKey("PurBonGvn")] public const string Given = "PurchaseBonusesGiven";

    /// <summary>How many bonuses the player has got without being told what they are for.</summary>
    [IntPrefKey("PurBonUnt")] public const string Untold = "PurchaseBonusesUntold";
}
