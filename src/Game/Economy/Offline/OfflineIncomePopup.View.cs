using Engine;

namespace Game;

partial class OfflineIncomePopup
{
    Amount _money;
    Bar _bar;
    Label _hours;
    KitButton _claim;
    UIRewardedButton _offer;

    protected override Node Build(Kit kit) => kit.PicturePopup("offline_title", HeaderLook.Gold, kit.Person(Cast.June, gesture: "Cheer"),
        kit.Text("offline_subtitle", Letters.Outlined(48, HeaderLook.Gold.Dark) with { Align = TextAlign.Left }),
        kit.Paragraph("offline_text", 1000),
        kit.Prize(_money = kit.Sum(Icon.Money)),
        kit.Row(20, kit.Icon(Icon.Clock, 88), _bar = kit.Bar(Tones.Sky).Grow(), _hours = kit.Text("", Letters.Value(46))),
        _offer = kit.AdButton().Sized(917, 190),
        _claim = kit.Button(Look.Green, "claim").Sized(700, 150));
}
