using R3;

namespace Offers;

/// <summary>Bundles for a crew, on sale for a day, once in a player's life. Each can be bought once.</summary>
public abstract class ManagerBundles(string name, string key, OfferDesk desk, FeatureGates gates) : LimitedOffer<ManagerBundlesRecord>(name, key, desk)
{
    public override bool IsDue => !HasBegun && Gate.IsOpen;
    public override Observable<Unit> Moment => Gate.Opened;
    public override bool IsOnSale => base.IsOnSale && Deals.Count > 0;

    /// <summary>Bundles that the player hasn't bought yet.</summary>
    public override IReadOnlyList<Deal> Deals => [.. All.Where(deal => !IsTaken(deal))];

    /// <summary>All bundles, the smallest first.</summary>
    public IReadOnlyList<Deal> All => [.. Bundles.Select((bundle, number) => Named(Sell(bundle.Product, $"{number + 1}", Pack(bundle.Rewards))))];

    public bool IsTaken(Deal bundle) => Record.Taken.Contains(bundle.Bundle);

    protected override TimeSpan Length => TimeSpan.FromDays(1);

    FeatureGate Gate => gates.Of(Name.Replace('_', '-'));

    PricedGoods[] Bundles => field ??= Desk.Remote.GetRecord<PricedGoods[]>(Name, bundles => Fits([.. bundles.Select(bundle => Pack(bundle.Rewards))]));

    /// <summary>Whether the offer's window has room for these bundles, and finds in them what it shows.</summary>
    protected abstract bool Fits(Reward[][] bundles);

    protected override string Title => "toy_box_title";

    /// <summary>The store calls a bundle by the legend in it.</summary>
    static Deal Named(Deal bundle) => bundle.Rewards.Select(ManagersConfig.GetCardConfig).FirstOrDefault(manager => manager?.Rarity == ManagerRarity.Legendary) is { } legend
        ? bundle with { Title = legend.ID } : bundle;

    protected static bool HasManager(Reward[] bundle) => bundle.Any(reward => ManagersConfig.GetCardConfig(reward) is not null);

    protected override void OnBought(ManagerBundlesRecord record, Deal deal) => record.Taken.Add(deal.Bundle);
}

public sealed class ManagerBundlesRecord : OfferRecord
{
    public List<string> Taken = [];
}
