using R3;

namespace Game;

/// <summary>Something that shows an offer for a commercial, and follows it while it is seen.</summary>
public abstract class ScaleRewardView(ScaleRewardsConfig offer) : Component
{
    ClocksService _clocks;
    IDisposable? _following;

    protected ScaleRewardsConfig Offer => offer;
    protected ScaleRewardService Service { get; private set; }

    void Construct(ScaleRewardService service, ClocksService clocks) => (Service, _clocks) = (service, clocks);

    protected abstract void SetModel(ScaleRewardsModel model);

    protected override void OnEnable() => _following = _clocks.Seconds.AsUnitObservable()
        .Merge(Service.Changed).Prepend(Unit.Default).Subscribe(_ => SetModel(Service.GetModel(offer)));

    protected override void OnDisable() => _following?.Dispose();
}
