namespace Game;

partial class AlertPopup
{
    protected override Node Build(Kit kit) => _popup = kit.Popup("alert", HeaderLook.Blue,
        kit.Showcase(RarityLook.Rare, 1010, 340).With(_icon = kit.Icon(Icon.Info, 240)),
        _firstText = kit.Paragraph(""),
        _secondText = kit.Paragraph(""),
        kit.Row(Kit.WideGap, _secondButton = kit.Button(Look.Blue, ""), _okButton = kit.Button(Look.Green, "ok")));
}
