namespace Events;

/// <summary>Asks whoever goes on to the next mine whether he knows that something is left in this one.</summary>
public sealed class LeaveMinePopup : Window, IPartOf<MineScreen>
{
    bool _isSure;

    /// <returns>Whether he goes on.</returns>
    public async Task<bool> AskAsync(CancellationToken token)
    {
        _isSure = false;
        await WaitClosed(token);
        return _isSure;
    }

    protected override Node Build(Kit kit)
    {
        var (stay, go) = (kit.Button(Look.Green, "mine_stay"), kit.Button(Look.Orange, "mine_next"));
        stay.Clicked += CloseByFade;
        go.Clicked += () =>
        {
            _isSure = true;
            CloseByFade();
        };
        return kit.PicturePopup("mine_leave", HeaderLook.Gold, kit.Person(Miner.Look, "Thinking"), kit.Tag("mine_leave_tag".Localized(), TagLook.Brown),
            kit.Paragraph("mine_leave_text"), kit.Row(stay, go)).ClosedByBackdrop();
    }
}
