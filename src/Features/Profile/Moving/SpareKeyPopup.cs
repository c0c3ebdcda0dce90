namespace Features;

/// <summary>Gives the player a code to write down, for the day on which he has no machine left that knows him.</summary>
public sealed class SpareKeyPopup : Window
{
    OtherMachines _machines;
    CarefulGift _gift;
    TipController _tips;
    MUI _ui;

    public override string WindowType => "SpareKeyPopup";
    public override bool Temporary => true;

    void Construct(OtherMachines machines, CarefulGift gift, TipController tips, MUI ui) => (_machines, _gift, _tips, _ui) = (machines, gift, tips, ui);

    protected override Node Build(Kit kit)
    {
        var (code, make) = (kit.Value("•••••-•••••-•••••-•••••", Letters.Value(64)), kit.Button(Look.Green, "spare_key_make"));
        make.Clicked += () => Make().Detach();
        return kit.PicturePopup("spare_key_title", HeaderLook.Teal, kit.Person(Cast.Mabel, "Explain"),
            kit.Text("spare_key_line", Letters.Outlined(44, HeaderLook.Teal.Dark) with { Align = TextAlign.Left, Wrap = true }).Sized(520, 120),
            kit.Paragraph("spare_key_text", 1000), kit.Card(150, code.Grow()), make.Sized(700, 165));

        async Task Make()
        {
            make.Interactable = false;
            if (await _ui.Ask(_machines.MakeSpareKeyAsync(), key => key is null, OpenToken) is { } key && !OpenToken.IsCancellationRequested)
            {
                code.Text = Runtime.Current.Host.Clipboard = key;
                _machines.HandOverSpareKeyAsync(key).Detach();
                _tips.ShowTip("moving_copied", code.Rect);
                await _gift.Give();
            }
            if (this.Exists())
                make.Interactable = true;
        }
    }
}
