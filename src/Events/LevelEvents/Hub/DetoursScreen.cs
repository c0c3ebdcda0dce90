using R3;

namespace Events;

/// <summary>All events with a level of their own, a billboard each, on a scaffold beside the road.</summary>
public sealed partial class DetoursScreen : ModeledWindow<IDetours>
{
    LevelEventEntry _entry;
    LevelEventEnding _ending;
    LevelEventRaces _races;
    EventPasses _passes;
    PassDesk _desk;
    ClocksService _clocks;
    MUI _ui;
    Signpost _signpost;
    bool _isStale;

    public override string WindowType => "LevelEventsScreen";
    public override bool IsFullScreen => true;
    public override bool Temporary => true;

    /// <summary>The button that shows all prizes of the event that is on. Null once the player takes part.</summary>
    public Node? PrizesButton => _boards.OfType<OpenBoard>().FirstOrDefault()?.PrizesButton;

    /// <summary>A lesson leads the player to the prizes, which then drive past him.</summary>
    internal bool IsTour { get; set; }

    void Construct(LevelEventEntry entry, LevelEventEnding ending, LevelEventRaces races, EventPasses passes, PassDesk desk, ClocksService clocks, MUI ui, Signpost signpost) =>
        (_entry, _ending, _races, _passes, _desk, _clocks, _ui, _signpost) = (entry, ending, races, passes, desk, clocks, ui, signpost);

    /// <summary>
    /// Points at the way into the event that is on, for players who look for one of its rewards. The hint's text goes after a while, since it covers
    /// other boards.
    /// </summary>
    public async Task ShowDoor()
    {
        using (_signpost.PointAt(FindDoor, "detours_wanted"))
            await Wait.UnscaledSeconds(6, OpenToken);
        WhileOpen(_signpost.PointAt(FindDoor));

        Node? FindDoor() => _ui.OpenedWindows[^1] == this ? _boards.OfType<OpenBoard>().FirstOrDefault()?.Door : null;
    }

    protected override void OnAwakeInner() => _rules.Clicked += () => _ui.ShowWindowByFade<LevelEventRules>(WindowOpenSource.Manual);

    protected override void SubscribeEvents()
    {
        base.SubscribeEvents();
        Hang(Model.List());
        WhileOpen(Model.Changed.Subscribe(_ => _isStale = true));
        WhileOpen(_clocks.Seconds.Subscribe(_ => ShowTime()));
    }

    /// <summary>Hangs the boards anew once a frame, however much has changed.</summary>
    protected override void OnUpdate()
    {
        if (!_isStale)
            return;
        _isStale = false;
        var detours = Model.List();
        if (detours.Count == 0)
            CloseByFade();
        else if (!detours.Select(LookOf).SequenceEqual(_boards.Select(board => LookOf(board.Detour))))
            Hang(detours);
    }

    static (LevelEvent, DetourState, bool, int, (double, double)) LookOf(Detour detour) => (detour.Event, detour.State, detour.IsJoined, detour.Place, detour.Pass);

    void Answer(Billboard board)
    {
        var one = board.Detour.Event;
        board.Clicked += () =>
        {
            if (board.Detour.State == DetourState.Open)
                _entry.Enter(one).Detach();
            else
                _ending.Show(one).Detach();
        };
        board.PrizesClicked += ShowPrizes;
        if (board is not OpenBoard open)
            return;
        open.PassClicked += () =>
        {
            // If the player has joined on another machine, this one has no pass yet.
            if (_passes[one].Track is null)
                ShowPrizes();
            else
                _desk.Show(_passes[one]);
        };
        open.RaceClicked += () => _ui.ShowModeledWindowByFade<LeaderboardScreen, ILeaderboard>(_races[one].Board, WindowOpenSource.Manual);

        void ShowPrizes()
        {
            _ui.ShowModeledWindowByFade<PrizesScreen, EventPrizes>(new(Model, one) { IsTour = IsTour }, WindowOpenSource.Manual);
            IsTour = false;
        }
    }

    void ShowTime()
    {
        foreach (var board in _boards)
            board.ShowTime(board.Detour.Until - Model.Now);
    }
}
