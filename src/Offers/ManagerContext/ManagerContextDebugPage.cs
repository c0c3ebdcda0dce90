namespace Offers;

sealed class ManagerContextDebugPage(ManagerContextOfferService offer, MUI ui) : IDebugPage
{
    public string Name => "A manager's next step";

    [DebugAction("Begin anew", "Whatever ran or rested. All businesses of the level must be built")]
    public string Restart() => offer.Restart();

    [DebugAction("Why is it hidden?")]
    public string Explain() => offer.Explain();

    [DebugAction("End", "As if it had been bought")]
    public void End() => offer.Complete();

    [DebugAction("Open", "The station that it is about")]
    public void Open()
    {
        if (offer.Station.CurrentValue is { } station)
            ui.ShowModeledWindowByFade<ManagersAssignScreen, StationId>(station);
    }
}
