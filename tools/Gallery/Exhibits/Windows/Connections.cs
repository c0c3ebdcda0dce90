namespace Gallery;

/// <summary>What the player sees of the backend when it takes its time.</summary>
sealed class Connections : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<ConnectionPopup>();
        yield return WindowExhibit.Of<ConnectionPopup>((popup, _) => Open(popup, popup.SetErrorState), "connection-error");
        yield return WindowExhibit.Of<ConnectionPopup>((popup, _) => Open(popup, popup.SetTimeoutState), "connection-timeout");
    }

    static void Open(ConnectionPopup popup, Action show)
    {
        popup.OpenByFade();
        show();
    }
}
