using Engine;

namespace Game;

partial class InvestorPopup
{
    Popup _popup;
    Amount _money;
    Pill _factor;
    Label _text, _advice;
    RowLayout _gifts;

    protected override Node Build(Kit kit) => _popup = kit.PicturePopup("investor_title", HeaderLook.Green, kit.Person(Sterling.Look, gesture: "Waving"),
        kit.Text("investor_name", Letters.Outlined(48, HeaderLook.Green.Dark) with { Align = TextAlign.Left }),
        _text = kit.Paragraph("", 1000),
        kit.Prize(_money = kit.Sum(Icon.Money)).With(_factor = kit.Tag("", TagLook.Green, 60, 96).At(Corner.TopRight, Corner.Center, -110, -6).Free()),
        _gifts = kit.Row(),
        Offer = kit.AdButton().Sized(917, 190),
        _advice = kit.Paragraph("", 1000));
}
