using MessagePack;

namespace LiveOps;

/// <summary>What was bought, as rules ask for it: by the hashes of ids, and by price.</summary>
[MessagePackObject]
public sealed class PurchaseHistory
{
    [Key(0)] public HashSet<int> OfferIds { get; set => field = value ?? []; } = [];
    [Key(1)] public HashSet<int> BundleIds { get; set => field = value ?? []; } = [];
    [Key(2)] public HashSet<int> ProductIds { get; set => field = value ?? []; } = [];
    [Key(3)] public HashSet<int> GroupIds { get; set => field = value ?? []; } = [];
    [Key(4)] public HashSet<float> BaseCosts { get; set => field = value ?? []; } = [];

    public void Add(BundleState? bundle, CostItem? price)
    {
        if (bundle is not null)
        {
            BundleIds.Add(bundle.IdHash);
            OfferIds.Add(bundle.OfferState.IdHash);
            GroupIds.Add(bundle.OfferState.Group.IdHash);
        }
        if (!string.IsNullOrWhiteSpace(price?.ProductId))
            ProductIds.Add(price.ProductId.GetDeterministicHashCode());
        if (price?.BaseCost > 0)
            BaseCosts.Add(price.BaseCost);
    }
}
