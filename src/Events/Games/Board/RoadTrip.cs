namespace Events;

/// <summary>
/// The board game. Fuel spins a wheel, and the toy car drives on to the wheel's colour. The stop there gives miles for one of three roads, or a
/// multiplier for the next miles. Chests open as the roads grow.
/// </summary>
sealed partial class RoadTrip : MiniGame<BoardGameScreen>
{
    internal static readonly RewardSource Source = new("boardgame");

    internal static readonly EventDefinition Definition = new(
        "Boardgame", ConcreteCalendarEventType.BoardGame, "board-game", new(BoardGameKeys.Run, BoardGameKeys.Number, BoardGameKeys.Announced))
    {
        Name = "boardgame_title", Closing = static ui => ui.GetWindow<BoardGameClosingPopup>(),
        Data = new BoardGamePrefKeyAttribute(), Documents = 1, IsDressed = true, NeedsOthers = true, RemindsOfEnd = true,
    };

    static readonly StopColor[] Colors = Enum.GetValues<StopColor>();

    readonly BoardGameProgress _trip;
    readonly BoardGameCompanions _companions;
    readonly UserProfileService _profile;
    readonly OfferTriggerService _triggers;
    readonly ChestInfoPresenter _chests;
    readonly TipController _tips;
    readonly BoardGameThemeService _themes;
    readonly BoardGameFuel _refill;
    readonly BalanceProvider _fuel;
    BoardGameTable _rehearsed;

    /// <summary>Spins are free, for the debug menu.</summary>
    internal bool AreSpinsFree { get; set; }

    public RoadTrip(
        GameDesk desk, BoardGameProgress trip, BoardGameCompanions companions, UserProfileService profile, OfferTriggerService triggers, ChestInfoPresenter chests,
        TipController tips, BoardGameThemeService themes, BoardGameFuel refill) : base(Definition, desk)
    {
        (_trip, _companions, _profile, _triggers, _chests, _tips, _themes, _refill) = (trip, companions, profile, triggers, chests, tips, themes, refill);
        _fuel = desk.Stats.Get(RewardId.Fuel);
    }

    /// <summary>The results of the next spins, for the lesson.</summary>
    public Queue<StopColor> Lucky { get; } = new();

    /// <summary>The player can open a chest, or afford a spin.</summary>
    public override bool HasNews => _trip.Ready.Any() || _trip.MilesLeft > 0 && _fuel.CurrentAmount >= _trip.LowestCost;

    protected override RewardContext? Context => RewardContext.BoardGame;

    public override void OnAwake()
    {
        base.OnAwake();
        _trip.OnAwake();
        _trip.PieceBuilt += Report;
        Event.Begun += _ => Begin();
        Event.Returned += _trip.Return;
    }

    internal void Begin()
    {
        _trip.Begin();
        _fuel.Add(_trip.Numbers.StartFuel);
    }

    /// <summary>For the lesson: a server may give the player no fuel for the way.</summary>
    internal void PayFirstSpin() => _fuel.SetAtLeast(_trip.SpinCost);

    /// <summary>Drives to a stop on the open board, for the debug menu.</summary>
    internal void DriveTo(int stop) => Wish(token => MoveAsync(() => _trip.Drive((stop - _trip.Car + _trip.Numbers.Stops.Count - 1) % _trip.Numbers.Stops.Count + 1), price: 0, token));

    /// <inheritdoc cref="DriveTo"/>
    internal void TakeGrandPrize() => Wish(token => OpenAsync(BoardGameProgress.Chests.Count - 1, token));

    /// <summary>Opens a chest if there is one, or else spins.</summary>
    public override Task<bool> StepAsync(CancellationToken token) => _trip.Ready.Any() ? OpenAsync(_trip.Ready.First(), token) : SpinAsync(token);

    protected override void Prepare() => _rehearsed = Table;

    protected override object Rehearse() => BoardGameScreen.Rehearse(_rehearsed);

    protected override IReadOnlyList<Reward> TakeRest() => _trip.TakeReady();

    Task<bool> SpinAsync(CancellationToken token) =>
        MoveAsync(() => _trip.Drive(Lucky.TryDequeue(out var color) ? color : Colors.RandomElement()), AreSpinsFree ? 0 : _trip.SpinCost, token);

    Task<bool> MoveAsync(Func<BoardMove> drive, int price, CancellationToken token)
    {
        return TakeAsync(() => _trip.MilesLeft == 0 ? null : price == 0 ? Move() : _fuel.TryPay(price, new("boardgame_move"), Move), token);

        Turn Move()
        {
            var move = drive();
            Event.Report("boardgame_move", ("cell_count", move.Steps), ("type", move.HoldsMiles ? "road_points" : "multiplier"), ("free", price == 0 ? 1 : 0), ("price", price), ("amount", move.Miles));
            if (move.Miles > 0)
                Event.SendScore(_trip.Score);
            return new(show => ActAsync(Page.Show, move, show));
        }
    }

    Task<bool> OpenAsync(int chest, CancellationToken token) => TakeAsync(() => !_trip.Ready.Contains(chest) ? null : new(show => Page.Show.TakeChestAsync(chest, show), _trip.Open(chest))
    {
        Source = BoardGameProgress.IsGrandPrize(chest) ? "boardgame_grand_prize" : "boardgame_checkpoint_reward",
    }, token);

    void Report(BuiltPiece piece) => Event.Report("boardgame_progress",
        ("position", piece.Number), ("type", piece.Number == _trip.PiecesTo(BoardGameProgress.Chests.Count - 1) ? "final" : _trip.HasChestAfter(piece.Number) ? "checkpoint" : "normal"),
        ("amount", piece.Player + piece.Partner), ("amount1", piece.Partner), ("amount2", piece.Player));

    static async Task ActAsync(IBoardShow show, BoardMove move, CancellationToken token)
    {
        await show.SpinAsync(move.Color, token);
        await show.HopAsync(move.Steps, token);
        await (move.HoldsMiles ? show.CashInAsync(move.Miles, token) : show.MultiplyAsync(move.Multiplier, token));
    }
}
