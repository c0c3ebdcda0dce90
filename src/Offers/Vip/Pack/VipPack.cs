namespace Offers;

/// <summary>The minibar of the longest car. It is on sale until the player has bought it, once in his life.</summary>
public sealed class VipPack(MRemoteConfig remote, CollectionChoice collection, FeatureGates gates) : ISeller
{
    const string Offer = "vip_offer";

    public string Name => Offer;

    public bool IsOnSale => remote.GetBooleanValue("use_vip_offer") && gates.Of("vip-offer").IsOpen && PrefsManager.GetInt(VipKeys.PackSold) == 0;

    public Deal Deal => field ??= Pack();

    bool ISeller.OnSold(Purchase purchase)
    {
        PrefsManager.SetInt(VipKeys.PackSold, 1);
        return true;
    }

    Deal Pack()
    {
        var pack = remote.GetRecord<PricedGoods>(Offer);
        return new(pack.Product, Offer) { Seller = Offer, Offer = Offer, Rewards = Goods.Of(pack.Rewards, Offer).For(collection) };
    }
}
