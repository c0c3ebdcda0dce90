namespace Events;

partial class EventShopScreen
{
    const float BoxWidth = 416, BoxHeight = 430, BoxesTop = 660, CounterHeight = 280;

    static readonly Tones[] Paints = [new(0x2E8AD8, 0x1A5694), new(0xE0A82A, 0x9A6A10), new(0x1FA68A, 0x0E6A58), new(0xE8742E, 0x9A4412), new(0x7A5AE0, 0x4A309A), new(0xE0508E, 0x92285A)];

    KitButton _free;
    UIRewardedButton _sponsored;
    Pill _wait, _end;
    Node _giver, _crate;

    protected override Node Build(Kit kit)
    {
        var poster = _event.Poster;
        var (whole, close) = (Node.Ui("shop"), kit.CloseButton().At(Corner.TopRight, -29, -29));
        var column = Bands.Column().Lies(column => column.AtRight());
        var title = kit.Text($"{_event.Look.NameKey}_shop", Letters.Title(104, poster.Dark)).Sized(1040, 130).At(Corner.Top, 0, -138)
            .Lies(title => title.Sized(Math.Min(1040, PlaceWidth), 130).At(Corner.TopLeft, Corner.Top, -PlaceWidth / 2, -30));
        column.With(title, Seller(kit), kit.Surface(Surfaces.Plate(poster.Sheet, 1)).Sized(0, 0).Lies(ground => ground.Fill()));
        foreach (var (i, (chest, cost)) in _balance.PurchaseInfos.Take(3).Index())
            column.Add(Box(kit, i, Chest(kit, BaseLootBoxConfig.Find(chest)!, cost)));
        foreach (var (i, offer) in CurrencyOffers.Index())
            column.Add(Box(kit, 3 + i, Crates(kit, offer)));
        whole.With(kit.Surface(Surfaces.Plate(poster.Sky, 1)).Fill(), Lying.Place(() => poster.View(kit)), column.With(
            Giver(kit),
            kit.Balance(RewardId.CurrencyGem, width: 380).At(Corner.TopLeft, 40, -29),
            kit.Balance(Currency, canBuy: false, width: 380).At(Corner.TopLeft, 470, -29),
            close));
        return kit.GameFrame("shop", close, whole, _ => { }, whole).Node;
    }

    /// <summary>Beside the wares, in a window that lies.</summary>
    static float PlaceWidth => Lying.Width - Kit.PageWidth;

    static void BesideWares(Node part, float width) => part.Sized(width, Lying.Height).At(Corner.BottomLeft, Corner.BottomRight);

    /// <summary>He sits above his wares. In a window that lies, he has a counter beside them, if there is room for two.</summary>
    Node Seller(Kit kit) => Node.Ui("seller").Sized(1270, 370).At(Corner.Top, 0, 20 - BoxesTop + 370).Lies(seller => BesideWares(seller, PlaceWidth)).With(
        kit.Surface(Surfaces.Block(_event.Poster.Sheet, 30)).Fill().Lies(wall => wall.Sized(0, 0)),
        Scaled(kit.Person(_event.Hosts[0], "Explain").At(Corner.Bottom, -420, -28), .66f).Lies(host =>
            Scaled(host, 1).Sized(Lying.Folds ? 860 : 0, 900).At(Corner.BottomLeft, Corner.Bottom, PlaceWidth * .28f, CounterHeight - 40)),
        kit.Surface(Surfaces.Block(_event.Poster.Sheet, 30)).Sized(0, 0).Lies(counter => counter.Sized(PlaceWidth + 60, CounterHeight + 60).At(Corner.Bottom, 0, -60)),
        PackOf(kit).At(Corner.Right, -24, 0).Lies(pack => pack.At(Corner.Top, 0, -190)));

    Node PackOf(Kit kit)
    {
        var pack = Pack;
        Node[] goods = [.. pack.Rewards.Select(reward => kit.RewardPreview(reward, 214).Node)];
        var buy = kit.PurchaseButton(Look.Green);
        buy.Offer(pack, goods);
        _end = kit.Timer(isOffer: true);
        return Node.Ui("pack").Sized(700, 356).With(kit.Row(14, goods).Sized(700, 214).At(Corner.Top, 0, -4), buy.Button.Sized(620, 126).At(Corner.Bottom), _end.At(Corner.TopRight, 14, 44));
    }

