using LiveOps;

namespace Events;

partial class EventShopScreen
{
    /// <summary>
    /// The measures of the boxes, in canvas units: a wide one for the offer, and six below it. In a landscape window, there are two columns of three.
    /// </summary>
    const float Step = 424, BoxHeight = 430, OfferTop = 282, OfferHeight = 378, BoxesTop = OfferTop + OfferHeight + 4, RackHeight = 1260;

    const float StepLying = 646, BoxHeightLying = 470, BoxesTopLying = 164, OfferTopLying = 176;
    const int Offer = 6;

    /// <summary>The height at which the boxes end, and the ledge under them begins.</summary>
    const float Floor = BoxesTop + 2 * (BoxHeight + 4);

    readonly List<(LootBoxPurchaseInfo Chest, KitButton Button)> _prices = [];
    KitButton _free;
    UIRewardedButton _sponsored;
    Pill _wait, _end;
    Node _giver;
    ShopGround _ground;

    protected override Node Build(Kit kit)
    {
        var poster = _event.Poster;
        var (whole, close) = (Node.Ui("shop"), kit.CloseButton().At(Corner.TopRight, -29, -29));
        var column = Bands.Column().Lies(column => column.AtRight());
        column.With(
            kit.Surface(Surfaces.Plate(new(Inking.Shaded(poster.Sheet.Bottom, .5f), Inking.Shaded(poster.Sheet.Bottom, .3f)), 1)).Sized(0, 0).Lies(wall => wall.Fill()),
            Rack(lies: false, RackHeight).At(Corner.Top, 0, -OfferTop + 10), Rack(lies: true, Lying.Height).At(Corner.Center),
            Pack(kit).Sized(1270, OfferHeight).At(Corner.Top, 0, -OfferTop).Lies(pack => pack.Sized(760, 420).At(Corner.TopLeft, Corner.Top, -PlaceWidth / 2, -OfferTopLying)),
            Title(kit));
        foreach (var (i, (chest, cost)) in _balance.PurchaseInfos.Take(3).Index())
            column.Add(Box(i, Chests(kit, chest, cost)));
        foreach (var (i, offer) in CurrencyOffers.Index())
            column.Add(Box(3 + i, Crates(kit, offer)));
        whole.With(kit.Surface(Surfaces.Plate(poster.Sky, 1)).Fill(), Node.Ui("world").Fill().Lies(world => world.Fill(new(0, 0, Kit.PageWidth, 0))).With(poster.View(kit)), kit.Dusk(700),
            Ground(kit).Fill(new(0, Floor - 26, 0, 0)).Lies(ground => ground.Fill(new(0, 0, Kit.PageWidth, 0))), column);
        if (_event.Shop.IsRaining)
            whole.With(Kit.Make("rain", new Rainfall()).Fill());
        column.With(
            Gifts(kit).Lies(gifts => gifts.Sized(PlaceWidth, Lying.Height).At(Corner.BottomLeft, Corner.BottomRight)),
            kit.Balance(RewardId.CurrencyGem, width: 380).At(Corner.TopLeft, 40, -29),
            kit.Balance(Currency, canBuy: false, width: 380).At(Corner.TopLeft, 470, -29),
            close);
        return kit.GameFrame("shop", close, whole, _ => { }, whole).Node;
    }

    /// <summary>The width beside the wares, in a landscape window.</summary>
    static float PlaceWidth => Lying.Width - Kit.PageWidth;

    /// <summary>The title on a board with lamps at both ends.</summary>
    Node Title(Kit kit)
    {
        var title = Node.Ui("title").Sized(960, 122).At(Corner.Top, 0, -142).Lies(title => title.Sized(Math.Min(960, PlaceWidth - 80), 122).At(Corner.TopLeft, Corner.Top, -PlaceWidth / 2, -30)).With(
            kit.Surface(Surfaces.Panel(Tones.Cream, 20, _event.Poster.Dark, 9)).Fill(),
            kit.Text($"{_event.Look.NameKey}_shop", Letters.Value(92, _event.Poster.Sheet.Bottom)).Fill(new(40, 4, 40, 4)));
        foreach (var side in new[] { Corner.Left, Corner.Right })
            for (var i = -1; i <= 1; i++)
                title.With(
                    kit.Icon(Surfaces.Halo(0xFFD87A), 60).At(side, Corner.Center, side == Corner.Left ? -34 : 34, i * 38),
                    kit.Icon(Surfaces.Disc(new(0xFFFDE8, 0xFFD070), 24, 0), 24).At(side, Corner.Center, side == Corner.Left ? -34 : 34, i * 38));
        return title;
    }

    /// <summary>The boxes. What lies in them is drawn over them.</summary>
    ShopRack Rack(bool lies, float height)
    {
        ShopBox[] boxes = [.. Enumerable.Range(0, 6).Select(place => lies
            ? new ShopBox(place, (place / 3 - 1) * StepLying, height / 2 - BoxesTopLying - (place % 3 + 1) * (BoxHeightLying + 14) + 14, StepLying - 6, BoxHeightLying)
            : new ShopBox(place, (place % 3 - 1.5f) * Step, height / 2 + OfferTop - 10 - BoxesTop - (place / 3 + 1) * (BoxHeight + 4) + 4, Step - 2, BoxHeight))];
        var offer = new ShopBox(Offer, -1.5f * Step, height / 2 - 10 - OfferHeight, 3 * Step - 2, OfferHeight);
        return Kit.Make("rack", lies ? new ShopRack(_event, lies, boxes) : new ShopRack(_event, lies, [offer, .. boxes]) { Seller = _event.Hosts[0] }, Kit.PageWidth, height);
    }

