using R3;

namespace Events;

/// <summary>All that an event pays, by step and by place. Opened with a tap on its billboard, before the player joins or while he takes part.</summary>
public sealed partial class PrizesScreen : ModeledWindow<EventPrizes>
{
    readonly Dictionary<TrackPlace, PrizeCell> _cells = [];

    LevelEvents _events;
    LevelEventEntry _entry;
    EventPasses _passes;
    LevelEventRaces _races;
    ClocksService _clocks;
    TipController _tips;
    IEnumerable<IRewardVisualSource> _previews;
    Portraits _portraits;
    Scope _level;
    Detour? _detour;
    RewardTrack? _track;
    IReadOnlyList<IReadOnlyList<Reward>> _rewards;
    bool _isStale;

    public override string WindowType => "LevelEventMoreRewardsWindow";
    public override bool IsFullScreen => true;
    public override bool Temporary => true;

    void Construct(
        LevelEvents events, LevelEventEntry entry, EventPasses passes, LevelEventRaces races, ClocksService clocks, TipController tips,
        IEnumerable<IRewardVisualSource> previews, Portraits portraits, Scope level) =>
        (_events, _entry, _passes, _races, _clocks, _tips, _previews, _portraits, _level) = (events, entry, passes, races, clocks, tips, previews, portraits, level);

    /// <summary>Opens one of the tabs. 0: the steps of the pass; 1: the places of the race.</summary>
    public void Open(int tab)
    {
        (_steps.ActiveSelf, _places.ActiveSelf) = (tab == 0, tab == 1);
        foreach (var (i, sign) in _signs.Index())
            sign.IsOpen = i == tab;
    }

    protected override void OnAwakeInner()
    {
        _enter.Clicked += () => _entry.Enter(Model.Event).Detach();
        _rules.Clicked += () => _races[Model.Event].ShowRules();
        foreach (var (i, sign) in _signs.Index())
            sign.Clicked += () => Open(i);
    }

    protected override void SubscribeEvents()
    {
        base.SubscribeEvents();
        Refresh();
        Open(0);
        WhileOpen(Model.Scaffold.Changed.Subscribe(_ => _isStale = true));
        WhileOpen(_clocks.Seconds.Subscribe(_ => ShowTime()));
        if (_track is not null)
            WhileOpen(_track.Changed.Subscribe(_ => ShowCells()));
    }

    /// <summary>Refreshes once a frame, however much has changed.</summary>
    protected override void OnUpdate()
    {
        if (_isStale)
            Refresh();
        _isStale = false;
    }

    /// <summary>Shows the event's newest state: it may begin or end while the player looks at it.</summary>
    void Refresh()
    {
        if (Model.Find() is not { } detour)
        {
            CloseByFade();
            return;
        }
        if (_detour is { } known && (known.State, known.IsJoined, known.Place) == (detour.State, detour.IsJoined, detour.Place))
            return;
        _detour = detour;
        _track = detour.IsJoined || detour.State == DetourState.Over ? _passes[Model.Event].Track : null;
        var balances = Model.Event.Preview(_level, detour.Documents);
        _rewards = [.. _track?.Steps.Select(step => step.Rewards) ?? balances.BattlePassTierConfigs.Select(step => step.Rewards)];
        Dress(detour, _races[Model.Event].PrizesOf(balances));
        ShowCells();
        ShowTime();
    }

    void ShowCells()
    {
        foreach (var (place, cell) in _cells)
        {
            var state = _track?[place];
            cell.Show(_rewards[place.Step][place.Row], place.Row, state, _track?.Has(place.Row) ?? false, Elsewhere(state));
        }
    }

    /// <summary>
    /// The event's money, where a reward is shown in it. Rewards that can be taken here are paid in the highway's money, and so are all after the
    /// end.
    /// </summary>
    LocalMoney? Elsewhere(TrackPlaceState? state) =>
        _events.Here == Model.Event || _detour!.State == DetourState.Over || state == TrackPlaceState.Ready ? null : Model.Event.Plan.Money;

    void ShowTime()
    {
        if (_detour is not null)
            _board.ShowTime(_detour.Until - Model.Scaffold.Now);
    }

    void Pick(TrackPlace place)
    {
        var (cell, state, reward) = (_cells[place], _track?[place], _rewards[place.Step][place.Row]);
        if (state == TrackPlaceState.Ready)
            _track!.Claim([place], _ => cell.Node).Detach();
        else if (reward.Type.IsMoney && Elsewhere(state) is { } money)
            _tips.ShowTip(money.Name, cell.Rect);
        else
            _tips.Tell(reward, _previews, cell.Rect);
    }
}
