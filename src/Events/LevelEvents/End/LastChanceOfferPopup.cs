using R3;

namespace Events;

/// <summary>
/// Offers the bought row of an ended pass a last time. It lists all that still waits for the player; what he gets in any case is marked as free.
/// </summary>
public sealed class LastChanceOfferPopup : Window
{
    EventPass _pass;
    RewardService _rewards;
    PurchaseButton _buy;

    public override bool Temporary => true;

    void Construct(PassDesk desk, RewardService rewards) => (_pass, _rewards) = (desk.Shown!, rewards);

    protected override Node Build(Kit kit) => kit.Popup("pass_last_chance", HeaderLook.Red,
        kit.Grid(4, 235, 235,
        [
            .. Sum(_pass.Locked).Select(reward => kit.RewardPreview(reward).Glowing(0xFFC93A).Node),
            .. Sum(_pass.Track!.Ready).Select(reward => Node.Ui("free").With(kit.RewardPreview(reward).Fill(), kit.Tag("free".Localized(), TagLook.Green, 34, 56).At(Corner.Top, Corner.Center, 0, -14))),
        ]),
        (_buy = kit.PurchaseButton(Look.Green)).Button.Large().With(kit.Tag("pass_discount".Localized(_pass.Discount()), TagLook.Red, 46, 78).At(Corner.TopLeft, Corner.Center, 30, -8)));

    IEnumerable<Reward> Sum(IEnumerable<TrackPlace> places) => _rewards.ReplaceAll(places.Select(_pass.Track!.GetReward)).Summed().ByRarity();

    protected override void OnAwakeInner() => _buy.Offer(_pass.Deal());

    protected override void SubscribeEvents() => WhileOpen(_pass.Track!.Changed.Where(_ => _pass.Track!.Has(1)).Take(1).Subscribe(_ => CloseByFade()));
}
