namespace Shared;

/// <summary>Asks the player whether he really wants to end an operation early.</summary>
sealed class CallBackPopup : Window
{
    TimedOperation _operation;

    public override string WindowType => "StopTimedOperationPopup";

    public void Ask(TimedOperation operation)
    {
        _operation = operation;
        OpenByFade();
    }

    protected override Node Build(Kit kit)
    {
        var (stay, back) = (kit.Button(Look.Green, "operation_go_on"), kit.Button(Look.Red, "operation_call_back"));
        stay.Clicked += CloseByFade;
        back.Clicked += () =>
        {
            _operation.Stop();
            CloseByFade();
        };
        return kit.PicturePopup("operation_stop_title", HeaderLook.Purple, kit.BehindHead(NightPorter.OnThePhone(kit)), kit.Tag("operation_at_work".Localized(), TagLook.Navy),
            kit.Paragraph("operation_stop_text", 1000), kit.Row(Kit.WideGap, stay, back)).ClosedByBackdrop();
    }
}
