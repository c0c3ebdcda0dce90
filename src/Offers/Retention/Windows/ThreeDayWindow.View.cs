using System.Numerics;

namespace Offers;

partial class ThreeDayWindow<TOffer>
{
    const float Top = 216, Height = 1680, Metre = 158;

    /// <summary>How far the tortoise is, after each share.</summary>
    static readonly float[] Crossed = [-120, 130, 390, 900];

    readonly LampRow[] _rows = new LampRow[3];
    ModelView _light;
    Node _days, _walker, _worth;
    Label _value;

    /// <summary>What it is called, and where the light hangs.</summary>
    protected abstract (Heading Heading, Scenery Place) Scene { get; }

    protected virtual DayLamps Lamps => TrafficLight.Green;

    /// <summary>Whoever crosses in these three days.</summary>
    protected virtual Node Walker(Kit kit) => kit.Ware(Tortoise.Ware, 400).Stirring(new Bob(0, 1.4f, 1.1f));

    protected override Node Build(Kit kit)
    {
        Lanes = [Lane(Corner.TopLeft, 1), Lane(Corner.TopRight, -1)];
        var worth = kit.Worth("", "offer_value", 230).At(Corner.Bottom, Corner.Center, 440, 190);
        (_worth, _value) = (worth.Node, worth.Node.All<Label>().First());
        return kit.Poster(Scene.Heading, Scene.Place,
            _light = Lamps.Hang(kit, Poster.Width, Height, Metre).At(Corner.Top, 0, -Top), _days = Node.Ui("days").Sized(Poster.Width, Top + Height).At(Corner.Top),
            _walker = Node.Ui("walker").Sized(400, 400).At(Corner.Top, Corner.Bottom, Crossed[0], -2072).With(
                Walker(kit)),
            Lanes[0].Node, Lanes[1].Node,
            (Price = kit.PurchaseButton(Look.Green)).Sized(800, 214).At(Corner.Bottom, 0, 60),
            (Next = kit.Button(Look.Green, "claim")).Sized(800, 214).At(Corner.Bottom, 0, 60), _worth,
            (Timer = kit.Timer(isOffer: true, size: 44)).At(Corner.TopLeft, 44, -44));

        KitButton Lane(Vector2 corner, int side)
        {
            var lane = kit.PriceButton(Look.Blue, Icon.Back, "").Sized(286, 94).At(corner, side * 61, -424).With(kit.Badge());
            lane.Node.All<Amount>().Single().Picture.Transform.LocalScale = new(side, 1, 1);
            return lane;
        }
    }

    /// <summary>Another pack drives up to the light.</summary>
    void Show(int pack)
    {
        _open = pack;
        _days.DestroyChildren();
        for (var day = 0; day < _rows.Length; day++)
        {
            _rows[day] = new(new(), Lamps, Pack.Days[day]);
            _days.Add(_rows[day].Node.At(Corner.Top, Corner.Center, 0, _light.Seen(TrafficLight.LampAt(day)).Y - Top - Height / 2));
        }
        Refresh();
    }

    protected override void Refresh()
    {
        _shown = Offer.StateOf(Pack);
        var isWaiting = _shown == RetentionOfferState.WaitingForTimer;
        // While the next share waits, the last one stays in the light.
        var today = Pack.Taken - (isWaiting ? 1 : 0);
        for (var day = 0; day < _rows.Length; day++)
            _rows[day].Show(isLit: day == Math.Min(today, _rows.Length - 1), isTaken: day < Pack.Taken, (day - today) switch
            {
                0 => "retention_today".Localized(),
                1 => "retention_tomorrow".Localized(),
                _ => "retention_day".Localized(day + 1),
            });
        _walker.SlideXTo(Crossed[Pack.Taken], 1).Ease(Ease.InOutSine);
        var isForSale = _shown == RetentionOfferState.WaitingForPurchase;
        (Price.Node.ActiveSelf, _worth.ActiveSelf, Timer.Node.ActiveSelf, Next.Node.ActiveSelf) = (isForSale, isForSale, isForSale, !isForSale);
        if (isForSale)
        {
            var deal = Offer.DealOf(Type);
            Price.Offer(deal, _rows[0].Goods);
            _value.Text = Prices.Times(deal with { Rewards = [.. Offer.GetGoods(deal)] });
        }
        Next.Interactable = _shown == RetentionOfferState.WaitingForClaim;
        ShowNext();
        ShowLane(Lanes[0], Find(-1));
        ShowLane(Lanes[1], Find(1));
    }

    void ShowNext() => Next.Text = _shown switch
    {
        RetentionOfferState.WaitingForTimer => "retention_next".Localized(Offer.UntilNext(Pack).FormatTimeEV4Max2()),
        RetentionOfferState.WaitingForClaim => "claim",
        RetentionOfferState.Taken => "retention_taken",
        _ => "retention_missed",
    };

    void ShowLane(KitButton lane, int pack)
    {
        lane.Node.ActiveSelf = pack >= 0 && pack < Offer.Packs.Count;
        if (!lane.Node.ActiveSelf)
            return;
        var other = Offer.Packs[pack].Pack;
        lane.Text = other.Taken > 0 ? "retention_day".Localized(Math.Min(other.Taken + 1, _rows.Length)) : _store.CheckForFetched(other.Product)?.Price ?? "";
        lane.Node.All<Badge>().Single().Text = Offer.StateOf(other) == RetentionOfferState.WaitingForClaim ? "!" : "";
    }

    /// <summary>The light swings in on its mast and settles, and the signs fold out at both sides.</summary>
    void SwingIn()
    {
        new Sequence(_light).Unscaled().Join(_light.SlideYTo(-Top, .5f).From(500).Ease(Ease.OutBack));
        _days.Children.PopIn(delay: .35f);
    }
}
