using LiveOps;

namespace Offers;

/// <summary>Shows the backend's offers that reward every few purchases.</summary>
sealed class MilestoneOffers(MUI ui) : IOfferController
{
    public bool Shows(Offer offer, OfferGroup group) => offer.Layout == OfferLayout.MilestonePopup && OfferWindows.Fits(offer);
    public string GetTitle(OfferState offer) => "milestones_title";
    public OfferFace GetFace(OfferState offer) => new(Icon.Flag, new(0xFFA05A, 0xB8407A));
    public Window ShowPopup(OfferState offer, WindowOpenSource source) => ui.ShowModeledWindowByFade<MilestonePopup, OfferPopupModel>(new(offer), source);
}

sealed class MilestonePrizes : IProfilePrizes
{
    public IEnumerable<(RewardId Prize, string Hint)> Prizes => [(RewardId.FrameMilestone, "milestones_frame_hint".Localized())];
}

sealed class MilestonesModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Single<MilestonePrizes>(typeof(IProfilePrizes));
    public void Core(ScopeBuilder services) => services.Single<MilestoneOffers>(typeof(IOfferController));
}
