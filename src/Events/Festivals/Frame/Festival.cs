using R3;

namespace Events;

/// <summary>
/// A festival beside the campaign: new stars bring its coins, which are turned into steps of a ladder, or traded. A step that was reached is the
/// player's, also when he comes too late for it.
/// </summary>
public abstract class Festival<TPage>(FestivalPlan plan, GameDesk desk, ExchangeDesk trade, ICurrentLevel current, IEnumerable<ILadderRewards> guests) : MiniGame<TPage>(plan.Event, desk), IFestival
    where TPage : FestivalPage
{
    /// <summary>Coins for a new star.</summary>
    const int Pay = 3;

    readonly ReactiveProperty<int> _level = new();
    readonly Subject<Unit> _taken = new();
    (int Run, RewardTrack Track)? _track;

    public FestivalPlan Plan => plan;
    public BalanceProvider Coins => Desk.Stats.Get(plan.Coin);
    public Exchange Exchange => field ??= new(Event, _level, trade);

    public Observable<Unit> Changed => Exchange.Changed.Merge(_taken);

    public RewardTrack Track
    {
        get
        {
            if (_track is not { } known || known.Run != Event.LastRun)
                _track = known = (Event.LastRun, new(plan.Steps, Event.LastRun, [.. LoadSteps()], Desk.Rewards));
            return known.Track;
        }
    }

    /// <summary>Only with coins.</summary>
    protected override bool JoinsOnEntering => false;

    protected override RewardContext? Context => CurrencyStatsData.AllCurrencyStats[plan.Coin].Context;

    public override void OnAwake()
    {
        base.OnAwake();
        foreach (var building in current.Level.Node.All<BuildingComponent>())
            Desk.Level.Own(building.StarReceived.Subscribe(PayForStar));
        Desk.Level.Own(Event.State.Subscribe(_ => ShowLevel()));
        // On the ladder and at the exchange.
        Desk.Level.Own(Observable.FromEvent<int>(on => Coins.Spent += on, off => Coins.Spent -= off)
            .Subscribe(coins => Desk.Facts.OnHybridEventCurrencySpent(plan.Kind, coins)));
        Desk.Level.Own(Event.State.CombineLatest(Coins.Balance, (state, coins) => state == CalendarEventState.Active && coins > 0)
            .Where(isIn => isIn).Subscribe(_ => Event.JoinAsync().Detach()));
    }

    public int Feed(int coins)
    {
        coins = Math.Min(coins, Coins.CurrentAmount);
        if (coins <= 0)
            return 0;
        var before = Track.Reached;
        PrefsManager.Together(() =>
        {
            Coins.Spend(coins);
            Track.Earn(coins);
        });
        ReportProgress("currency_spent");
        ReportStep("progress", before + 1);
        if (Track.Reached > before)
            ReportStep("unlock", Track.Reached);
        ShowLevel();
        return coins;
    }

    public override async Task<bool> StepAsync(CancellationToken token) =>
        Track.Ready.Any() ? await TakeStepAsync(Track.Ready.First().Step, token) : Feed((int)(Track.Steps[Track.Reached].From - Track.Score)) > 0;

    protected override object Rehearse() => plan.Look.Stage();

    protected override IDisposable Listen(TPage page, CancellationToken token) => page.Taken.Subscribe(step => TakeStepAsync(step, token).Detach());

    protected override Task ArriveAsync(TPage page, CancellationToken token)
    {
        page.Lay(this);
        return Task.CompletedTask;
    }

    protected override IReadOnlyList<Reward> TakeRest()
    {
        var ready = Track.Ready.ToList();
        Track.Note(ready);
        return [.. ready.Select(Track.GetReward)];
    }

    Task<bool> TakeStepAsync(int step, CancellationToken token) => TakeAsync(() =>
    {
        var (place, page) = (new TrackPlace(step, 0), Desk.Ui.GetWindow<TPage>());
        if (Track[place] != TrackPlaceState.Ready)
            return null;
        Track.Note([place]);
        Desk.Facts.OnHybridEventRewardClaimed(Event.Definition.Type);
        ReportProgress("level_increase");
        ReportStep("claim", step + 1);
        _taken.OnNext(default);
        return new(page.ServeAsync, Track.GetReward(place)) { From = _ => page.PlaceOf(step) };
    }, token);

    IEnumerable<TrackStep> LoadSteps() =>
        from step in EventDocuments.Load<FestivalLadder>(trade.Remote, "", "festival_ladder", FestivalKeys.Ladder).Steps.Index()
        let other = guests.Select(guest => guest.GetReward(plan.Kind, step.Index + 1)).FirstOrDefault(reward => reward is not null)
        select other is null ? step.Item : step.Item with { Rewards = [other] };

    void PayForStar(BuildingComponent from)
    {
        if (Event.State.CurrentValue != CalendarEventState.Active)
            return;
        Desk.Rewards.ApplyReward(new(plan.Coin, RewardType.Currency, Pay, new($"{plan.Look.Name}_star")), from.Node).Detach();
        ReportProgress("currency_saved");
    }

    /// <summary>The exchange goes by the number in the star of the page: that of the step to which the player is on his way.</summary>
    void ShowLevel() => _level.Value = Track.Reached + 1;

    void ReportProgress(string action) => Event.Report("hybrid_event_progress",
        ("step_number", Track.Places.Count(place => Track[place] == TrackPlaceState.Taken) - 1), ("action_type", action), ("id_event", Event.Definition.ExternalId));

    void ReportStep(string action, int step) =>
        Event.Report($"{Event.Definition.Type}event_progress", ("step_number", step), ("action_type", action), ("id_event", Event.Run?.EvtId ?? -1));
}

/// <summary>A festival as its page, its button and its lesson see it.</summary>
public interface IFestival : IMiniGame
{
    FestivalPlan Plan { get; }
    BalanceProvider Coins { get; }
    Exchange Exchange { get; }

    /// <summary>Of the run that is on, or was last.</summary>
    RewardTrack Track { get; }

    /// <summary>Of coins, steps or goods there are others than before, also since a new run has begun.</summary>
    Observable<Unit> Changed { get; }

    /// <summary>Turns coins into a part of the next step.</summary>
    /// <returns>How many there were.</returns>
    int Feed(int coins);
}
