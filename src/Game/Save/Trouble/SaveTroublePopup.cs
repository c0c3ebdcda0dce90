namespace Game;

/// <summary>
/// Lily, who keeps the books, says why nothing is saved and what helps; or, when there is no trouble left, that all is written down. The popup comes
/// at once, even in the middle of something, for whatever the player does meanwhile isn't saved.
/// </summary>
public sealed class SaveTroublePopup : ModeledWindow<SaveTrouble?>
{
    Popup _popup;
    Label _subTitle, _text, _file;

    public override bool Temporary => true;

    protected override Node Build(Kit kit)
    {
        var ok = kit.Button(Look.Green, "got_it").Sized(640, 180);
        ok.Clicked += CloseClicked;
        return _popup = kit.PicturePopup("", HeaderLook.Blue, kit.Person(Cast.Lily, gesture: "Explain"),
            _subTitle = kit.Text("", Letters.Outlined(48, HeaderLook.Blue.Dark) with { Align = TextAlign.Left }),
            _text = kit.Paragraph(""), _file = kit.Value("", Letters.Paragraph(35, Letters.Sand)).Across(), ok);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        var kind = Model is null ? "solved" : Model.IsDiskFull ? "full" : "locked";
        _popup.Title.SetText($"save_{kind}_title");
        _subTitle.SetText($"save_{kind}_subtitle");
        _text.SetText($"save_{kind}_text");
        _file.Text = Model?.File ?? "";
        _file.Node.ActiveSelf = Model is { IsDiskFull: false };
    }
}
