namespace Events;

/// <summary>Invites the player into an event that is on, and says for how long it still is.</summary>
public abstract class ActiveAnnouncePopup : AnnouncePopup
{
    Pill _timer;
    Func<double?> _secondsLeft = static () => null;
    Action<ActiveAnnouncePopup>? _onEnterClicked;

    /// <param name="secondsLeft">None as soon as the event is over.</param>
    public void Init(Func<double?> secondsLeft, Action<ActiveAnnouncePopup> onEnterClicked) => (_secondsLeft, _onEnterClicked) = (secondsLeft, onEnterClicked);

    /// <summary>Makes room for the event's own screen. The next announcement waits until the popup is really closed.</summary>
    public void CloseVisually()
    {
        _onEnterClicked = null;
        Node.GetOrAdd<Group>().BlocksTaps = false;
        FadeOut();
    }

    /// <summary>What all invitations look like, around the event's own picture and words.</summary>
    protected Popup Invitation(Kit kit, string title, HeaderLook look, Node art, string text)
    {
        var enter = kit.Button(Look.Orange, "announce_enter").Sized(917, 190).Inviting();
        enter.Clicked += () => _onEnterClicked?.Invoke(this);
        return kit.PicturePopup(title, look, art, _timer = kit.Timer(), kit.Paragraph(text), enter).ClosedByBackdrop();
    }

    protected override void OnUpdate() => _timer.Text = "Ends in: {0}".Localized(Math.Ceiling(_secondsLeft() ?? 0).FormatTimeEV4Max3());

    protected override void OnClosing()
    {
        _onEnterClicked = null;
        base.OnClosing();
    }
}
