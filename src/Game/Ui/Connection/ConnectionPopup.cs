namespace Game;

/// <summary>
/// Tells the player that the game is waiting for its backend. The popup can't be closed until it shows that there was no answer. Features use
/// <see cref="Asking.Ask"/>, which opens it only when that is necessary.
/// </summary>
public sealed class ConnectionPopup : Window
{
    readonly Signal _closeClicked = new();
    Popup _popup;
    RadioWaves _waves;
    Image _trouble;
    Label _text;

    public override string WindowType => "ConnectionScreen";

    /// <summary>Ends when the player closes the message.</summary>
    public Task OnCloseClickedAsync(CancellationToken token) => _closeClicked.Wait(token);

    public void SetWaitingState() => Show("please_wait", null);

    /// <summary>Says that the backend can't be reached.</summary>
    public void SetErrorState() => Show("check_internet", Icon.Plug);

    /// <summary>Says that the backend was reached, but takes too long to answer.</summary>
    public void SetTimeoutState() => Show("event_time_out_desc", Icon.Hourglass);

    protected override Node Build(Kit kit) => _popup = kit.Popup("connection_title", HeaderLook.Blue,
        kit.Showcase(RarityLook.Rare, 1010, 420).With(_waves = kit.RadioWaves(), _trouble = kit.Icon(Icon.Plug, 280)),
        _text = kit.Text("", Letters.Paragraph(52)).Sized(980, 150));

    protected override void OnOpened()
    {
        base.OnOpened();
        SetWaitingState();
    }

    protected override void CloseClicked()
    {
        CloseByFade();
        _closeClicked.Fire();
    }

    /// <param name="trouble">The picture of what went wrong; null while the game is still waiting.</param>
    void Show(string text, Sprite? trouble)
    {
        _text.SetText(text);
        _waves.Node.ActiveSelf = trouble is null;
        _popup.CloseButton.Node.ActiveSelf = _trouble.Node.ActiveSelf = trouble is not null;
        if (trouble is not null)
            _trouble.Sprite = trouble;
    }
}
