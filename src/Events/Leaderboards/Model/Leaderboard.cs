using LiveOps;
using R3;

namespace Events;

/// <summary>
/// The player's ranking in an event: sends his score, knows his place, and pays for runs that are over. Each event makes one with its <see
/// cref="IRace"/>, for as long as the level runs.
/// </summary>
public sealed class Leaderboard : ILeaderboard
{
    /// <summary>Seconds until the place is asked for again: after an answer, since rivals earn points, too, and after a failure.</summary>
    const double Interval = 60, Retry = 5;

    static readonly Logger Log = Logger.For<Leaderboard>();

    readonly IRace _race;
    readonly LiveOpsService _liveOps;
    readonly UserProfileService _profile;
    readonly OfferTriggerService _triggers;
    readonly Runtime _game;
    readonly Linker _level;
    readonly RaceEntries _entries;
    readonly ReactiveProperty<int> _place = new();

    public Leaderboard(IRace race, Scope level)
    {
        (_race, _liveOps, _profile, _triggers) = (race, level.Get<LiveOpsService>(), level.Get<UserProfileService>(), level.Get<OfferTriggerService>());
        (_game, _level) = (level.Get<Runtime>(), level.Get<Linker>());
        _entries = new(race);
        Results = new(race, _entries, _liveOps, level.Get<RewardService>(), level.Get<MAnalytics>(), level.Get<QuestEvents>(), _level);
    }

    public RaceLook Look => _race.Look;
    public IReadOnlyList<LeaderboardPrize> Prizes => _race.Prizes;

    public RaceResults Results { get; }

    /// <summary>The player's place; 0 while it is unknown.</summary>
    public ReadOnlyReactiveProperty<int> Place => _place;

    public TimeSpan? TimeLeft => Run?.EndTimeRemaining;

    public int SeenPlace
    {
        get => Run is { } run ? _entries.GetPlace(run.EvtId) : 0;
        set
        {
            if (Run is { } run)
                _entries.SetPlace(run.EvtId, value);
        }
    }

    /// <summary>The run in which the player takes part now.</summary>
    EventState? Run => _liveOps.IsActive && _race.Event is { IsJoined.CurrentValue: true, Run: { IsActive: true } run } ? run : null;

    /// <summary>The player's score. It never falls below what the backend already has.</summary>
    double Score => Math.Max(_race.Score.CurrentValue, Run?.Score ?? 0);

    public void OnAwake()
    {
        _level.Own(_race.Event.IsJoined.CombineLatest(_race.Event.State, _race.Score, (_, _, _) => Unit.Default).Subscribe(_ => Refresh()));
        _level.Own(Observable.FromEvent(on => _game.Application.Paused += on, off => _game.Application.Paused -= off).Subscribe(_ => SendScoreNow()));
        _level.Own(_liveOps.Initialized.Subscribe(Follow));
        if (_liveOps.IsActive)
            Follow(_liveOps.Provider);
        Watch().Detach();
    }

    public async Task<Standings?> LoadAsync()
    {
        if (Run is not { } run)
            return null;
        SendScoreNow();
        var client = _liveOps.Provider!;
        var answer = await client.Event.GetLeaderboardAsync(run);
        if (answer?.Users is not { } rows || client.Users.User is not { } me)
            return null;
        var standings = Standings.Of(rows, new(me.UsrId, me.Nick, 0, Score, _profile.PublicProfile.CurrentValue) { IsMe = true });
        if (standings is not null)
            SetPlace(standings.Me.Place);
        return standings;
    }

    public Task<EventProfile?> LoadBadgesAsync(Driver driver) => _profile.GetEventProfileAsync(driver.Id);

    public RacePass? Pass => _race.Pass;
    public void ShowRules() => _race.ShowRules();

    void Follow(LiveOpsProvider client) => _level.Own(
        Observable.FromEvent(on => client.Event.StateChanged += on, off => client.Event.StateChanged -= off)
            .Merge(Observable.FromEvent(on => client.Mailbox.Changed += on, off => client.Mailbox.Changed -= off))
            .Subscribe(_ => Refresh()));

    /// <summary>Called when the player has joined or earned points, when a run has ended, and when a letter has come.</summary>
    void Refresh()
    {
        if (Run is { } run)
        {
            _entries.Note(run, Score);
            if (run.Score < Score)
                _race.Event.SendScore(Score);
        }
        Results.Refresh();
        FindPlace().Detach();
    }

    /// <summary>
    /// Sends the score without waiting for its turn: when the ranking is opened, and when the game is put away, since the run may be over before it
    /// is opened again.
    /// </summary>
    void SendScoreNow()
    {
        if (Run is { } run && run.Score < Score)
            _liveOps.Provider!.Event.SetScoreNowAsync(run, Score).Detach();
    }

    async Task Watch()
    {
        while (!_level.Token.IsCancellationRequested)
        {
            Results.Refresh();
            await Wait.UnscaledSeconds(await FindPlace() ? Interval : Retry, _level.Token);
        }
    }

    async Task<bool> FindPlace()
    {
        try
        {
            if (Run is not { } run)
            {
                SetPlace(0);
                return _liveOps.IsActive;
            }
            if (await _liveOps.Provider!.Event.GetLeaderboardPlaceAsync(run) is not (> 0 and var place))
                return false;
            SetPlace(place);
            return true;
        }
        catch (Exception error) when (!_level.Token.IsCancellationRequested)
        {
            Log.Warning($"The place in {_race.Event.Definition.ExternalId} is unknown: {error.Message}");
            return false;
        }
    }

    /// <summary>Without points, the player has no place, since that wouldn't win him anything.</summary>
    void SetPlace(int place)
    {
        if (Score == 0)
            place = 0;
        if (place == _place.Value)
            return;
        _place.Value = place;
        if (place > 0)
            _triggers.Tell(TriggerType.LeaderboardPlace, new(_race.Event.Definition.ExternalId, place));
    }
}
