namespace Features;

partial class ProfileScreen
{
    const int BadgesInRow = 5;

    /// <summary>In the order in which players earn their first badge of each.</summary>
    static readonly BadgeKind[] Kinds = [BadgeKind.Global, BadgeKind.Expedition, BadgeKind.Event];

    readonly Kit _kit = new();
    readonly HashSet<Badge> _pinned = [];
    readonly Dictionary<BadgeKind, (Label Count, GridLayout Badges)> _panels = [];
    IReadOnlyList<Badge?>? _shownOff;
    Wallet _wallet;
    License _license;
    RowLayout _favorites;
    ScrollView _list;
    Label _title;

    protected override Node Build(Kit kit)
    {
        _license = License.Create(kit);
        var (upper, lower) = (kit.Surface(), kit.Surface());
        var card = Node.Ui("card").Sized(1180, 780).At(Corner.Center).With(_license);
        var inUpper = Node.Ui("in the upper half").With(
            _title = kit.Text("profile_title", Letters.Title(84, 0)).Sized(900, 110).At(Corner.Center, 0, 461), card);
        _list = kit.List(26,
        [
            Brass(kit, kit.Text("profile_favorites", Letters.Value(44, 0x5A2E0C))),
            _favorites = kit.Row(0),
            .. Kinds.SelectMany(kind => Panel(kit, kind)),
        ]).Fill(new(40, 26, 40, 36));
        var inLower = Node.Ui("in the lower half").With(_list);

        var whole = new Group();
        // A dark ground, so that nothing behind the wallet shines through its fold.
        var halves = Node.Ui("halves").Fill().With(kit.Surface(Surfaces.Plate(new(0x1A0C06, 0x1A0C06), 1)).Fill(), upper.With(inUpper), lower.With(inLower));
        halves.Add(whole);
        var close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        _wallet = new(whole, card, (upper, inUpper), (lower, inLower)) { CloseButton = close };
        var wallet = Node.Ui("wallet").Fill();
        wallet.Add(_wallet);
        return wallet.With(halves, close);
    }

    Node[] Panel(Kit kit, BadgeKind kind)
    {
        var (count, badges) = _panels[kind] = (kit.Value("", Letters.Value(44, 0x5A2E0C)), kit.Grid(BadgesInRow, 216, 238));
        return [Brass(kit, count), badges];
    }

    static Node Brass(Kit kit, Label text)
    {
        var plate = kit.Surface(LicenseArt.Brass).Sized(160, 74).With(text);
        plate.Node.Add(new RowLayout { Padding = new(66, 0, 66, 3) });
        return plate;
    }

    /// <summary>Sets the wallet's leather, and darkens the edges of its letters to match.</summary>
    void Cut(uint leather)
    {
        _wallet.Color = leather;
        _title.Style = Letters.Title(84, Inking.Shaded(leather, .4f));
    }

    TextStyle OnLeather(float size) => Letters.Outlined(size, Inking.Shaded(_wallet.Color, .4f));

    void ShowBadges(EventProfile profile)
    {
        var favorites = Badges.InFront(profile._fav);
        _favorites.Node.DestroyChildren();
        if (favorites.All(badge => badge is null))
            _favorites.With(_kit.Text(IsOwn ? "profile_no_favorites" : "profile_modest", OnLeather(44)).Sized(1100, 130));
        else
            foreach (var (i, kind) in Kinds.Index())
                _favorites.With(favorites[(int)kind] is { } badge ? Favorite(badge, profile, i == 1 ? 356 : 280) : Vacant(kind));
        foreach (var (kind, (count, badges)) in _panels)
            ShowPanel(kind, count, badges, profile);
        Runtime.Current.Ui.LayOut(Rect);
        _wallet.LowerHeight = _list.Content.Size.Y + 62;
        // Whoever shows off another badge has picked it far below.
        if (_shownOff is not null && !favorites.SequenceEqual(_shownOff))
            _list.Show(_favorites.Rect, margin: 100);
        _shownOff = favorites;
    }

    void ShowPanel(BadgeKind kind, Label count, GridLayout places, EventProfile profile)
    {
        places.Node.DestroyChildren();
        var sum = 0;
        var badges = Badges.All.Where(badge => badge.Kind == kind && (!badge.NeedsVault || !_collection.IsCars || badge.TierIn(profile._ids) > 0)).ToArray();
        foreach (var (badge, tier) in badges.Select(badge => (badge, Tier: badge.TierIn(profile._ids))).OrderByDescending(entry => entry.Tier))
        {
            sum += tier;
            var medal = Tappable(_kit.Badge(badge, tier, 190, _wallet.Color), badge).At(Corner.Center);
            var place = Node.Ui(badge.Id).With(medal);
            places.With(place);
            if (!IsOwn || !_achievements.IsNew(badge))
                continue;
            medal.With(_kit.Badge("!").At(Corner.TopRight, Corner.Center, -34, -34));
            if (_pinned.Add(badge))
                PinOn(medal, place);
        }
        count.Text = $"{$"badges_{kind}".Localized().InCapitals()}  {sum}/{badges.Sum(badge => badge.Amounts.Count)}";
    }

    /// <summary>Pins a new badge on before the player's eyes, after the one before, into the print that waited for it.</summary>
    void PinOn(Image medal, Node place)
    {
        var turn = .5 + _pinned.Count * .16;
        var whole = medal.Node.GetOrAdd<Group>();
        whole.FadeTo(1, .08f).FromAtStart(0).Delay(turn).Unscaled().Link(place);
        whole.Alpha = 0;
        medal.ScaleTo(1, .2f).FromAtStart(new System.Numerics.Vector3(1.9f)).Delay(turn).Ease(Ease.InCubic).Unscaled().Link(place).OnComplete(() =>
        {
            _audio.Play(Effects.Tap);
            place.PunchScale(-.08f, .2f, vibrato: 1).Unscaled();
        });
    }

    Node Favorite(Badge badge, EventProfile profile, float size) =>
        Place(Tappable(_kit.Badge(badge, badge.TierIn(profile._ids), size, _wallet.Color), badge), badge.Name);

    /// <summary>The place of a kind of badges of which none is shown off.</summary>
    Node Vacant(BadgeKind kind) => Place(_kit.Badge(Badges.All.First(badge => badge.Kind == kind), 0, 280, _wallet.Color), $"badges_{kind}");

    Node Place(Image medal, string name) =>
        _kit.Column(10, Node.Ui("place").Sized(400, 400).With(medal.At(Corner.Center)), _kit.Text(name, OnLeather(42)).Sized(390, 56));

    Image Tappable(Image medal, Badge badge)
    {
        medal.TakesTaps = true;
        var button = medal.Node.Add<Button>();
        button.ShrinkWhilePressed(medal, .93f);
        // What another player hasn't earned can't be looked at.
        button.Interactable = IsOwn || TierOf(badge) > 0;
        button.Clicked += () => Open(badge);
        return medal;
    }
}
