namespace Offers;

partial class ThreeDayWindow<TOffer>
{
    const float Top = 216, Height = 1680, Metre = 158;

    /// <summary>How far the tortoise has walked after each share. In a window that lies, it crosses a lane each day.</summary>
    static readonly float[] Crossed = [-120, 130, 390, 900], CrossedLanes = [-900, -50, 800, 2400];

    readonly LampRow[] _rows = new LampRow[3];
    bool? _lies;
    ModelView _light;
    Node _days, _walker, _worth;
    Label _value;

    /// <summary>The window's title, and the place where the light hangs.</summary>
    protected abstract (Heading Heading, Scenery Place) Scene { get; }

    protected virtual DayLamps Lamps => TrafficLight.Green;

    /// <summary>Whoever crosses the road in these three days: the tortoise, if nobody else.</summary>
    protected virtual Node Walker(Kit kit) => kit.Ware(Tortoise.Ware, 400).Stirring(new Bob(0, 1.4f, 1.1f));

    /// <summary>Whoever has to wait meanwhile: a queue of cars, if nobody else.</summary>
    protected virtual Node Waiting(Kit kit) => Crossing.Queue(kit, Crossing.Traffic);

    protected override Node Build(Kit kit)
    {
        Lanes = [Lane(1), Lane(-1)];
        var worth = kit.Worth("", "offer_value", 230).At(Corner.Bottom, Corner.Center, 440, 190);
        (_worth, _value) = (worth.Node, worth.Node.All<Label>().First());
        var poster = kit.Poster(Scene.Heading, Scene.Place, Node.Ui("crossing").Fill().With(
            Waiting(kit), _light = TrafficLight.Hang(kit, Poster.Width, Height, Metre), _days = Node.Ui("days"),
            _walker = Node.Ui("walker").Sized(400, 400).At(Corner.Bottom, Crossed[0], 275).With(Walker(kit)),
            Lanes[0].Node, Lanes[1].Node,
            (Price = kit.PurchaseButton(Look.Green)).Sized(800, 214).At(Corner.Bottom, 0, 60),
            (Next = kit.Button(Look.Green, "claim")).Sized(800, 214).At(Corner.Bottom, 0, 60), _worth),
            (Timer = kit.Timer(isOffer: true, size: 44)).At(Corner.TopLeft, 24, -36));
        poster.Arrange = Arrange;
        return poster.Node;

        KitButton Lane(int side)
        {
            var lane = kit.PriceButton(Look.Blue, Icon.Back, "").Sized(286, 94).With(kit.Badge());
            lane.Node.All<Amount>().Single().Picture.Transform.LocalScale = new(side, 1, 1);
            return lane;
        }
    }

    /// <summary>In a window that lies, there is a light for each of three lanes, and other packs are beside the price.</summary>
    void Arrange(PageShape shape)
    {
        var lies = shape.Lies;
        _light.Open(lies ? shape.Size.X : Poster.Width);
        if (lies == _lies)
            return;
        _lies = lies;
        var top = lies ? 172 : Top;
        // It may still be swinging to where it hung before.
        _light.KillTweens();
        _light.At(Corner.Top, 0, -top);
        _light.Model.DestroyChildren();
        _light.Model.Add(Lamps.Box(lies).Placed(shadow: false));
        _days.Sized(Poster.Width, Height).At(Corner.Top, 0, -top);
        foreach (var (lane, side) in Lanes.Zip([-1, 1]))
            if (lies)
                lane.At(Corner.Bottom, 760 * side, 120);
            else
                lane.At(side < 0 ? Corner.TopLeft : Corner.TopRight, -61 * side, -424);
        if (_open >= 0)
            Show(_open);
    }

    /// <summary>Puts a pack under the light.</summary>
    void Show(int pack)
    {
        _open = pack;
        Offer.LastSeen = Type;
        var lies = _lies == true;
        var now = Offer.StateOf(Pack) is RetentionOfferState.WaitingForPurchase or RetentionOfferState.WaitingForClaim ? Pack.Taken : -1;
        _days.DestroyChildren();
        for (var day = 0; day < _rows.Length; day++)
        {
            _rows[day] = new(new(), Lamps, day == now ? Pack.Days[day] : [.. Pack.Days[day].Select(reward => reward.ForLater())], lies);
            var lamp = _light.Seen(TrafficLight.LampAt(day, lies));
            _days.Add(_rows[day].Node.At(Corner.Center, lamp.X, lamp.Y));
        }
        Refresh();
    }

    protected override void Refresh()
    {
        _shown = Offer.StateOf(Pack);
        _today = Offer.TodayOf(Pack);
        // Until the next share can be taken, the lamp of the last one stays lit.
        var lit = Pack.Taken - (_shown == RetentionOfferState.WaitingForTimer ? 1 : 0);
        for (var day = 0; day < _rows.Length; day++)
            _rows[day].Show(isLit: day == Math.Min(lit, _rows.Length - 1), isTaken: day < Pack.Taken, (day - _today) switch
            {
                0 => "retention_today".Localized(),
                1 => "retention_tomorrow".Localized(),
                _ => "retention_day".Localized(day + 1),
            });
        _walker.SlideXTo((_lies == true ? CrossedLanes : Crossed)[Pack.Taken], 1).Ease(Ease.InOutSine);
        var isForSale = _shown == RetentionOfferState.WaitingForPurchase;
        (Price.Node.ActiveSelf, _worth.ActiveSelf, Timer.Node.ActiveSelf, Next.Node.ActiveSelf) = (isForSale, isForSale, isForSale, !isForSale);
        if (isForSale)
        {
            var deal = Offer.DealOf(Type);
            Price.Offer(deal, _rows[0].Goods);
            _value.Text = Prices.Times(deal with { Rewards = [.. Offer.GetGoods(deal)] });
            _worth.ActiveSelf = _value.Text.Length > 0;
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
        new Sequence(_light).Unscaled().Join(_light.SlideYTo(_light.Rect.AnchoredPosition.Y, .5f).From(500).Ease(Ease.OutBack));
        _days.Children.PopIn(delay: .35f);
    }
}
