using LiveOps;

namespace Offers;

/// <summary>
/// A highway that goes on and on: exits are free, toll roads cost. The next one stands right above the road, four more lie ahead, and
/// each leaves a sticker on the suitcase.
/// </summary>
public sealed class ChainPopup : OfferPopup
{
    const int Stickers = 5;

    static readonly (float X, float Y, float Width)[] Ahead = [(150, 530, 470), (588, 440, 404), (126, 344, 350), (404, 298, 336)];

    Node _road, _signs, _car;
    Label _hint;
    Bar _bar;
    RowLayout _loot;

    protected override Node Build(Kit kit)
    {
        var dock = kit.Surface(Surfaces.Dock()).Sized(Poster.Width, 196).At(Corner.Bottom).With(
            (_hint = kit.Text("", Letters.Outlined(40) with { Align = TextAlign.Left })).Sized(800, 54).At(Corner.TopLeft, 52, -26),
            (_bar = kit.Bar(Tones.Gold, width: 800, height: 76)).At(Corner.TopLeft, 48, -92),
            (_loot = kit.Row(16)).Sized(400, 168).At(Corner.TopRight, -24, 6));
        return kit.Poster(new("freeway_title", "freeway_joke", 0x4A1A6E), FreewayRoad.Sunset,
            _road = FreewayRoad.Drive(kit, Poster.Width, Poster.Height).Fill().Node, _signs = Node.Ui("signs").Fill(), kit.Shade(560, 190, .75f).At(Corner.Bottom, Corner.Center, 44, 240),
            _car = Node.Ui("car").Sized(490, 500).At(Corner.Bottom, 30, 172), dock, kit.OfferTimer().At(Corner.TopLeft, 44, -44));
    }

    protected override void Show(Kit kit, OfferState offer) => Refresh();

    protected override void Refresh()
    {
        var kit = new Kit();
        var done = Offer.BundleStates.TakeWhile(link => link.IsBought).Count();
        var ahead = Offer.BundleStates.Skip(done).ToArray();
        _signs.DestroyChildren();
        // From the horizon to the player.
        for (var i = Math.Min(Ahead.Length, ahead.Length - 1); i > 0; i--)
            Put(FreewaySigns.Distant(kit, ahead[i], done + i + 1, Ahead[i - 1].Width), Ahead[i - 1].X, Ahead[i - 1].Y);
        if (ahead.Length > 0)
            Put(FreewaySigns.Next(kit, ahead[0], done + 1), 410, 766);

        _car.DestroyChildren();
        _car.Add(FreewayRoad.HomeCar(kit, done % Stickers).Fill());
        var left = Stickers - done % Stickers;
        _hint.SetText(left == 1 ? "freeway_last" : "freeway_left", left);
        (_bar.Value, _bar.Text) = (done % Stickers / (float)Stickers, $"{done % Stickers}/{Stickers}");
        _loot.Node.DestroyChildren();
        if (Offer.Offer.MilestoneRewards?.GetValueOrDefault(done + left) is { } suitcase)
            foreach (var reward in ParseRewardService.ParseIReward(suitcase, RewardSource.None))
                _loot.With(kit.RewardPreview(reward, 168));

        void Put(Node sign, float x, float y) => _signs.Add(sign.At(Corner.TopLeft, Corner.Center, x * 1.8333f, -y * 1.8333f));
    }
}
