namespace Offers;

/// <summary>The shop and the boosters in the debug menu.</summary>
sealed class ShopDebugPage(FeatureGates gates, ShopOfferController boosters, IncomeBoostOffer income, DiscountsPurchasesService discounts) : IDebugPage
{
    public string Name => "Shop";

    [DebugAction("Open the shop")]
    public void Open() => gates.Of("shop").Open();

    [DebugAction("Free gems again")]
    public void RefillGems() => PrefsManager.DeleteKey(ShopKeys.FreeGemsTaken);

    [DebugAction("Full prices again", "As if nothing had been bought here for gems.")]
    public void ForgetDiscounts() => discounts.BeginAnew();

    [DebugAction("Give boosters", "So many of each kind.")]
    public void GiveBoosters(int amount)
    {
        foreach (var booster in ProfitBooster.All)
            boosters.AddOffer(booster.Type, amount, ("debug", "debug"));
    }

    [DebugAction("End boosters")]
    public void EndBoosters() => boosters.EndActiveOffersDebug();

    [DebugAction("Double the income", "As a commercial does.")]
    public void DoubleIncome() => income.GetOffer();
}
