using R3;

namespace Events;

/// <summary>
/// A festival beside the campaign: new stars bring its coins, which are turned into steps of a ladder, or spent at the exchange. The reward of a step
/// that was reached is the player's, even if he claims it after the festival's end.
/// </summary>
public abstract class Festival<TPage>(FestivalPlan plan, GameDesk desk, ExchangeDesk trade, ICurrentLevel current, IEnumerable<ILadderRewards> guests) : MiniGame<TPage>(plan.Event, desk), IFestival
    where TPage : FestivalPage
{
    /// <summary>How many coins a new star brings.</summary>
    const int Pay = 3;

    readonly ReactiveProperty<int> _level = new();
    readonly Subject<Unit> _taken = new();
    (int Run, FestivalLadder Ladder, IReadOnlyList<FestivalStep> Steps, RewardTrack Track)? _climb;
    bool _isFeeding;

    public FestivalPlan Plan => plan;
    public BalanceProvider Coins => Desk.Stats.Get(plan.Coin);
    public Exchange Exchange => field ??= new(Event, _level, trade);

    public Observable<Unit> Changed => Exchange.Changed.Merge(_taken);

    public RewardTrack Track => Climb.Track;
    public IReadOnlyList<FestivalStep> Steps => Climb.Steps;
    public TimeSpan Rest => trade.Clock.GetLeft(plan.Rest, Climb.Ladder.Rest);

    /// <summary>The player can take a step's reward for nothing, reach another step with his coins, or buy something or get coins at the exchange.</summary>
    public override bool HasNews => FreeSteps.Any() || Exchange.HasNews || Exchange.HasNewGift
        || Rest <= TimeSpan.Zero && Track.Reached < Track.Steps.Count && Track.Score + Coins.CurrentAmount >= Track.Steps[Track.Reached].From;

    /// <summary>False also while a reward is on its way to the player.</summary>
    public override bool IsIdle { get => base.IsIdle && Turns == 0; protected set => base.IsIdle = value; }

    public bool IsLocked => !PrefsManager.GetBool(FestivalKeys.LessonEnded) && !Event.IsJoined.CurrentValue && !(Coins.HasBalance && PrefsManager.GetBool(plan.Star));

    protected override RewardContext? Context => CurrencyStatsData.AllCurrencyStats[plan.Coin].Context;

    (int Run, FestivalLadder Ladder, IReadOnlyList<FestivalStep> Steps, RewardTrack Track) Climb
    {
        get
        {
            if (_climb is not { } known || known.Run != Event.LastRun)
                _climb = known = Begin();
            return known;
        }
    }

    public override void OnAwake()
    {
        base.OnAwake();
        foreach (var building in current.Level.Node.All<BuildingComponent>())
            Desk.Level.Own(building.StarReceived.Subscribe(PayForStar));
        Desk.Level.Own(Event.State.Subscribe(_ => ShowLevel()));
        // Coins count as spent both on the ladder and at the exchange. In the event log, those for the ladder have a line of their own.
        Desk.Level.Own(Coins.Spent.Subscribe(coins =>
        {
            Desk.Facts.OnHybridEventCurrencySpent(plan.Kind, coins);
            if (!_isFeeding)
                ReportSaved();
        }));
        Desk.Level.Own(Desk.Rewards.Applied.Where(reward => reward.ID == plan.Coin).Subscribe(_ => ReportSaved()));
    }

    public override Task EnterAsync()
    {
        if (!IsLocked)
            return base.EnterAsync();
        plan.Explain(Desk.Ui);
        return Task.CompletedTask;
    }

    public int Feed(int coins)
    {
        var (before, rest) = (Track.Reached, Climb.Ladder.Rest);
        // While the ladder rests, it takes no coins; and it takes none beyond its next rest, or its end.
        coins = Rest > TimeSpan.Zero ? 0 : (int)Math.Min(Math.Min(coins, Coins.CurrentAmount), Steps[NextEnd(before)].From - Track.Score);
        if (coins <= 0)
            return 0;
        PrefsManager.Together(() =>
        {
            _isFeeding = true;
            Coins.Spend(coins);
            _isFeeding = false;
            Track.Earn(coins);
            for (var step = before + 1; step <= Track.Reached; step++)
                Desk.Facts.OnBattlePassEventLevelGot(Event.Definition.Type, step);
            // The first step of the next round may be a present, and be reached, too.
            if (rest > TimeSpan.Zero && Enumerable.Range(before + 1, Track.Reached - before).Any(Climb.Ladder.IsRoundOver))
                trade.Clock.Begin(plan.Rest);
        });
        ReportProgress("currency_spent");
        ReportStep("progress", before + 1);
        if (Track.Reached > before)
            ReportStep("unlock", Track.Reached);
        ShowLevel();
        return coins;
    }

    public override async Task<bool> StepAsync(CancellationToken token) =>
        FreeSteps.Any() ? await TakeStepAsync(FreeSteps.First(), token) : Feed((int)(Track.Steps[Track.Reached].From - Track.Score)) > 0;

    public Deal DealFor(int step) => new(Steps[step].Product, Event.Definition.Feature)
    {
        Seller = FestivalSeller.Key, Offer = plan.Look.Name, Title = $"{plan.Look.Name}_title", Bundle = $"step_{step + 1}", Rewards = [.. Steps[step].Rewards], Details = $"{Event.LastRun}",
    };

    public void NoteSold(Deal deal)
    {
        if (deal.Details == $"{Event.LastRun}" && Enumerable.Range(0, Steps.Count).FirstOrDefault(step => deal.Bundle == $"step_{step + 1}", -1) is >= 0 and var step)
            Close(step);
    }

    protected override object Rehearse() => plan.Look.Stage();

    protected override IDisposable Listen(TPage page, CancellationToken token) => page.Taken.Subscribe(step => TakeStepAsync(step, token).Detach());

    protected override Task ArriveAsync(TPage page, CancellationToken token)
    {
        page.Lay(this);
        return Task.CompletedTask;
    }

    /// <summary>
    /// At the end, coins that are enough for steps are turned into steps, and the others are traded. Coins that were bought for money wait for the
    /// next run.
    /// </summary>
    protected override IReadOnlyList<Reward> TakeRest()
    {
        var coins = Coins.CurrentAmount - Desk.Stats.CurrencyStats.GetBought(plan.Coin);
        if (Track.Steps.LastOrDefault(step => step.From <= Track.Score + coins) is { } last)
            Feed((int)(last.From - Track.Score));
        // Steps that the player hasn't paid for hold up no others any more.
        int[] ready = [.. Track.Ready.Select(place => place.Step).Where(step => Steps[step].IsFree)];
        Track.Note(ready.Select(step => new TrackPlace(step, 0)));
        return [.. ready.SelectMany(step => Steps[step].Rewards), .. Exchange.TradeRest()];
    }

    public IEnumerable<int> FreeSteps => Track.Ready.Select(place => place.Step).TakeWhile(step => Steps[step].IsFree);

    Task<bool> TakeStepAsync(int step, CancellationToken token) => TakeAsync(() =>
    {
        var page = Desk.Ui.GetWindow<TPage>();
        if (!Track.Ready.Take(1).Contains(new(step, 0)))
            return null;
        Close(step);
        return new(page.ServeAsync, [.. Steps[step].Rewards]) { From = index => page.PlaceOf(step, index) };
    }, token);

    /// <summary>Marks the reward of a step as taken.</summary>
    void Close(int step)
    {
        Track.Note([new(step, 0)]);
        Desk.Facts.OnHybridEventRewardClaimed(Event.Definition.Type);
        ReportProgress("level_increase");
        ReportStep("claim", step + 1);
        _taken.OnNext(default);
    }

    (int, FestivalLadder, IReadOnlyList<FestivalStep>, RewardTrack) Begin()
    {
        var ladder = FestivalLadder.Load(trade.Remote);
        FestivalStep[] steps =
        [
            .. from step in ladder.Steps.Index()
               let own = step.Item.Rewards.Select(reward => reward.WithSource(new(plan.StepSource)))
               select step.Item with { Rewards = guests.Aggregate((IReadOnlyList<Reward>)[.. own], (rewards, guest) => guest.Change(rewards, plan.Kind, step.Index + 1)) },
        ];
        var track = new RewardTrack(plan.Steps, Event.LastRun, [.. steps.Select(step => new TrackStep(step.From, [step.Rewards[0]]))], Desk.Rewards);
        // A server may have sent another ladder since the last visit.
        track.KeepStep();
        return (Event.LastRun, ladder, steps, track);
    }

    /// <summary>The next step after which the ladder rests, counted from 0. If there is none, the last one.</summary>
    int NextEnd(int reached)
    {
        var last = Steps.Count - 1;
        while (reached < last && !(Climb.Ladder.Rest > TimeSpan.Zero && Climb.Ladder.IsRoundOver(reached + 1)))
            reached++;
        return Math.Min(reached, last);
    }

    void PayForStar(BuildingComponent from)
    {
        if (Event.State.CurrentValue != CalendarEventState.Active)
            return;
        PrefsManager.SetBool(plan.Star, true);
        Desk.Rewards.ApplyReward(new(plan.Coin, RewardType.Currency, Pay, new(plan.StarSource)), from.Node, sourceType: $"{Event.Definition.Type}{from.Station.Type}").Detach();
    }

    /// <summary>The level that the exchange goes by: the number in the star of the page, which is that of the next step.</summary>
    void ShowLevel() => _level.Value = Track.Reached + 1;

    /// <summary>The player's coins have changed, and not for the ladder.</summary>
    void ReportSaved()
    {
        if (Event.State.CurrentValue == CalendarEventState.Active)
            ReportProgress("currency_saved");
    }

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

    /// <summary>The steps that the player has reached and taken, in the run that is on, or else in the last one.</summary>
    RewardTrack Track { get; }

    /// <summary>The rewards of each step, and what it costs besides coins.</summary>
    IReadOnlyList<FestivalStep> Steps { get; }

    /// <summary>Steps are taken one after the other. These can be had now, up to the first that costs a commercial or money.</summary>
    IEnumerable<int> FreeSteps { get; }

    /// <summary>The time until the ladder takes coins again.</summary>
    TimeSpan Rest { get; }

    /// <summary>The player has never been to a festival. Until a star brings him coins, he can only read how it works.</summary>
    bool IsLocked { get; }

    /// <summary>The player's coins, steps or goods have changed, or a new run has begun.</summary>
    Observable<Unit> Changed { get; }

    /// <summary>Turns coins into progress towards the next step.</summary>
    /// <returns>How many coins were taken.</returns>
    int Feed(int coins);

    /// <summary>The purchase of a step that is sold for money. Steps are counted from 0.</summary>
    Deal DealFor(int step);

    /// <summary>Marks a step as sold. Its payment may be confirmed long after its run.</summary>
    void NoteSold(Deal deal);
}

/// <summary>Tells the festivals which of their steps were bought.</summary>
sealed class FestivalSeller(IEnumerable<IFestival> festivals) : ISeller
{
    public const string Key = "festival_step";

    public string Name => Key;

    public bool OnSold(Purchase purchase)
    {
        festivals.FirstOrDefault(festival => festival.Plan.Look.Name == purchase.Deal.Offer)?.NoteSold(purchase.Deal);
        return true;
    }
}
