using R3;

namespace Events;

/// <summary>
/// The screen of an event's pass: a shelf for each step, with one reward for everybody and one that is bought. After the run, it is the last chance
/// to buy those.
/// </summary>
public sealed partial class PassScreen : Window
{
    EventPass _pass;
    LiveEvent _live;
    LevelEventRace _race;
    ClocksService _clocks;
    BalanceProvider _gems;
    TipController _tips;
    MUI _ui;
    MAudio _audio;
    IEnumerable<IRewardVisualSource> _previews;

    public override string WindowType => $"{_pass.Event.Reported}BattlePassScreen";
    public override bool IsFullScreen => true;
    public override bool Temporary => true;

    /// <summary>For the lesson that points at it.</summary>
    public KitButton ClaimButton => _claim;

    /// <summary>The host is hidden while he talks in front of the window.</summary>
    internal bool HasHost { set => _host.ActiveSelf = value; }

    void Construct(PassDesk desk, LevelEvents events, LevelEventRaces races, ClocksService clocks, GameStats stats, TipController tips, MUI ui, MAudio audio,
        IEnumerable<IRewardVisualSource> previews)
    {
        (_pass, _clocks, _gems, _tips, _ui, _audio, _previews) = (desk.Shown!, clocks, stats.Get(RewardId.CurrencyGem), tips, ui, audio, previews);
        (_live, _race) = (events.Of(_pass.Event), races[_pass.Event]);
    }

    protected override void OnAwakeInner()
    {
        _claim.Clicked += ClaimAll;
        _step.Clicked += BuyStep;
        _board.Clicked += () => _ui.ShowModeledWindowByFade<LeaderboardScreen, ILeaderboard>(_race.Board, WindowOpenSource.Manual);
        _rules.Clicked += _race.ShowRules;
        _list.Shown += (shelf, step) => shelf.Show(step, Track);
        _scroll.Changed += Reach;
        _buy.Offer(_pass.Deal());
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _list.Fill(Track.Steps.Select(_ => PassShelf.Height));
        _list.Center(Track.Ready.Select(place => place.Step).DefaultIfEmpty(Next).First());
        Reach();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(Track.Changed.Prepend(Unit.Default).Subscribe(_ => Refresh()));
        WhileOpen(_gems.Balance.Subscribe(gems => _step.Interactable = gems >= PassSale.StepPrice));
        WhileOpen(_race.Board.Place.Subscribe(place => _place.Text = place > 0 ? RaceTexts.Place(place) : ""));
        // The page can be left open until the event is over. Then the price and the buttons are others.
        var hadEnded = _pass.HasEnded;
        WhileOpen(_clocks.Seconds.Where(_ => _pass.HasEnded != hadEnded).Take(1).Subscribe(_ => CloseByFade()));
        WhileOpen(_live.SecondsLeft.Where(_ => !_pass.IsOver).Subscribe(left => _timer.Text = Math.Ceiling(left).FormatTimeEV4Max2()));
    }

    /// <summary>The track stays the same while the window is open, even if the pass is settled meanwhile.</summary>
    RewardTrack Track => field ??= _pass.Track!;

    /// <summary>The step that the player comes to next, or the last one.</summary>
    int Next => Math.Min(Track.Reached, Track.Steps.Count - 1);

    /// <summary>The list follows, so that the bought step is seen.</summary>
    void BuyStep()
    {
        if (_gems.TryPay(PassSale.StepPrice, new("event_pass", detail: _pass.Event.ExternalId), _pass.BuyStep))
            _list.Center(Next);
    }

    void ClaimAll()
    {
        // After the end, the event's host hands the rewards over.
        if (_pass.IsOver)
            CloseByFade();
        else
            Claim(Track.Ready);
    }

    void Pick(TrackPlace place)
    {
        if (Track[place] == TrackPlaceState.Ready)
            Claim([place]);
        else
            _tips.Tell(Track.GetReward(place), _previews, CellOf(place)!.Rect);
    }

    void Claim(IEnumerable<TrackPlace> places)
    {
        _audio.Play(Effects.Reward);
        Track.Claim(places, CellOf).Detach();
    }

    Node? CellOf(TrackPlace place) => _list.Visible.Where(shown => shown.Index == place.Step).Select(shown => shown.Row.CellOf(place.Row)).FirstOrDefault();

    void Refresh()
    {
        _list.Refresh();
        var ready = Track.Ready.Count();
        (_claim.Interactable, _claim.Text, _news.Count) = (ready > 0 || _pass.IsOver, ready > 0 || !_pass.IsOver ? "claim" : "got_it", ready);
        _step.Node.ActiveSelf = !_pass.IsOver && Track.Reached < Track.Steps.Count;
        _rules.Node.ActiveSelf = !_pass.IsOver;
        _board.Node.ActiveSelf = !_pass.IsOver && _race.Board.TimeLeft is not null;
        (_price.ActiveSelf, _bought.ActiveSelf) = (!Track.Has(1), Track.Has(1));
        _earned.Text = PassBar.Write(Track.Score, Track.Next);
        Reach();
    }

    /// <summary>Lets the growth end where the player has come, between the middles of two shelves.</summary>
    void Reach()
    {
        var (reached, steps) = (Track.Reached, Track.Steps);
        var last = reached == 0 ? 0 : steps[reached - 1].From;
        var part = reached == steps.Count ? 0 : (float)((Track.Score - last) / (steps[reached].From - last));
        var onList = (reached - .5f + part) * PassShelf.Height;
        var (top, foot) = Lying.IsNow ? (ListTop - ListRise + GrowthRise, 0) : (ListTop, BarHeight);
        var lowest = _beside.Rect.Height - foot - 130 - StepHeight;
        var end = Math.Clamp(top + onList - _scroll.Offset.Y, GrowthTop + 340, Math.Max(GrowthTop + 340, lowest));
        _reach.Rect.AnchoredPosition = new(Lane, -end);
        _grown.Rect.Height = end - GrowthTop;
    }
}
