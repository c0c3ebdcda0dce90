namespace Offers;

partial class ChestPackWindow
{
    ModelView _belt;
    Node _luggage;

    protected override Node Build(Kit kit)
    {
        const float card = 232;
        Goods = [.. Offer.Deal.Rewards.Select(reward => kit.RewardPreview(reward, card).Node)];
        _belt = LuggageBelt.Roll(kit, Poster.Width, 1260, out _luggage).At(Corner.Top, 0, -372);
        var label = Picture(BaggageHall.Label, 1244, 654).At(Corner.Bottom, 0, 124).With(
            kit.Text("chest_pack_label", Letters.Value(52, 0x8A3E04)).Sized(460, 62).At(Corner.Top, 0, -73),
            kit.Row(50, Goods).Sized(1000, card).At(Corner.Bottom, 0, 268),
            (Price = kit.PurchaseButton(Look.Green)).Sized(1160, 212).At(Corner.Bottom, 0, 32),
            Worth = kit.Worth(Prices.Times(Offer.Deal), "offer_value", 250).At(Corner.Bottom, Corner.Center, 470, 150));
        return kit.Poster(new("chest_pack_title", "chest_pack_joke", 0x0A3A48), BaggageHall.Picture,
            _belt, kit.Effect(Ambience.Twinkles(new(1000, 500))).At(Corner.Top, 0, -900).Free(), label,
            (Timer = kit.Timer(isOffer: true, size: 46)).At(Corner.Bottom, 24, 30));
    }

    /// <summary>The luggage comes out of the hatch once more, and stops with a jerk.</summary>
    void Roll()
    {
        var place = _luggage.Transform;
        new Sequence(_belt).Unscaled().Append(Tween.Between(-11, 0, 1.1f, x => place.LocalPosition = new(x, 0, 0)).Ease(Ease.OutBackBy(.5)));
    }
}
