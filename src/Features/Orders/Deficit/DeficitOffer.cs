namespace Features;

/// <summary>
/// A shelf full of reagents for real money, offered for a while to players who leave the cellar and lack some. After that there is a longer pause,
/// and each order is helped only once.
/// </summary>
public sealed class DeficitOffer(
    OrdersProgress orders, OrderRewards rewards, OrdersActivator activator, FuelOrdersBalanceProvider balance, MIAPManager store, FairClock time) : ISeller
{
    static readonly RewardSource Source = new("fuel_order_deficit_offer");

    readonly OfferSave _save = PrefsManager.GetRecord<OfferSave>(OrdersKeys.FuelDeficitOfferSave);

    string ISeller.Name => "FuelDeficitOffer";

    public TimeSpan TimeLeft => End - time.Now;

    /// <summary>Null while nothing is offered.</summary>
    public Deal? Deal => TimeLeft > TimeSpan.Zero && Variant is { } variant && rewards.Get(variant.Items, Source) is { Length: > 0 } goods
        ? new(variant.ProductId, "FuelOrders")
        {
            Seller = ((ISeller)this).Name, Offer = "fuel_deficit_offer", Title = "orders_deficit_title", Bundle = variant.Id, Rewards = goods,
        }
        : null;

    FuelOrdersDeficitOfferSection Numbers => balance.Data.DeficitOffer;
    FuelDeficitOfferVariant? Variant => Numbers.Variants.Find(variant => variant.Id == _save.Variant);
    DateTime End => time.Correct(_save.Began).AddMinutes(Numbers.LifetimeMinutes);

    bool ISeller.OnSold(Purchase purchase)
    {
        var cents = Variant is { PriceUsd: > 0 and var price } ? (int)Math.Round(100 * price) : store.Find(purchase.ProductId)?.Cents ?? 0;
        (_save.Sold, _save.LastSold) = (SoldToday + 1, time.Now.Ticks);
        // Ends the offer as if its time were over, so that the usual pause follows.
        (_save.Variant, _save.Began) = ("", time.Now.AddMinutes(-Numbers.LifetimeMinutes).Ticks);
        Save();
        orders.TellOffer("deficit_offer_purchased", _save.Deficit);
        PrefsManager.SetInt(OrdersKeys.FuelOrdersSpentCents, PrefsManager.GetInt(OrdersKeys.FuelOrdersSpentCents) + cents);
        return true;
    }

    /// <returns>Whether the offer has begun just now.</returns>
    internal bool TryBegin()
    {
        var deficit = orders.Missing.Sum(need => need.Amount);
        if (!activator.AreOrdersOpen || orders.Current?.Number == _save.Order || End.AddMinutes(Numbers.CooldownMinutes) > time.Now
            || Numbers.MaxPurchasesPerDay > 0 && SoldToday >= Numbers.MaxPurchasesPerDay || orders.Recipe is not { } recipe || Numbers.Find(deficit, recipe.Rarity) is not { } variant
            || store.CheckForFetched(variant.ProductId) is null)
            return false;
        (_save.Variant, _save.Began, _save.Deficit, _save.Order) = (variant.Id, time.Now.Ticks, deficit, orders.Current!.Number);
        Save();
        orders.TellOffer("deficit_offer_shown", deficit);
        return true;
    }

    int SoldToday => time.Correct(_save.LastSold).Date == time.Now.Date ? _save.Sold : 0;

    void Save() => PrefsManager.SetRecord(OrdersKeys.FuelDeficitOfferSave, _save);

    sealed class OfferSave
    {
        public string Variant = "";

        /// <summary>In ticks of universal time.</summary>
        public long Began, LastSold;

        /// <summary>How many were sold on the day of the last sale.</summary>
        public int Sold;

        /// <summary>Pieces that the player lacked when the offer began.</summary>
        public int Deficit;

        /// <summary>The number of the order that lacked them.</summary>
        public int Order;
    }
}
