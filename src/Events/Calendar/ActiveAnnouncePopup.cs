namespace Events;

/// <summary>Invites the player into an event that is on, says for how long it still is, and is gone when it is over.</summary>
public abstract class ActiveAnnouncePopup : AnnouncePopup
{
    static readonly TagLook Fresh = new(new(0xFF9A2E, 0xE0651A), 0x7A3208, 0xFFFFFF);

    Pill _timer;
    Func<double?> _secondsLeft = static () => null;
    Action<ActiveAnnouncePopup>? _onEnterClicked;

    public override bool IsFullScreen => true;

    /// <param name="secondsLeft">None as soon as the event is over.</param>
    public void Init(Func<double?> secondsLeft, Action<ActiveAnnouncePopup> onEnterClicked) => (_secondsLeft, _onEnterClicked) = (secondsLeft, onEnterClicked);

    /// <summary>An event says hello over the whole screen. No rules, no second page.</summary>
    protected WindowFrame Poster(Kit kit, EventPoster poster)
    {
        // Without prizes, the sheet needs no room for them.
        var sheetHeight = poster.Prizes.Count > 0 ? 640 : 330;
        var enter = kit.Button(Look.Green, poster.Enter).Sized(770, 190).Inviting();
        enter.Clicked += () => _onEnterClicked?.Invoke(this);
        _timer = kit.Timer(size: 56);
        var close = kit.CloseButton().At(Corner.TopRight, -29, -29);
        var title = kit.Text(poster.Title, Letters.Title(180, poster.Dark)).Sized(1130, 230).At(Corner.Top, 0, -125);
        var ground = kit.Surface(Surfaces.Panel(poster.Sheet, 60));
        (ground.Rect.AnchorMin, ground.Rect.AnchorMax) = (Corner.BottomLeft, Corner.BottomRight);
        ground.Rect.Offsets = new(-8, -sheetHeight, -8, -60);
        var sheet = Node.Ui("sheet").Fill().With(
            ground,
            _timer.At(Corner.Bottom, Corner.Center, 0, sheetHeight),
            enter.At(Corner.Bottom, 0, 36));
        if (poster.Prizes.Count > 0)
            sheet.Add(
                kit.Text(poster.PrizesTitle, Letters.Outlined(50, poster.Dark)).Sized(1100, 66).At(Corner.Bottom, 0, sheetHeight - 130),
                kit.Row(24, [.. poster.Prizes]).Sized(1200, 230).At(Corner.Bottom, 0, 262));
        var whole = Node.Ui("poster").Fill().With(
            kit.Surface(Surfaces.Plate(poster.Sky, 1)).Fill(),
            Node.Ui("world").Fill(new(0, 0, 0, sheetHeight - 60)).With(poster.View(kit)).With([.. poster.People]),
            kit.Tag("announce_new".Localized(), Fresh, 48, 84).At(Corner.Top, 0, -42),
            title,
            kit.Text(poster.Line, Letters.Outlined(62, poster.Dark)).Sized(1200, 84).At(Corner.Top, 0, -335),
            sheet, close);
        return PosterFrame.Make(whole, title.Node, sheet, close);
    }

    protected override void OnUpdate()
    {
        if (_secondsLeft() is { } left)
            _timer.Text = "Ends in: {0}".Localized(Math.Ceiling(left).FormatTimeEV4Max3());
        else
            CloseByFade();
    }

    protected override void OnClosing()
    {
        _onEnterClicked = null;
        base.OnClosing();
    }
}
