namespace Offers;

/// <summary>Bundles for a crew, once in a player's life and for a day. Each can be bought once.</summary>
public abstract class ManagerBundles(string name, string key, OfferDesk desk, FeatureGates gates) : LimitedOffer<ManagerBundlesRecord>(name, key, desk)
{
    public override bool IsDue => !HasBegun && gates.Of(Name.Replace('_', '-')).IsOpen;
    public override bool IsOnSale => base.IsOnSale && Deals.Count > 0;

    /// <summary>Those that are left.</summary>
    public override IReadOnlyList<Deal> Deals => [.. All.Where(deal => !IsTaken(deal))];

    /// <summary>The smallest first.</summary>
    public IReadOnlyList<Deal> All => [.. Bundles.Select((bundle, number) => Sell(bundle.Product, $"{number + 1}", Pack(bundle.Rewards)))];

    public bool IsTaken(Deal bundle) => Record.Taken.Contains(bundle.Bundle);

    protected override TimeSpan Length => TimeSpan.FromDays(1);

    PricedGoods[] Bundles => field ??= Desk.Remote.GetRecord<PricedGoods[]>(Name, bundles => Fits([.. bundles.Select(bundle => Pack(bundle.Rewards))]));

    /// <summary>Its window has a place for what is in them, and all that it shows is there.</summary>
    protected abstract bool Fits(Reward[][] bundles);

    protected static bool HasManager(Reward[] bundle) => bundle.Any(reward => ManagersConfig.GetCardConfig(reward) is not null);

    protected override void OnBought(ManagerBundlesRecord record, Deal deal) => record.Taken.Add(deal.Bundle);
}

public sealed class ManagerBundlesRecord : OfferRecord
{
    public List<string> Taken = [];
}
