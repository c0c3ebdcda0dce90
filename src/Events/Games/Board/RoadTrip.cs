namespace Events;

/// <summary>
/// A toy board in the desert, and the road that it pays for. Fuel spins the wheel, and the car drives on to its color: there it finds miles, or
/// more of them for the next time. Chests stand beside the road.
/// </summary>
sealed partial class RoadTrip : MiniGame<BoardGameScreen>
{
    internal static readonly RewardSource Source = new("boardgame");

    internal static readonly EventDefinition Definition = new(
        "Boardgame", ConcreteCalendarEventType.BoardGame, "board-game", new(BoardGameKeys.Run, BoardGameKeys.Number, BoardGameKeys.Announced))
    {
        Name = "boardgame_title", Closing = static ui => ui.GetWindow<BoardGameClosingPopup>(),
        Data = new BoardGamePrefKeyAttribute(),
    };

    static readonly StopColor[] Colors = Enum.GetValues<StopColor>();

    readonly BoardGameProgress _trip;
    readonly BoardGameCompanions _companions;
    readonly UserProfileService _profile;
    readonly OfferTriggerService _triggers;
    readonly ChestInfoPresenter _chests;
    readonly TipController _tips;
    readonly SeasonService _seasons;
    readonly BoardGameFuel _refill;
    readonly BalanceProvider _fuel;
    BoardGameTable _rehearsed;

    public RoadTrip(
        GameDesk desk, BoardGameProgress trip, BoardGameCompanions companions, UserProfileService profile, OfferTriggerService triggers, ChestInfoPresenter chests,
        TipController tips, SeasonService seasons, BoardGameFuel refill) : base(Definition, desk)
    {
        (_trip, _companions, _profile, _triggers, _chests, _tips, _seasons, _refill) = (trip, companions, profile, triggers, chests, tips, seasons, refill);
        _fuel = desk.Stats.Get(RewardId.Fuel);
    }

    /// <summary>What the next spins come to, for who is taught the game.</summary>
    public Queue<StopColor> Lucky { get; } = new();

    /// <summary>There is something to open, or enough fuel to go on.</summary>
    public override bool HasNews => _trip.Ready.Any() || _trip.MilesLeft > 0 && _fuel.CurrentAmount >= _trip.SpinCost;

    public override void OnAwake()
    {
        base.OnAwake();
        _trip.OnAwake();
        Event.Begun += _ =>
        {
            _trip.Begin();
            _fuel.Add(_trip.Numbers.StartFuel);
        };
    }

    /// <summary>First the chests, then on.</summary>
    public override Task<bool> StepAsync(CancellationToken token) => _trip.Ready.Any() ? OpenAsync(_trip.Ready.First(), token) : SpinAsync(token);

    protected override void Prepare() => _rehearsed = Table;

    protected override object Rehearse() => BoardGameScreen.Rehearse(_rehearsed);

    protected override IReadOnlyList<Reward> TakeRest() => _trip.TakeReady();

    Task<bool> SpinAsync(CancellationToken token) => TakeAsync(() =>
    {
        var price = _trip.SpinCost;
        if (_trip.MilesLeft == 0 || _fuel.CurrentAmount < price)
            return null;
        if (price > 0)
            _fuel.Spend(price, "boardgame", "boardgame_move", "boardgame_move");
        var built = _trip.Built;
        var move = _trip.Drive(Lucky.TryDequeue(out var color) ? color : Colors.RandomElement());
        Event.Report("boardgame_move", ("cell_count", move.Steps), ("type", move.HoldsMiles ? "road_points" : "multiplier"), ("free", price == 0 ? 1 : 0), ("price", price), ("amount", move.Miles));
        ReportRoad(built);
        if (move.Miles > 0)
            Event.SendScore(_trip.Score);
        return new(show => ActAsync(Page.Show, move, show));
    }, token);

    Task<bool> OpenAsync(int chest, CancellationToken token) => TakeAsync(() =>
    {
        if (!_trip.Ready.Contains(chest))
            return null;
        var place = chest - _trip.ChestAt(0);
        return new(show => Page.Show.OpenChestAsync(place, show), _trip.Open(chest));
    }, token);

    /// <summary>Notes each piece of the road that is done now.</summary>
    /// <param name="before">Pieces that were done already.</param>
    void ReportRoad(int before)
    {
        for (var piece = before; piece < _trip.Built; piece++)
            Event.Report("boardgame_progress", [("position", piece + 1), .. _trip.Describe(piece)]);
    }

    static async Task ActAsync(IBoardShow show, BoardMove move, CancellationToken token)
    {
        await show.SpinAsync(move.Color, token);
        await show.HopAsync(move.Steps, token);
        await (move.HoldsMiles ? show.CashInAsync(move.Miles, token: token) : show.MultiplyAsync(move.Multiplier, token));
    }
}
