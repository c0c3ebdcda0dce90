namespace Game;

partial class LevelEventCurrencyInvestorPopup
{
    const int MostTokens = 5;
    const float TokenSize = 175, DotsWidth = 880, LargestDot = 84;

    Popup _popup;
    Node _investor, _scenery, _tokens;
    Label _name, _text, _adsLeft;
    RowLayout _dots;

    protected override Node Build(Kit kit) => _popup = kit.PicturePopup("currency_investor_title", HeaderLook.Green, _investor = Node.Ui("investor"),
        _name = kit.Text("", Letters.Outlined(48) with { Align = TextAlign.Left }),
        _scenery = kit.Column(),
        _text = kit.Paragraph("", 1000),
        kit.Prize(_tokens = kit.Row(Kit.WideGap)),
        Offer = kit.AdButton().Sized(917, 190),
        _dots = kit.Row(26),
        _adsLeft = kit.Paragraph("", 1000));

    void Dress(Kit kit, CurrencyInvestorTheme theme)
    {
        _popup.Look = theme.Header;
        _investor.With(kit.Person(theme.Look, gesture: "Waving").At(Corner.Bottom));
        _scenery.ActiveSelf = theme.Scenery is not null;
        if (theme.Scenery is { } scenery)
            _scenery.With(scenery(kit));
        _name.Style = _name.Style with { Outline = new(Color.Hex(theme.Header.Dark)) };
        _name.SetText(theme.Name);
        _text.SetText(theme.Name + "_text");
        _tokens.With(
            kit.Row(-.38f * TokenSize, [.. Enumerable.Range(0, Math.Min(Model.RewardAmount, MostTokens)).Select(i => Piece(kit, i))]),
            kit.Value($"x{Model.RewardAmount}", Letters.Title(130, HeaderLook.Gold.Dark)));
        if (Model.IsLast)
            _dots.With(kit.Tag("investor_max".Localized(), TagLook.Brown));
        else
            _dots.With([.. Enumerable.Range(Model.PreviousAmount, Model.NextAmount - Model.PreviousAmount).Select(ad => Dot(kit, ad)), kit.Icon(Icon.Up, 104)]);
    }

    Node Piece(Kit kit, int place)
    {
        var token = kit.Icon(RewardLooks.Of(Model.Currency).Icon, TokenSize).Telling(new Reward(Model.Currency, RewardType.Currency, Model.RewardAmount));
        token.ScaleTo(1, .35f).From(default).Ease(Ease.OutBack).Delay(.15 + .07 * place).Unscaled();
        return token;
    }

    /// <summary>A dot for one ad of the present step: watched, the next one, or still to come.</summary>
    Node Dot(Kit kit, int ad)
    {
        var size = Math.Min(LargestDot, DotsWidth / (Model.NextAmount - Model.PreviousAmount) - _dots.Gap);
        var (tones, icon) = ad < Model.CurrentAmount ? (Tones.Green, Icon.Check) : ad == Model.CurrentAmount ? (Tones.Gold, Icon.Play) : (Tones.Sand, null);
        var dot = kit.Icon(Surfaces.Disc(tones, size, 0), size);
        if (ad == Model.CurrentAmount)
            dot.Stirring(Bounce.Invitation);
        return icon is null ? dot : dot.With(kit.Icon(icon, size * .6f).At(Corner.Center));
    }
}
