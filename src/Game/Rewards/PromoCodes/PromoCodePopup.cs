namespace Game;

/// <summary>Shows a code that the player has just found, and leads to where it is worth something.</summary>
public sealed class PromoCodePopup : ModeledWindow<PromoData>
{
    MUI _ui;
    Label _code;

    public override bool Temporary => true;

    void Construct(MUI ui) => _ui = ui;

    protected override Node Build(Kit kit)
    {
        var redeem = kit.Button(Look.Green, "promo_redeem").Sized(700, 165);
        redeem.Clicked += () =>
        {
            CloseByFade();
            _ui.ShowWindowByFade<RedeemCodePopup>();
        };
        return kit.PicturePopup("promo_found", HeaderLook.Purple, kit.Person(Cast.June, "Inspect"),
            kit.Text("promo_found_line", Letters.Outlined(44, HeaderLook.Purple.Dark) with { Align = TextAlign.Left }),
            kit.Card(169, _code = kit.Value("", Letters.Value(76)).Grow()),
            redeem);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _code.Text = Model.Promo;
    }
}
