namespace Offers;

static class PurchaseBonusKeys
{
    [IntPrefKey("PurBonGvn")] public const string Given = "PurchaseBonusesGiven";
}
