namespace Offers;

/// <summary>The minibar of the longest car. It is on sale until the player has bought it, once in his life.</summary>
public sealed class VipPack(MRemoteConfig remote, CollectionChoice collection, FeatureGates gates) : ISeller
{
    const string Offer = "vip_offer";

    public string Name => Offer;

    public bool IsOnSale => remote.GetBooleanValue("use_vip_offer") && gates.Of("vip-offer").IsOpen && !PrefsManager.GetBool(VipKeys.PackSold);

    public Deal Deal => field ??= Pack();

    bool ISeller.OnSold(Purchase purchase)
    {
        PrefsManager.SetBool(VipKeys.PackSold, true);
        return true;
    }

    Deal Pack()
    {
        var pack = remote.GetRecord<PricedGoods>(Offer);
        return new(pack.Product, Offer) { Seller = Offer, Offer = Offer, Title = "vip_pack_title", Rewards = Goods.Of(pack.Rewards, Offer).For(collection) };
    }
}
