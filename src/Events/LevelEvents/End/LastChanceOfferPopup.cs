using R3;

namespace Events;

/// <summary>Offers the bought row of an ended pass a last time, with all that the player has earned in it.</summary>
public sealed class LastChanceOfferPopup : Window
{
    EventPass _pass;
    RewardService _rewards;
    PurchaseButton _buy;

    public override bool Temporary => true;

    void Construct(PassDesk desk, RewardService rewards) => (_pass, _rewards) = (desk.Shown!, rewards);

    protected override Node Build(Kit kit) => kit.Popup("pass_last_chance", HeaderLook.Red,
        kit.Grid(4, 235, 235, [.. _rewards.ReplaceAll(_pass.Locked.Select(_pass.Track!.GetReward)).Summed().ByRarity().Select(reward => kit.RewardPreview(reward).Glowing(0xFFC93A).Node)]),
        (_buy = kit.PurchaseButton(Look.Green)).Button.Large().With(kit.Tag("pass_discount".Localized(_pass.Discount()), TagLook.Red, 46, 78).At(Corner.TopLeft, Corner.Center, 30, -8)));

    protected override void OnAwakeInner() => _buy.Offer(_pass.Deal());

    protected override void SubscribeEvents() => WhileOpen(_pass.Track!.Changed.Where(_ => _pass.Track!.Has(1)).Take(1).Subscribe(_ => CloseByFade()));
}
