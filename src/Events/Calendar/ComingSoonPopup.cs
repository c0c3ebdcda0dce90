namespace Events;

/// <summary>Announces something that is about to begin, and closes itself when it does. Each event has its own.</summary>
public abstract class ComingSoonPopup : Window
{
    static readonly QueuedEventType Turn = new(Urgency.Offer);

    Pill? _timer;
    string _left = "";
    Func<double?> _secondsLeft = static () => null;

    public override QueuedEventType? Queue => Turn;
    public override bool Temporary => true;

    /// <param name="secondsLeft">The time until the beginning; null once nothing is about to begin.</param>
    public void Initialize(Func<double?> secondsLeft) => _secondsLeft = secondsLeft;

    /// <summary>Opens the popup for a game, and lets the player in when the game begins.</summary>
    public void Open(IMiniGame game)
    {
        Initialize(() => game.Event.State.CurrentValue == CalendarEventState.StartingSoon ? game.Event.SecondsLeft.CurrentValue : null);
        Closing += _ =>
        {
            if (game.Event.State.CurrentValue == CalendarEventState.Active)
                game.EnterAsync().Detach();
        };
        OpenByFade();
    }

    /// <summary>The common look of these announcements, around the event's own picture and words.</summary>
    protected Popup Announcement(Kit kit, string title, HeaderLook look, Node art, string text) =>
        kit.PicturePopup(title, look, art, _timer = kit.Timer(size: 48), kit.Paragraph(text), kit.Hint("coming_soon"));

    /// <param name="text">The time left, as players read it.</param>
    protected virtual void ShowLeft(string text, double seconds) => _timer?.Text = text;

    /// <summary>The event log doesn't count announcements.</summary>
    protected override void SendOpenedEvent() { }

    protected override void OnOpened()
    {
        base.OnOpened();
        Refresh();
    }

    protected override void OnUpdate() => Refresh();

    void Refresh()
    {
        var left = _secondsLeft();
        var text = Math.Ceiling(left ?? 0).FormatTimeEV4Max2();
        if (_left != text)
            ShowLeft(_left = text, left ?? 0);
        if (left is null)
            CloseByFade();
    }
}