    /// <summary>The shop's best offer. In a landscape window, its box hangs from a crane.</summary>
    Node Pack(Kit kit)
    {
        _end = kit.Timer(isOffer: true);
        if (Deal is not { } pack)
            return Node.Ui("offer");
        Node[] goods = [.. pack.Rewards.Select(reward => kit.RewardPreview(reward, 214).Node)];
        var buy = kit.PurchaseButton(Look.Green);
        buy.Offer(pack, goods);
        return Node.Ui("offer").With(
            Kit.Make("crane", new ShopRack(_event, true, new ShopBox(Offer, -380, -210, 760, 420)) { Hangs = true }, 900, 1000).At(Corner.Center),
            Node.Ui("pack").Sized(700, 350).At(Corner.Right, -44, 0).Lies(pack => pack.At(Corner.Center)).With(
                kit.Row(14, goods).Sized(700, 214).At(Corner.Top, 0, -2), buy.Button.Sized(620, 126).At(Corner.Bottom, 0, -2), _end.At(Corner.TopRight, 26, 40)));
    }

    static Node Box(int place, Node inside) => Node.Ui("box").Sized(Step - 8, BoxHeight)
        .At(Corner.Top, (place % 3 - 1) * Step, -BoxesTop - place / 3 * (BoxHeight + 4))
        .Lies(box => box.Sized(StepLying - 16, BoxHeightLying).At(Corner.Top, (place / 3 - .5f) * StepLying, -BoxesTopLying - place % 3 * (BoxHeightLying + 14))).With(inside);

    /// <param name="reward">The chests that are sold together. Where the document names no number, it is one.</param>
    Node Chests(Kit kit, Reward reward, int cost)
    {
        var chest = BaseLootBoxConfig.Find(reward)!;
        var (ware, buy) = (new LootBoxPurchaseInfo(chest.LootBoxType, cost, Math.Max(1, reward.GetIntAmount())), kit.PriceButton(Look.Blue, Icon.Gem, ""));
        buy.Clicked += () => _chests.Offer(ware).Detach();
        _prices.Add((ware, buy));
        return Node.Ui("chest").Fill().With(
            Shade(kit), kit.ClosedChest(chest.Look.Model, 300).At(Corner.Bottom, 0, 76).Telling(chest.LootBoxType.AsReward(RewardSource.None)),
            kit.Value(ware.Amount > 1 ? $"x{ware.Amount}" : "", Letters.Outlined(66)).Sized(340, 90).At(Corner.Top, 0, -30),
            buy.Sized(330, 116).At(Corner.Bottom, 0, -6));
    }

    /// <summary>The crates of an offer: the more there are, the more is in it.</summary>
    Node Crates(Kit kit, CurrencyOffer offer)
    {
        var icon = RewardLooks.Of(offer.Currency).Icon;
        var pile = Node.Ui("pile").Sized(340, 210).At(Corner.Bottom, 0, 100);
        var rows = (int)offer.Type + 1;
        for (var row = rows - 1; row >= 0; row--)
            for (var i = 0; i < rows - row; i++)
                pile.Add(kit.Icon(icon, 196 - rows * 30).At(Corner.Bottom, (i - (rows - row - 1) / 2f) * (184 - rows * 30), row * (128 - rows * 22)));
        var (amount, buy) = (
            kit.Value("", Letters.Outlined(66)).Sized(340, 90).At(Corner.Top, 0, -30),
            kit.PriceButton(Look.Blue, Icon.Gem, $"{offer.Price}").Sized(330, 116).At(Corner.Bottom, 0, -6));
        var crates = Node.Ui("crates").Fill().With(Shade(kit), pile, amount, buy);
        var sale = new CurrencyOfferButton(offer, pile.Children[0].Require<Image>(), amount, buy);
        sale.Bought += _ => _triggers.Tell(TriggerType.PurchaseManagerCurrency);
        crates.Add(sale);
        pile.Telling(new Reward(offer.Currency, RewardType.Currency, 1));
        return crates;
    }

    /// <summary>The shadow under goods, which stand on the floor of their box.</summary>
    static Image Shade(Kit kit)
    {
        var shade = kit.Icon(Surfaces.Halo(0x140A28)).Sized(380, 90).At(Corner.Bottom, 0, 62);
        shade.Alpha = .6f;
        return shade;
    }

    ShopGround Ground(Kit kit)
    {
        var line = kit.Text($"{_event.Look.NameKey}_shop_line", Letters.Paragraph(42));
        var tip = kit.Surface(Surfaces.BubbleTip()).Sized(64, 42).At(Corner.Left, Corner.Center, -14, -10);
        tip.Transform.LocalRotation = Rotations.Euler(0, 0, -90);
        var remark = kit.Bubble(line).Sized(500, 300).With(tip);
        line.Fill(new(40, 26, 34, 32));
        return _ground = Kit.Make("ground", new ShopGround(_event, _giver = Node.Ui("catch").Sized(240, 200), remark));
    }

    /// <summary>The host with the free chest, and what he says about the next one.</summary>
    Node Gifts(Kit kit)
    {
        _free = kit.Button(Look.Green, "pass_free").Sized(620, 196).At(Corner.Bottom, 0, 40).Lies(free => free.At(Corner.Bottom, 0, 24));
        _sponsored = kit.AdButton();
        _wait = kit.Timer(size: 52);
        return Node.Ui("gifts").Fill().With(_free, _sponsored.Button.Sized(620, 170).At(Corner.Bottom, 0, 40), _wait.At(Corner.Bottom, Corner.Center, 0, 260));
    }
}
