namespace Features;

/// <summary>
/// In a wide window, the thing on the card that was tapped last lies on the bench, with a tag that describes it and a button that upgrades it.
/// </summary>
sealed class ChosenThing : Component
{
    const float TagWidth = 818, TagInside = 772;

    readonly Kit _kit;
    readonly Node _thing, _ribbon;
    readonly Label _name, _story;
    readonly ColumnLayout _gains;
    readonly RowLayout _needs;
    readonly KitButton _button;
    readonly Amount _price;
    VaultBuffsService _vault;
    CardUpgrade _upgrade;
    GameStats _stats;
    Portraits _pictures;
    MAudio _audio;

    ChosenThing(Kit kit, Node node)
    {
        _kit = kit;
        _price = kit.Amount(Icon.Hammer);
        var facts = kit.Column(14,
            _name = kit.Value("", Letters.Value(76)).Sized(TagInside, 88), _story = kit.Text("", Letters.Paragraph(38, Letters.Sand)).Across(),
            _gains = kit.Column(12), _needs = kit.Row(14));
        facts.Padding = new(23, 46, 23, 23);
        var tag = kit.Surface(Surfaces.Card(Tones.Paper, Surfaces.CardLine, 40, shadow: true)).Sized(TagWidth, 0).At(Corner.TopRight, -52, -198);
        tag.Node.Add(new ColumnLayout());
        tag.Node.Add(new SizeFitter { Width = false });
        node.With(
            _thing = Node.Ui("thing").Sized(480, 480).At(Corner.BottomRight, Corner.Bottom, -900, 400),
            tag.With(facts, _ribbon = Node.Ui("ribbon").Sized(420, 78).At(Corner.Top, Corner.Center, 0, 8).Free()),
            _button = kit.Button(Look.Green, "upgrade", _price).Sized(447, 191).At(Corner.BottomRight, Corner.BottomLeft, -1067, 26));
        node.Add(this);
    }

    public static ChosenThing Make(Kit kit) => new(kit, Node.Ui("chosen").Fill().Lies(node => node.Fill(new(0, 0, Kit.PageWidth + Lying.Spare, 0))));

    /// <summary>Whether it fits on the bench beside the cards, as it does from 3:2 on.</summary>
    public static bool HasRoom => Lying.Width >= Kit.PageWidth + 1140;

    public VaultBuff? Card { get; private set; }

    void Construct(VaultBuffsService vault, CardUpgrade upgrade, GameStats stats, Portraits pictures, MAudio audio) =>
        (_vault, _upgrade, _stats, _pictures, _audio) = (vault, upgrade, stats, pictures, audio);

    protected override void OnCreate() => _button.Clicked += () =>
    {
        if (!_upgrade.Try(Card!, _button.Rect))
            return;
        _audio.Play(Effects.LevelUp, volume: .7f);
        _thing.PunchScale(.22f, .5f, 5).Unscaled();
    };

    public void Show(VaultBuff card)
    {
        var cost = card.IsOwned ? _vault.GetCost(card) : null;
        if (card != Card)
            _thing.Holding(_kit.Icon(_pictures.Of(Keepsakes.Grounded(card)), 480).Fill());
        Card = card;
        // A tag with several lines reaches down to the bench.
        _thing.At(Corner.BottomRight, Corner.Bottom, -Math.Min(card.Gains.Count() > 1 ? 1120 : 900, Lying.Width - Kit.PageWidth - 240), 366);
        _name.Text = card.Title.InCapitals();
        _story.SetText(card.Story);
        _ribbon.Holding(_kit.Ribbon(card.Rarity.Title.InCapitals(), card.Look.Tones, card.Look.Dark, 420, 78).At(Corner.Center));
        _gains.Holding([.. card.Gains.Select(gain => _kit.VaultGain(gain, showsNext: cost is not null, isNarrow: true).Node)]);
        _needs.Node.ActiveSelf = _button.Node.ActiveSelf = cost is not null;
        if (cost is null)
            return;
        _needs.Holding(_kit.VaultNeeds(card, cost, _stats));
        (_price.Icon, _price.Text) = (cost.Icon, $"{cost.Price}");
        _button.Look = _vault.CanUpgrade(card) ? Look.Green : Look.Orange;
    }
}
