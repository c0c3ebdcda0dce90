namespace Offers;

partial class ComboPackWindow
{
    ModelView _meal;
    Node _lid;
    Image _bill;

    protected override Node Build(Kit kit)
    {
        const float card = 268;
        Goods = [.. Offer.Deal.Rewards.Select(reward => kit.RewardPreview(reward, card).Node)];
        _meal = ComboMeal.Serve(kit, Poster.Width, 1260, out _lid).At(Corner.Top, 0, -372);
        _bill = Picture(DinerWall.GuestCheck, 1244, 654).At(Corner.Bottom, 0, 124).With(
            kit.Text("starter_pack_order", Letters.Value(52, 0xC8322A)).Sized(420, 66).At(Corner.Top, 0, -26),
            kit.Row(26, Goods).Sized(1200, card).At(Corner.Bottom, 0, 288),
            (Price = kit.PurchaseButton(Look.Green)).Sized(1160, 222).At(Corner.Bottom, 0, 36),
            Worth = kit.Worth(Prices.Times(Offer.Deal), "offer_value", 250).At(Corner.Bottom, Corner.Center, 470, 158));
        return kit.Poster(new("starter_pack_title", "starter_pack_joke", 0x8A2408), DinerWall.Picture,
            kit.Shade(1560, 120, .9f).At(Corner.Top, Corner.Center, 0, -1506), _meal,
            kit.Effect(Ambience.Twinkles(new(1000, 500))).At(Corner.Top, 0, -900).Free(), _bill,
            (Timer = kit.Timer(isOffer: true, size: 46)).At(Corner.Bottom, 24, 30));
    }

    /// <summary>The tray slides in and brakes, the bun lifts, and the bill is printed.</summary>
    void Serve()
    {
        var (bun, resting) = (_lid.Transform, _lid.Transform.LocalPosition);
        new Sequence(_meal).Unscaled()
            .Join(_meal.SlideXTo(0, .5f).From(1500).Ease(Ease.OutBackBy(.7)))
            .Insert(.45, Tween.Between(0, 1, .5f, lift => bun.LocalPosition = resting - System.Numerics.Vector3.UnitY * (1 - lift) * .9f).Ease(Ease.OutBack))
            .Insert(.2, _bill.SlideYTo(124, .4f).From(-700).Ease(Ease.OutCubic));
    }
}
