using R3;

namespace Offers;

/// <summary>Sells a pass. While the pass runs, the same place hands out today's share.</summary>
sealed class PassTill(DailyPass pass, PurchaseButton price, KitButton claim) : Component
{
    RewardService _rewards;
    ClocksService _clocks;
    FairClock _time;

    void Construct(RewardService rewards, ClocksService clocks, FairClock time) => (_rewards, _clocks, _time) = (rewards, clocks, time);

    protected override void OnCreate()
    {
        price.Offer(pass.Deal);
        claim.Clicked += () => pass.Claim(_rewards, claim).Detach();
        Own(pass.DaysLeft.AsUnitObservable().Merge(_clocks.Seconds.AsUnitObservable()).Subscribe(_ => Refresh()));
    }

    void Refresh()
    {
        (price.Node.ActiveSelf, claim.Node.ActiveSelf) = (!pass.IsRunning, pass.IsRunning);
        claim.Interactable = pass.CanClaim;
        claim.Text = pass.CanClaim ? "claim" : _time.UntilMidnight.FormatTimeEV4Max2();
    }
}

static partial class PassParts
{
    public static PassTill PassTill(this Kit kit, DailyPass pass, float width, float height)
    {
        var (price, claim) = (kit.PurchaseButton(Look.Green), kit.Button(Look.Green, "claim"));
        return Make("till", new PassTill(pass, price, claim), width, height).With(price.Fill(), claim.Fill());
    }
}
