using R3;

namespace Offers;

/// <summary>A legend in his original packaging, for players who have built all of the second level.</summary>
public sealed class ManagerOffer(OfferDesk desk, FeatureGates gates) : ManagerBundles("manager_offer", ManagerOfferKeys.ManagerOffer, desk, gates)
{
    public override GameStartEventType Order => GameStartEventType.ManagerOfferLettyClutch;
    public override bool ReturnsLater => IsSeen;
    protected override bool Fits(Reward[][] bundles) => bundles is [var only] && HasManager(only);
}

/// <summary>More cards of managers whom the player knows, once he has learned to promote them.</summary>
public sealed class ManagerBundleOffer(OfferDesk desk, FeatureGates gates, ClocksService clocks)
    : ManagerBundles("manager_bundle_offer", ManagerOfferKeys.ManagerBundleOffer, desk, gates)
{
    public override GameStartEventType Order => GameStartEventType.ManagerBundleOffer;
    public override bool IsDue => HasPromoted && base.IsDue;
    public override Observable<Unit> Moment => clocks.Seconds.Select(_ => HasPromoted).DistinctUntilChanged().Skip(1).Where(hasPromoted => hasPromoted).AsUnitObservable();
    protected override bool Fits(Reward[][] bundles) => bundles is [_, var best] && HasManager(best);

    static bool HasPromoted => PrefsManager.GetBool(PrefKeys.ManagerUpgradeTutorialEnded);
}

/// <summary>Chests for a crew that is still small.</summary>
public sealed class Lvl2ManagerOffer(OfferDesk desk, FeatureGates gates) : ManagerBundles("lvl2_manager_offer", ManagerOfferKeys.Lvl2ManagerOffer, desk, gates)
{
    public override GameStartEventType Order => GameStartEventType.Lvl2ManagerOffer;
    protected override string Title => "small_parts_title";
    protected override bool Fits(Reward[][] bundles) => bundles is [{ Length: 3 }];
}
