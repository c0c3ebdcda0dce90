using R3;

namespace Features;

/// <summary>Somebody has come down to the cellar. Below him hang three orders to choose from.</summary>
sealed class OffersPage(OrdersProgress orders, OrdersStorage storage, FuelOrdersBalanceProvider balance, Portraits portraits, WayToEvents events, TipController tips, MUI ui)
    : ICellarPage
{
    const float Edge = 1492, Rail = 1386, LyingEdge = 560, LyingRail = 1430, SlideDistance = 1400;

    static readonly RewardedPlacement OthersForCommercial = new("fuel_order_reroll", AdViewType.FuelOrderReroll);

    readonly Kit _kit = new();
    readonly Dictionary<OrderRequester, (Node Person, Node Luggage)> _callers = [];
    readonly List<OrderSlip> _slips = [];
    IReadOnlyList<AvailableOrderState> _shown = [];
    IReadOnlyList<string> _promised = [];
    ReagentShelf _shelf;
    Node _people, _words, _slipsRow;
    NamePlate _name;
    Label _line;
    UIRewardedButton _others;
    int _chosen;

    public Node Ground { get; } = Node.Ui("callers").Fill();
    public Node Front { get; } = Node.Ui("orders").Fill();
    public KitButton AcceptButton { get; private set; }
    public KitButton LargerShelfButton => _shelf.UpgradeButton;
    public IReadOnlyList<OrderSlip> Slips => _slips;
    public Node SlipsRow => _slipsRow;

    /// <summary>Pictures take their time. Those that the player sees first are ready before he comes down.</summary>
    public void Prepare()
    {
        foreach (var offer in orders.Offers)
            _ = (portraits.Of(balance.GetRecipe(offer.RecipeId)!.GetFuel().Can), portraits.Of(Caller.Of(offer.Requester).Look), portraits.Of(Caller.Of(offer.Requester).Luggage));
        foreach (var item in Reagents.All)
            portraits.Of(item.GetModel());
    }

    public void Build(Kit kit)
    {
        _shelf = new(kit, storage, portraits, tips, ui);
        _people = Node.Ui("people").Fill();
        Ground.Add(
            kit.Cellar(CellarRoom.Counter, Edge, LyingEdge, pitch: 3),
            // Where there is little room, the caller stands in its middle, and what he brought is cut off.
            Node.Ui("counter").Sized(Kit.PageWidth, 760).At(Corner.Bottom, 0, Edge)
                .Lies(counter => counter.At(Corner.BottomLeft, Corner.Bottom, CellarKit.PlaceMiddle + (Lying.Folds ? 0 : 350), LyingEdge)).With(
                    kit.Surface(Surfaces.Halo(0xFFD98A)).Sized(1300, 1100).At(Corner.Bottom, Corner.Center, -100, 650).Faint(.34f),
                    kit.Surface(Surfaces.Halo(0x8CFF6A)).Sized(1100, 820).At(Corner.Bottom, Corner.Center, 60, 200).Faint(.5f), _people),
            kit.Boards());

        _line = kit.Value("", Letters.Paragraph(54) with { Align = TextAlign.Left }).Fill(new(44, 50, 30, 24));
        _name = kit.NamePlate(.8f);
        var saying = kit.Surface(OrderPapers.Saying).Sized(680, 268).At(Corner.Bottom, 300, Edge + 408)
            .Lies(saying =>
            {
                var (aside, above, size) = Lying.Folds ? (300, 500, 1) : (0, 770, .85f);
                saying.At(Corner.BottomLeft, Corner.Bottom, CellarKit.PlaceMiddle + aside, LyingEdge + above).Transform.LocalScale = new(size);
            }).With(_line, _name.At(Corner.TopLeft, Corner.Left, 34));
        _others = kit.CellarAdButton().Sized(330, 130).At(Corner.Bottom, 470, Edge + 44).Lies(others => others.At(Corner.BottomLeft, Corner.Bottom, CellarKit.PlaceMiddle, 200));
        _slipsRow = Node.Ui("slips").Sized(Kit.PageWidth, OrderPapers.SlipHeight).At(Corner.Bottom, Corner.Top, 0, Rail).Lies(slips => slips.At(Corner.BottomRight, Corner.TopRight, 0, LyingRail));
        AcceptButton = kit.Button(Look.Green, "orders_accept").Sized(404, 200).At(Corner.Bottom, 0, 48).Lies(BottomBar.StandAside);
        var rail = kit.Surface(Surfaces.Block(new(0xE6ECF8, 0x8A96B4), 10)).Wide(Corner.BottomLeft, 22);
        rail.Rect.AnchoredPosition = new(0, Rail + 10);
        rail.Lies(rail => rail.Sized(Kit.PageWidth, 22).At(Corner.BottomRight, 0, LyingRail + 10));
        _words = Node.Ui("words").Fill().With(saying, _others);
        Front.Add(rail, _words, _shelf.Build().At(Corner.Bottom, 0, 296).Lies(shelf => shelf.At(Corner.BottomRight, Corner.Bottom, -Kit.PageWidth / 2, 220)), _slipsRow, AcceptButton);

        AcceptButton.Clicked += () =>
        {
            // The button that begins the order appears in the same place, and taps that are still coming aren't meant for it.
            Runtime.Current.Pointers.LetRest();
            if (!_shown[_chosen].IsShowcase)
                orders.SelectOrder(_chosen);
            else
            {
                orders.TellShowcaseClicked(_shown[_chosen]);
                events.Follow(AcceptButton.Rect);
            }
        };
        _others.Earned += () => orders.RerollAvailableOffers();
    }

    /// <summary>The caller waits on the stairs until the returned object is disposed: the counter belongs to others, who talk.</summary>
    public IDisposable ClearCounter()
    {
        Show(false);
        return Disposable.Create(() => Show(true));

        void Show(bool isHere) => _people.ActiveSelf = _words.ActiveSelf = isHere;
    }

    public void Tick() => events.RefreshShowcase();

    public void Refresh()
    {
        // An event that begins or ends changes only one slip, and the player keeps his choice.
        var areNew = !_shown.Any(orders.Offers.Contains);
        var replaceOthers = areNew && _shown.Count > 0;
        // Orders can pay more than before: their recipes have become better, or the income has grown.
        if (!_shown.SequenceEqual(orders.Offers) || !_promised.SequenceEqual(FindPay()))
            HangSlips();
        _others.Node.ActiveSelf = orders.CanReroll;
        Choose(areNew ? 0 : Math.Min(_chosen, _shown.Count - 1));
        if (replaceOthers)
            SlideIn();
    }

    /// <summary>The cellar opens anew at the first slip, not at the one that the player saw last.</summary>
    public void Forget() => _chosen = 0;

    IEnumerable<string> FindPay() => orders.Offers.SelectMany(offer => orders.GetRewards(offer)).Select(reward => reward.GetPayText());

    void HangSlips()
    {
        (_shown, _promised) = ([.. orders.Offers], [.. FindPay()]);
        _slipsRow.DestroyChildren();
        _slips.Clear();
        var middle = (_shown.Count - 1) / 2f;
        var pay = SortPay([.. _shown.Select(offer => orders.GetRewards(offer).AsCards())]);
        foreach (var (place, offer) in _shown.Index())
        {
            var recipe = balance.GetRecipe(offer.RecipeId)!;
            // There is room for three beside each other. More of them overlap.
            var slip = OrderSlip.Make(
                _kit, recipe, portraits.Of(Caller.Of(offer.Requester).Look), portraits.Of(recipe.GetFuel().Can), pay[place], place - middle, offer.IsShowcase)
                .At(Corner.Top, (place - middle) * 437 / Math.Max(1, middle));
            slip.Clicked += () => Choose(place);
            _slips.Add(slip);
        }
        _slipsRow.With([.. _slips.Select(slip => slip.Node)]);
        _others.Initialize(OthersForCommercial, "orders_others");
    }

    /// <summary>What most orders pay stands first on all slips, so that they can be compared.</summary>
    static IReadOnlyList<Reward>[] SortPay(IReadOnlyList<Reward>[] pay)
    {
        var kinds = pay.SelectMany(rewards => rewards.Index().DistinctBy(reward => KindOf(reward.Item))).GroupBy(reward => KindOf(reward.Item))
            .OrderByDescending(kind => kind.Count()).ThenBy(kind => kind.Min(reward => reward.Index)).Select(kind => kind.Key).ToList();
        return [.. pay.Select(rewards => rewards.OrderBy(reward => kinds.IndexOf(KindOf(reward))).ToArray())];

        static (RewardType, RewardId) KindOf(Reward reward) => (reward.Type, reward.Type is RewardType.Currency or RewardType.Order ? reward.ID : RewardId.None);
    }

    /// <summary>New orders come along the rail, one after the other.</summary>
    void SlideIn()
    {
        foreach (var (place, slip) in _slips.Index())
            slip.SlideXTo(slip.Rect.AnchoredPosition.X, .3f).FromAtStart(slip.Rect.AnchoredPosition.X - SlideDistance).Ease(Ease.OutCubic).Delay(.06 * place).Unscaled();
    }

    void Choose(int place)
    {
        if (place >= _shown.Count)
            return;
        _chosen = place;
        foreach (var (index, slip) in _slips.Index().OrderByDescending(slip => Math.Abs(slip.Index - place)))
        {
            slip.Node.MoveToFront();
            slip.IsChosen = index == place;
        }
        var (requester, name, isShowcase) = (_shown[place].Requester, _shown[place].RequesterName, _shown[place].IsShowcase);
        Call(requester);
        _name.Show($"order_caller_{name}", Look.Orange);
        _line.SetText(isShowcase ? "orders_showcase" : $"order_requester_{requester}_line");
        (AcceptButton.Text, AcceptButton.Look) = isShowcase ? ("detours", Look.Orange) : ("orders_accept", Look.Green);
        // The very first order takes nothing from the shelf.
        _shelf.Show(orders.IsNew ? null : balance.GetRecipe(_shown[place].RecipeId));
    }

    /// <summary>Shows who has come. Callers and their luggage are kept for the next time.</summary>
    void Call(OrderRequester requester)
    {
        if (!_callers.ContainsKey(requester))
        {
            var caller = Caller.Of(requester);
            Node person = _kit.CallerView(caller).At(Corner.Bottom, -350), luggage = _kit.Icon(portraits.Of(caller.Luggage), 290).At(Corner.Bottom, 60);
            _people.Add(person, luggage);
            _callers[requester] = (person, luggage);
        }
        foreach (var (who, (person, luggage)) in _callers)
            person.ActiveSelf = luggage.ActiveSelf = who == requester;
    }
}
