namespace Features;

partial class VaultCardPopup
{
    const float HeadHeight = 560;

    readonly Kit _kit = new();
    Popup _popup;
    Node _figure, _ribbon;
    Pill _level;
    Label _story, _remark;
    ColumnLayout _gains;
    RowLayout _needs;
    KitButton _upgrade;
    Amount _price;
    ParticleSystem _burst;

    protected override Node Build(Kit kit)
    {
        var head = Node.Ui("head").Fill().With(
            kit.Effect(Ambience.Twinkles(new(900, 440))).At(Corner.Center),
            kit.Effect(_burst = Glints.Burst()).At(Corner.Center),
            _figure = Node.Ui("figure").Fill(),
            _level = kit.Tag("", TagLook.Navy).At(Corner.TopLeft, 28, -28),
            _ribbon = Node.Ui("ribbon").At(Corner.Bottom, Corner.Center, 0, 4));
        var name = kit.Value("", Letters.Value(88)).Sized(1000, 110);
        _price = kit.Amount(Icon.Hammer);
        return _popup = kit.StagePopup(name, HeadHeight, head,
            kit.Column(0, kit.Space(24), name, _story = kit.Text("", Letters.Paragraph(42, Letters.Sand)).Across()),
            _gains = kit.Column(14), _needs = kit.Row(),
            _remark = kit.Paragraph("", 1000),
            _upgrade = kit.Button(Look.Green, "upgrade", _price).Sized(700, 205)).ClosedByBackdrop();
    }

    void Introduce()
    {
        _popup.Look = HeaderLook.Of(Model.Look);
        _popup.Title.Text = Model.Title.InCapitals();
        _story.SetText(Model.Story);
        _figure.Holding(_kit.Icon(_pictures.Of(Model), 580).At(Corner.Center, 0, 30));
        _ribbon.Holding(_kit.Ribbon(Model.Rarity.Title.InCapitals(), Model.Look));
        ShowState();
    }

    void ShowState()
    {
        var cost = Model.IsOwned ? _vault.GetCost(Model) : null;
        _level.Text = Model.IsOwned ? "station_level".Localized(Model.Level + 1) : "vault_not_found".Localized();
        _gains.Holding([.. Model.Gains.Select(gain => _kit.VaultGain(gain, showsNext: cost is not null).Node)]);
        _needs.Node.ActiveSelf = _upgrade.Node.ActiveSelf = cost is not null;
        _remark.Node.ActiveSelf = cost is null;
        _remark.SetText(!Model.IsOwned ? Model.IsForgeable ? "vault_forge_it" : Model.IsUnique ? "vault_won_in_events" : "vault_find_it" : "vault_max_level");
        if (cost is null)
            return;
        _needs.Holding(_kit.VaultNeeds(Model, cost, _stats));
        (_price.Icon, _price.Text) = (cost.Icon, $"{cost.Price}");
        _upgrade.Look = _vault.CanUpgrade(Model) ? Look.Green : Look.Orange;
    }

    void Celebrate()
    {
        _audio.Play(Effects.LevelUp, volume: .7f);
        _burst.Emit(40);
        _figure.Children[0].PunchScale(.22f, .5f, 5).Unscaled();
        _level.PunchScale(.3f, .4f, 4).Unscaled();
    }
}

static partial class VaultParts
{
    /// <summary>What a card does now, and after its next level.</summary>
    public static StatRow VaultGain(this Kit kit, (VaultStat Stat, float Now, float Next) gain, bool showsNext, bool isNarrow = false) =>
        kit.StatRow(gain.Stat.Icon, gain.Stat.Title, gain.Stat.Format(gain.Now), showsNext && gain.Next > gain.Now ? gain.Stat.Format(gain.Next) : null, isNarrow);

    /// <summary>What the next level takes, and how much of it the player has.</summary>
    public static Node[] VaultNeeds(this Kit kit, VaultBuff card, VaultUpgradeCost cost, GameStats stats)
    {
        return [Need(Icon.Cards, "vault_copies", card.Copies, cost.Copies),
            Need(cost.Icon, cost.Currency == RewardId.CurrencyHammer ? "vault_hammers" : "vault_cells", stats.Get(cost.Currency).CurrentAmount, cost.Price)];

        Node Need(Sprite icon, string caption, int held, int needed) => kit.Card(156, kit.Icon(icon, 114),
            kit.Column(0, kit.Hint(caption),
                kit.Value(Letters.Verdict($"{held:N0}", held >= needed) + $"<size=80%> / {needed:N0}</size>", Letters.Value(55, Letters.LightBrown)))
                .Aligned(Corner.Left).Grow()).Grow();
    }
}