    static Node Box(Kit kit, int place, Node inside) => Node.Ui("box").Sized(BoxWidth, BoxHeight)
        .At(Corner.Top, (place % 3 - 1) * (BoxWidth + 10), -BoxesTop - place / 3 * (BoxHeight + 14))
        .Lies(box => box.Sized(630, 470).At(Corner.Top, (place / 3 - .5f) * 640, -170 - place % 3 * 486)).With(
            kit.Surface(Surfaces.Block(Paints[place], 22)).Fill(), kit.Surface(Surfaces.Plate(new(Paints[place].Bottom, Paints[place].Top), 12)).Fill(new(26, 26, 26, 60)), inside);

    Node Chest(Kit kit, LootBoxData chest, int cost)
    {
        var (ware, buy) = (new LootBoxPurchaseInfo(chest.LootBoxType, cost), kit.PriceButton(Look.Blue, Icon.Gem, $"{cost}"));
        buy.Clicked += () => _chests.Offer(ware).Detach();
        return Node.Ui("chest").Fill().With(kit.ClosedChest(chest.Look.Model, 330).At(Corner.Bottom, 0, 80), buy.Sized(330, 116).At(Corner.Bottom, 0, -6));
    }

    /// <summary>Their number tells how much it is.</summary>
    static Node Crates(Kit kit, CurrencyOffer offer)
    {
        var icon = RewardLooks.Of(offer.Currency).Icon;
        var pile = Node.Ui("pile").Sized(360, 220).At(Corner.Bottom, 0, 100);
        var rows = (int)offer.Type + 1;
        for (var row = rows - 1; row >= 0; row--)
            for (var i = 0; i < rows - row; i++)
                pile.Add(kit.Icon(icon, 210 - rows * 30).At(Corner.Bottom, (i - (rows - row - 1) / 2f) * (196 - rows * 30), row * (142 - rows * 24)));
        var (amount, buy) = (kit.Value("", Letters.Outlined(66)).Sized(360, 90).At(Corner.Top, 0, -14), kit.PriceButton(Look.Blue, Icon.Gem, $"{offer.Price}").Sized(330, 116).At(Corner.Bottom, 0, -6));
        var crates = Node.Ui("crates").Fill().With(pile, amount, buy);
        crates.Add(new CurrencyOfferButton(offer, pile.Children[0].Require<Image>(), amount, buy));
        return crates;
    }

    /// <summary>Brings the free chest on his head.</summary>
    Node Giver(Kit kit)
    {
        _crate = kit.ClosedChest(_event.FreeChest.GetBoxData().Look.Model, 300).At(Corner.Top, 0, 62).Node;
        _giver = Scaled(kit.Person(_event.Hosts[1], "Waving").At(Corner.Bottom, 0, 130), .8f);
        _free = kit.Button(Look.Green, "pass_free", kit.Text("event_shop_free", Letters.Outlined(40))).Sized(620, 200).At(Corner.Bottom, 0, 40);
        _sponsored = kit.AdButton();
        _wait = kit.Timer(size: 52);
        return Node.Ui("giver").Fill().Lies(giver => BesideWares(giver, PlaceWidth * (Lying.Folds ? .5f : 1))).With(_giver.With(_crate), Remark(kit), _free, _sponsored.Button.Sized(620, 170).At(Corner.Bottom, 0, 40), _wait.At(Corner.Bottom, Corner.Center, 0, 260));
    }

    /// <summary>Beside the chest; in a window that lies, above it.</summary>
    Image Remark(Kit kit)
    {
        var line = kit.Text($"{_event.Look.NameKey}_shop_line", Letters.Paragraph());
        var bubble = kit.Bubble(line).Sized(460, 280).At(Corner.Bottom, 398, 440).Lies(bubble => bubble.Sized(660, 220).At(Corner.Bottom, 0, 870));
        line.Fill(new(44, 30, 36, 30));
        return bubble.With(kit.Surface(Surfaces.BubbleTip()).Sized(64, 42).At(Corner.BottomLeft, Corner.TopLeft, 56, 5).Lies(tip => tip.At(Corner.Bottom, Corner.Top, 0, 5)));
    }

    static Node Scaled(Node part, float scale)
    {
        part.Transform.LocalScale = new(scale);
        return part;
    }
}
