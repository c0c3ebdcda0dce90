using LiveOps;

namespace Offers;

/// <summary>A highway that goes on and on: exits are free, toll roads cost.</summary>
public sealed class ChainPopup : OfferPopup
{
    FreewayView _freeway;

    protected override Node Build(Kit kit) => (_freeway = new(kit, kit.OfferTimer().Node)).Poster.Node;

    protected override void Show(Kit kit, OfferState offer) => Refresh();

    protected override void Refresh()
    {
        var kit = new Kit();
        var done = Offer.BundleStates.TakeWhile(link => link.IsBought).Count();
        var stickers = done % FreewayView.Stickers;
        var suitcase = Offer.Offer.MilestoneRewards?.GetValueOrDefault(done + FreewayView.Stickers - stickers);
        _freeway.Show([.. Offer.BundleStates.Skip(done).Select(Step)], done, stickers, ParseRewardService.ParseIReward(suitcase, RewardSource.None), drives: false);

        RoadStep Step(BundleState step) => new(OffersService.GetRewards(step), step.Bundle.Cost.RealCurrency?.ToString(), from => kit.Price(step, from).Node);
    }
}
