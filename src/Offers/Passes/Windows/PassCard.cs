using R3;

namespace Offers;

/// <summary>What a gem pass pays in all, or how much of it is still to come.</summary>
sealed class PassCard(DailyPass pass, Node offer, Label left) : Component
{
    protected override void OnCreate() => Own(pass.DaysLeft.Subscribe(days =>
    {
        (offer.ActiveSelf, left.Node.ActiveSelf) = (days == 0, days > 0);
        left.SetText("pass_left", days);
    }));
}

static partial class PassParts
{
    public static PassCard PassCard(this Kit kit, DailyPass pass, bool isBest)
    {
        var gems = pass.Daily[0].ForLater().GetIntAmount() * pass.Days;
        // How much more than other offers at this price, in whole steps of five percent.
        var more = gems * 20 / StoreProduct.All[pass.Deal.ProductId].Gems * 5 - 100;
        var (width, height, till, letters) = isBest ? (660f, 560f, 210f, 92f) : (540f, 500f, 178f, 80f);
        var (tones, dark) = isBest ? (new Tones(0xFFD550, 0xFF8C12), 0xA24A06u) : (new Tones(0x8FA4D8, 0x5468A4), 0x2A3A70u);
        var plate = kit.Surface(Surfaces.Plate(new(dark, dark), 36)).Sized(width - 70, 124).At(Corner.Top, 0, -150);
        plate.Alpha = .5f;
        var offer = Node.Ui("offer").Fill().With(
            kit.Icon(Icon.Gem, 124).At(Corner.TopLeft, width * .14f, -150),
            kit.Value($"{gems:N0}", Letters.Outlined(letters, dark)).Sized(width * .56f, 110).At(Corner.TopRight, -46, -156),
            kit.Worth(more > 0 ? $"+{more}%" : "", "pass_more", width * .29f).At(Corner.TopRight, Corner.Center, -66, -14));
        var left = kit.Text("", Letters.Outlined(letters * .7f, dark)).Sized(width - 100, 90).At(Corner.Top, 0, -166);
        var card = Make("pass", new PassCard(pass, offer, left), width, height);
        if (isBest)
            card.With(kit.Surface(Surfaces.Aura(0xFFE27A, 50)).Fill());
        return card.With(kit.Surface(Surfaces.Block(tones, 50)).Fill(),
            kit.Text("pass_days".Localized(pass.Days), Letters.Title(letters * 1.13f, dark)).Sized(width - 200, 120).At(Corner.Top, isBest ? -66 : -50, -22),
            plate, kit.PassTill(pass, width - 60, till).At(Corner.Bottom, 0, 32), left, offer);
    }
}
