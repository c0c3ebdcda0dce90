namespace Offers;

partial class ShopScreen
{
    const float HeadHeight = 180, AwningHeight = 92;

    readonly Kit _kit = new();
    Page _page;
    StoreCounter? _counter;
    ScrollView _list;
    DealWindow _deals;
    ParticleSystem _confetti;
    Node _bourbon, _hammers, _parts;

    protected override Node Build(Kit kit)
    {
        _deals = new(kit, [.. _sections.Where(section => section.Place == ShopPlace.Offers)]);
        _list = kit.List(24, kit.Space(AwningHeight), _deals.Node);
        _page = kit.Page("shop", HeaderLook.Gold, Icon.Shop, HeadHeight, Node.Ui("no title").Sized(0, 0), _list);
        (_page.Scene, _page.Arrange) = (() => (_counter = StoreCounter.Make(kit)).Node, Arrange);
        // The awning hides what is scrolled up behind it.
        var mask = _list.Node.Require<Mask>();
        mask.Reach = mask.Reach with { Top = 0 };
        var room = _page.CloseButton.Node.Parent!;
        var wall = kit.Surface(StoreWalls.Planks).Fill(new(0, HeadHeight - 11, 0, 0)).Free();
        room.Add(wall, Purse(kit).At(Corner.TopLeft, 40, -29).Free(), Awning(kit).Free());
        wall.Node.MoveToBack();
        _confetti = Ambience.Confetti(1200, playsAtOnce: false);
        return _page.With(kit.Effect(_confetti).At(Corner.Bottom));
    }

    /// <summary>In a window that lies, running offers stand in the counter's front, and otherwise at the top of the page.</summary>
    void Arrange()
    {
        _counter?.Arrange(Lying.Folds);
        if (Lying.Folds)
            _counter!.Take(_deals.Node);
        else
        {
            _list.Content.Node.Add(_deals.Node);
            _deals.Node.SiblingIndex = 1;
        }
    }

    /// <summary>The player's balances of all that the page sells or takes.</summary>
    Node Purse(Kit kit) => kit.Row(34,
        kit.Balance(RewardId.CurrencyGem, canBuy: false, 296), _bourbon = kit.Balance(RewardId.CurrencyBourbon, canBuy: false, 284),
        _hammers = kit.Balance(RewardId.CurrencyHammer, canBuy: false, 212),
        _parts = kit.Balance(RewardId.CurrencyAutoparkParts, canBuy: false, 230), kit.Balance(RewardId.CurrencyAdTicket, canBuy: false, 212))
        .Sized(1110, 92).Aligned(Corner.Left);

    /// <summary>Hangs in place while the page is scrolled, as wide as the screen.</summary>
    static Node Awning(Kit kit)
    {
        const float flaps = 293;
        var awning = kit.Row(0, [.. Enumerable.Range(0, 17).Select(_ => kit.Surface(Surfaces.Awning()).Sized(flaps, AwningHeight).Node)]);
        var shade = kit.Surface(Surfaces.Fade(0x8A4A14)).Sized(17 * flaps, 76).At(Corner.Top, 0, -68);
        shade.Alpha = .34f;
        return Node.Ui("awning").Sized(17 * flaps, AwningHeight).At(Corner.Top, 0, -HeadHeight + 9).With(shade, awning.Fill());
    }
}
