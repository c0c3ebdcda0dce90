namespace Events;

/// <summary>Invites the player into an event that is on, says for how long it still is, and is gone when it is over.</summary>
public abstract class ActiveAnnouncePopup : AnnouncePopup
{
    static readonly TagLook Fresh = new(new(0xFF9A2E, 0xE0651A), 0x7A3208, 0xFFFFFF);

    Pill _timer;
    Func<double?> _secondsLeft = static () => null;
    Action<ActiveAnnouncePopup>? _onEnterClicked;

    public override bool IsFullScreen => true;

    /// <param name="secondsLeft">The time left; null as soon as the event is over.</param>
    public void Init(Func<double?> secondsLeft, Action<ActiveAnnouncePopup> onEnterClicked) => (_secondsLeft, _onEnterClicked) = (secondsLeft, onEnterClicked);

    /// <summary>An event's invitation over the whole screen, without rules or a second page.</summary>
    protected WindowFrame Poster(Kit kit, EventPoster poster)
    {
        // Without prizes, the sheet can be lower.
        var hasPrizes = poster.Prizes.Count > 0;
        var sheetHeight = hasPrizes ? 640 : 330;
        var enter = kit.Button(Look.Green, poster.Enter).Sized(770, 190).Inviting();
        enter.Clicked += () => _onEnterClicked?.Invoke(this);
        _timer = kit.Timer(size: 56);
        var close = kit.CloseButton().At(Corner.TopRight, -29, -29);
        // What drops in is the part around the title. So the title keeps its place if the window changes its shape meanwhile.
        var title = Node.Ui("title").Fill().With(
            kit.Text(poster.Title, Letters.Title(180, poster.Dark)).Sized(1130, 230).At(Corner.Top, 0, -125).Lies(title => title.Sized(Lying.Words - 150, 230).At(Corner.Top, 0, -136)));
        var ground = kit.Surface(Surfaces.Panel(poster.Sheet, 60));
        (ground.Rect.AnchorMin, ground.Rect.AnchorMax) = (Corner.BottomLeft, Corner.BottomRight);
        ground.Rect.Offsets = new(-8, -sheetHeight, -8, -60);
        var sheet = Node.Ui("sheet").Fill().With(
            ground.Lies(ground => ground.Fill(new(0, -60, -60, -60))),
            _timer.At(Corner.Bottom, Corner.Center, 0, sheetHeight).Lies(timer => timer.At(Corner.Top, Corner.Center, 0, hasPrizes ? -560 : -1080)),
            enter.At(Corner.Bottom, 0, 36).Lies(enter => enter.At(Corner.Bottom, 0, 200)));
        if (hasPrizes)
            sheet.Add(
                kit.Text(poster.PrizesTitle, Letters.Outlined(50, poster.Dark)).Sized(1100, 66).At(Corner.Bottom, 0, sheetHeight - 130).Lies(title => title.At(Corner.Bottom, 0, 830)),
                kit.Row(24, [.. poster.Prizes]).Sized(1200, 230).At(Corner.Bottom, 0, 262)
                    .Lies(prizes => prizes.At(Corner.Bottom, 0, 540).Rect.LocalScale = new(Math.Min(1.2f, (Lying.Words - 60) / (200 * poster.Prizes.Count)))));
        // In a landscape window, all words stand beside the event's world, and its landmark keeps its own sign.
        var whole = Node.Ui("poster").Fill().With(
            kit.Surface(Surfaces.Plate(poster.Sheet, 1)).Fill(),
            Node.Ui("world").Fill(new(0, 0, 0, sheetHeight - 60)).Lies(world => world.Fill(new(0, 0, Lying.Words - 60, 0))).With(poster.View(kit)).With([.. poster.People]),
            Node.Ui("words").Fill().Lies(words => words.AtRight(Lying.Words)).With(
                sheet,
                kit.Tag(poster.News.Localized(), Fresh, 48, 84).At(Corner.Top, 0, -42),
                title,
                kit.Text(poster.Line, Letters.Outlined(62, poster.Dark)).Sized(1200, 84).At(Corner.Top, 0, -335).Lies(line =>
                {
                    // A short title is as large as its place.
                    line.Sized(Lying.Words - 80, 84).At(Corner.Top, 0, -360);
                    // Without prizes, the line takes their place.
                    if (!hasPrizes)
                        line.Sized(720, 220).At(Corner.Top, 0, -610).Rect.LocalScale = new(1.5f);
                })),
            close);
        return PosterFrame.Make(Lying.Framed(whole), title, sheet, close);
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
