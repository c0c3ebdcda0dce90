using System.Numerics;

namespace Features;

partial class VaultScreen
{
    const float Width = 1320, HeadHeight = 412, LowHeadHeight = 170, BenchRoom = 560;
    const int Columns = 4;

    static readonly VaultBuffRarity[] InTheBox =
        [VaultBuffRarity.Rare, VaultBuffRarity.Common, VaultBuffRarity.Epic, VaultBuffRarity.Legendary, VaultBuffRarity.Epic, VaultBuffRarity.Rare, VaultBuffRarity.Common];

    readonly Kit _kit = new();
    Workbench _bench;
    Pill _count, _free;
    VaultEvolutionBar _evolution;
    Button _gift, _chances;
    RoundButton _info;
    ScrollView _list;
    GridLayout _grid, _gaps;
    UIScaleRewards _sponsors;
    KitButton _one, _ten;
    Amount _onePrice, _tenPrice;
    Game.Badge _canBuyOne, _canBuyTen;
    Image _seal, _darkness, _lamp;
    ChosenThing? _chosen;
    Node _behind, _place;
    bool _hadRoom;

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        _onePrice = kit.Amount(Icon.Gem);
        _tenPrice = kit.Amount(Icon.Gem);
        (_grid, _gaps) = (Wall(kit), Wall(kit));
        _sponsors = kit.ScaleRewards(isOnDark: true, ScaleRewardsConfig.Hammers, ScaleRewardsConfig.Gems);
        _list = kit.List(kit.Space(6), _grid, _sponsors, _gaps, kit.Space(BenchRoom)).Fill(new(44, HeadHeight, 44, 0)).Lies(list => list.Fill(new(44, LowHeadHeight, 44, 0)));
        var head = Node.Ui("head").Fill().With(
            kit.Balance(RewardId.CurrencyHammer, width: 300).At(Corner.TopLeft, 56, -29).Lies(hammers => hammers.At(Corner.TopRight, -865, -29)),
            kit.Balance(RewardId.CurrencyGem, width: 340).At(Corner.TopLeft, 415, -29).Lies(gems => gems.At(Corner.TopRight, -480, -29)),
            kit.Text("vault_title", Letters.Title(90, 0x0E2A40) with { Align = TextAlign.Left }).Sized(540, 120).At(Corner.TopLeft, 44, -146).Lies(title => title.At(Corner.TopLeft, 48, -18)),
            _count = kit.Counter(Icon.Cards).At(Corner.TopLeft, 610, -168).Lies(count => count.At(Corner.TopLeft, 620, -40)),
            _info = kit.RoundButton(Icon.Info, 84).At(Corner.TopRight, -48, -164).Lies(info => info.At(Corner.TopRight, -190, -36)),
            _evolution = kit.VaultEvolutionBar(1060).At(Corner.TopLeft, 44, -280).Lies(bar => bar.At(Corner.BottomRight, -208, 74)),
            _chances = kit.TapArea().Sized(1060, 112).At(Corner.TopLeft, 44, -280).Lies(bar => bar.At(Corner.BottomRight, -208, 74)),
            _gift = Gift(kit).At(Corner.TopRight, -44, -262).Lies(gift => gift.At(Corner.BottomRight, -40, 56)),
            close);
        var front = Node.Ui("buttons").Fill().Lies(front => front.Fill(new(0, 0, Lying.Spare, 0))).With(
            _one = kit.Button(Look.Blue, "vault_one_card", _onePrice).Sized(410, 200).At(Corner.BottomLeft, 44, 44)
                .Lies(one => one.At(Corner.BottomRight, Corner.BottomLeft, -Width - 594, 33).Sized(238, 169))
                .With(_canBuyOne = Affordable(kit)),
            _ten = kit.Button(Look.Blue, "vault_ten_cards", _tenPrice).Sized(800, 226).At(Corner.BottomRight, -44, 36)
                .Lies(ten => ten.At(Corner.BottomRight, Corner.BottomLeft, -Width - 333, 26).Sized(359, 191))
                .With(_seal = kit.Seal("", 132).At(Corner.TopRight, Corner.Center, -30, -6).Lies(seal => seal.At(Corner.TopRight, Corner.Center, 6, 26)),
                    _canBuyTen = Affordable(kit)));
        _seal.Transform.LocalRotation = Rotations.Euler(0, 0, 10);
        var content = Node.Ui("content").With(head, front);
        var cards = Node.Ui("cards").With(_list);
        foreach (var column in new[] { cards, content })
        {
            (column.Rect.AnchorMin, column.Rect.AnchorMax) = (Corner.Bottom, Corner.Top);
            column.Rect.Offsets = new(-Width / 2, 0, -Width / 2, 0);
        }
        cards.Lies(cards => cards.AtRight());
        content.Lies(content => content.Fill());
        return kit.Room(close).With(Lying.Framed(Node.Ui("workshop").With(
            kit.PegWall(VaultSurfaces.Evening),
            _darkness = kit.Surface(Surfaces.Plate(new(0x081426, 0x0C1A30), 1)).Fill(),
            cards,
            kit.Surface(Surfaces.Fade(0x0A1A30)).Sized(6000, HeadHeight + 40).At(Corner.Top).Lies(shade => shade.Sized(6000, LowHeadHeight)),
            _behind = Node.Ui("behind the bench").Fill(), _bench = kit.Workbench(), _place = Node.Ui("place").Fill(),
            _lamp = kit.Surface(VaultSurfaces.LampLight).Sized(733, 440).At(Corner.Bottom, Corner.BottomLeft, -183, 257)
                .Lies(lamp => lamp.At(Corner.Bottom, Corner.BottomLeft, -183 - Width / 2, 257)),
            content)));
    }

    IEnumerable<Node> Hung => _grid.Node.Children.Concat(_gaps.Node.Children);

    static GridLayout Wall(Kit kit)
    {
        var wall = kit.Grid(Columns, VaultParts.CardSize.X, VaultParts.CardSize.Y);
        (wall.Gap, wall.CentersLastRow, wall.Align) = (new(20, 18), false, Corner.TopLeft);
        return wall;
    }

    /// <summary>Says that the gems suffice. At the left, where no seal is.</summary>
    static Game.Badge Affordable(Kit kit) => kit.Badge("!", 54, Tones.Navy).At(Corner.TopLeft, Corner.Center, 14, -6);

    Button Gift(Kit kit)
    {
        var gift = Make("gift", new Button(), 130, 150);
        gift.Node.Add(new Image { Color = Color.Clear });
        gift.ShrinkWhilePressed(gift, .92f);
        var card = kit.Surface(VaultSurfaces.CardBack(RarityLook.Epic)).Sized(94, 132).At(Corner.Center, 0, 8);
        card.Transform.LocalRotation = Rotations.Euler(0, 0, -9);
        return gift.With(card, _free = kit.Tag("", TagLook.Green, 34, 56).At(Corner.Bottom, 0, -8));
    }

    void ShowPrices()
    {
        var (one, ten) = (_vault.GetPrice(VaultPack.One), _vault.GetPrice(VaultPack.Ten));
        _onePrice.ShowPrice(one > 0 ? $"{one:N0}" : null);
        _one.Look = one > 0 ? Look.Blue : Look.Green;
        _tenPrice.Text = $"{ten:N0}";
        var saved = one > 0 ? 100 - 100 * ten / (one * VaultPack.Ten.Cards) : 0;
        _seal.Node.ActiveSelf = saved > 0;
        _seal.Node.All<Label>().Single().Text = $"-{saved}%";
        var gems = _stats.Get(RewardId.CurrencyGem).CurrentAmount;
        (_one.IsTooDear, _ten.IsTooDear) = (_canBuyOne.IsHushed, _canBuyTen.IsHushed) = (gems < one, gems < ten);
    }

    /// <summary>
    /// Hangs the rarest cards first, of each rarity the blueprints before the cards, and of both those first that the player can do something
    /// with. Cards that he lacks come last.
    /// </summary>
    void ShowCards()
    {
        ShowPrices();
        _count.Text = $"{_vault.Cards.Count(card => card.IsOwned)}/{_vault.Cards.Count}";
        _evolution.Show(_vault.Standing);
        _free.Text = _vault.Gifts > 1 ? $"x{_vault.Gifts}" : "free".Localized();
        _free.Node.ActiveSelf = _vault.Gifts > 0;
        _gift.Node.GetOrAdd<Group>().Alpha = _vault.Gifts > 0 ? 1 : .5f;
        if (ChosenThing.HasRoom && _behind.Children.Count == 0)
        {
            _behind.Add(_kit.Ziggy(_pictures));
            _place.Add(_kit.Drawer());
        }
        if (ChosenThing.HasRoom && _vault.Cards.Where(card => card.IsOwned).MaxBy(card => card.Rarity) is { } best)
        {
            if (_chosen is null)
                _place.With(_chosen = ChosenThing.Make(_kit));
            _chosen.Show(_chosen.Card is { IsOwned: true } still ? still : best);
        }
        _behind.ActiveSelf = _place.ActiveSelf = ChosenThing.HasRoom;
        _hadRoom = ChosenThing.HasRoom;
        var blueprints =
            from card in _vault.Cards
            where _vault.GetBlueprints(card) > 0
            orderby _vault.CanForge(card) descending, _vault.GetPossibleForgings(card) descending, _vault.GetBlueprints(card) descending
            select (card.Rarity, Node: Tapped(_kit.VaultBlueprint(card, _vault, _pictures), () => ShowBlueprint(card)));
        var owned =
            from card in _vault.Cards
            where card.IsOwned
            orderby HasCopies(card) descending, _vault.CanUpgrade(card) descending, card.Level descending
            select (card.Rarity, Node: Hang(card));
        var missing = _vault.Cards.Where(card => !card.IsOwned && _vault.GetBlueprints(card) == 0).OrderByDescending(card => card.Rarity);
        Node[] mine = [.. blueprints.Concat(owned).OrderByDescending(thing => thing.Rarity).Select(thing => thing.Node)];
        Node[] hung = [.. mine, .. missing.Select(card => Tapped(_kit.VaultGap(card, _pictures), () => ShowCard(card)))];
        // The sponsors hang below the last row with cards of the player. On a wall without any, they are left out.
        _sponsors.Node.ActiveSelf = mine.Length > 0;
        var above = mine.Length > 0 ? Math.Min(hung.Length, (mine.Length + Columns - 1) / Columns * Columns) : hung.Length;
        _grid.Holding(hung[..above]);
        _gaps.Holding(hung[above..]);

        Node Hang(VaultBuff card)
        {
            var hung = Tapped(_kit.VaultCard(card, _vault, _pictures), () => ShowCard(card));
            if (!ChosenThing.HasRoom || card != _chosen?.Card)
                return hung;
            var rim = _kit.Surface(Surfaces.Rim).Fill(new(-4));
            hung.Add(rim);
            // The "!" stays before it.
            if (card.IsNew)
                rim.Node.SiblingIndex--;
            return hung;
        }

        static Node Tapped(Button hung, Action tapped)
        {
            hung.Clicked += tapped;
            return hung;
        }

        bool HasCopies(VaultBuff card) => _vault.GetCost(card) is { } cost && card.Copies >= cost.Copies;
    }

    /// <summary>A window of another shape may have more or less room for the chosen thing.</summary>
    void Fit()
    {
        if (_hadRoom != ChosenThing.HasRoom)
            ShowCards();
    }

    /// <summary>It is dark for a moment. Then the lamp clicks on, cards swing on their pegs, and the box can't sit still.</summary>
    void LightUp()
    {
        const float dark = .18f;
        _bench.Show([.. InTheBox.Select(rarity => rarity.Look)]);
        _list.Offset = Vector2.Zero;
        var motion = new Sequence(this).Unscaled().Link(Node, completes: true)
            .Insert(dark, _darkness.FadeTo(0, .35f).FromAtStart(.85f))
            .Insert(dark, _lamp.FadeTo(.75f, .12f).FromAtStart(0).Ease(Ease.OutBounce))
            .Insert(.5, _bench.Hop());
        foreach (var (place, card) in Hung.Take(16).Index())
            motion.Insert(dark + place / 4 * .07, card.TurnTo(default, .7f).FromAtStart(new(0, 0, place % 2 == 0 ? 7 : -7)).Ease(Ease.OutElastic));
    }
}
