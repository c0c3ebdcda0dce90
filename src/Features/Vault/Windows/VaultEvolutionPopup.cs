namespace Features;

/// <param name="From">The level from which the vault has just evolved. None: the player has opened the window himself.</param>
sealed record VaultEvolutionNews(int? From = null);

/// <summary>How likely each rarity is, from one evolution of the vault to the next. Also announces a new evolution, and then closes by itself.</summary>
sealed class VaultEvolutionPopup : ModeledWindow<VaultEvolutionNews>
{
    /// <summary>That of ten levels. More of them are scrolled.</summary>
    const float MostHeight = 1410;

    VaultBuffsService _vault;
    GameBalanceService _balance;
    MAnalytics _analytics;
    MAudio _audio;
    Popup _popup;
    Label _text;
    ScrollView _list;
    ColumnLayout _rows;

    public override string WindowType => Model?.From is null ? "VaultEvolutionPopup" : "VaultLevelUpPopup";

    void Construct(VaultBuffsService vault, GameBalanceService balance, MAnalytics analytics, MAudio audio) =>
        (_vault, _balance, _analytics, _audio) = (vault, balance, analytics, audio);

    protected override Node Build(Kit kit) => _popup = kit.Popup("", HeaderLook.Purple, _text = kit.Paragraph("", 1000), _list = kit.List(_rows = kit.Column(12))).ClosedByBackdrop();

    protected override void OnOpened()
    {
        base.OnOpened();
        var (kit, last) = (new Kit(), _balance.BalanceConfig.LastVaultLevel);
        // Whoever got further before a server shortened the list has the chances of its last level.
        var now = Math.Min(_vault.Standing.Level, last);
        _popup.Title.SetText(Model.From is null ? "vault_chances" : "vault_evolved_title");
        _text.SetText(Model.From is null ? "vault_chances_text" : "vault_evolved_text");
        _rows.Holding([.. Enumerable.Range(0, last + 1).Where(level => Model.From is not { } from || level >= from && level <= now).Select(level => Row(kit, level, level == now))]);
        var own = _rows.Node.Children[now - (Model.From ?? 0)];
        Runtime.Current.Ui.LayOut(_list.Content);
        _list.Node.GetOrAdd<LayoutItem>().Height = Math.Min(_list.Content.Height, MostHeight);
        Runtime.Current.Ui.LayOut(Rect);
        _list.Center(own.Rect);
        if (Model.From is null)
        {
            _analytics.Send("summon_info_open");
            return;
        }
        _audio.Play(Effects.LevelUp);
        own.ScaleTo(1, .5f).From(new(.6f)).Ease(Ease.OutBackBy(3)).Delay(.3).Unscaled();
        Tween.After(1.9 + .7 * (now - Model.From.Value), CloseByFade).Unscaled().Link(Node);
    }

    Node Row(Kit kit, int level, bool isNow)
    {
        var chances = _balance.BalanceConfig.GetVaultCardProbabilities(level);
        var row = kit.Card(128, kit.Icon(VaultSurfaces.Gear(isNow), 96).With(kit.Value($"{level + 1}", Letters.Outlined(42, isNow ? 0x7A3A04u : 0x33406Au)).Fill()));
        for (var rarity = VaultBuffRarity.Common; rarity < VaultBuffRarity.Unique; rarity++)
        {
            var chance = chances.GetValueOrDefault(rarity);
            var cell = kit.Icon(VaultSurfaces.CardBack(rarity.Look), 60).Sized(64, 90).Explaining($"vault_rarity_{rarity}")
                .With(kit.Value(chance > 0 ? $"{chance:0.#}%" : "", Letters.Outlined(36, rarity.Look.Dark)).Sized(130, 46).At(Corner.Bottom, Corner.Center, 0, 6));
            cell.Node.Add<Group>().Alpha = chance > 0 ? 1 : .25f;
            row.With(kit.Space(), cell);
        }
        return row.With(kit.Space());
    }
}
