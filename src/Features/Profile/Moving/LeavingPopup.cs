namespace Features;

/// <summary>Tells the player what becomes of his game before this machine leaves his account.</summary>
public sealed class LeavingPopup : Window
{
    OtherMachines _machines;
    MUI _ui;

    public override string WindowType => "DisconnectPopup";
    public override bool Temporary => true;

    void Construct(OtherMachines machines, MUI ui) => (_machines, _ui) = (machines, ui);

    protected override Node Build(Kit kit)
    {
        var (stay, leave) = (kit.Button(Look.Green, "leaving_stay"), kit.Button(Look.Blue, "leaving_go"));
        stay.Clicked += CloseClicked;
        leave.Clicked += () =>
        {
            leave.Interactable = false;
            Leave().Detach();
        };
        return kit.PicturePopup("leaving_title", HeaderLook.Teal, kit.Truck(5),
            kit.Text("leaving_line", Letters.Outlined(44, HeaderLook.Teal.Dark) with { Align = TextAlign.Left, Wrap = true }).Sized(520, 120),
            kit.Paragraph("leaving_text"), kit.Row(Kit.WideGap, leave.Sized(480, 150), stay.Sized(480, 150)));

        async Task Leave()
        {
            await _ui.Ask(_machines.LeaveAsync(), isGone => !isGone, OpenToken);
            if (this.Exists())
                leave.Interactable = true;
        }
    }
}
