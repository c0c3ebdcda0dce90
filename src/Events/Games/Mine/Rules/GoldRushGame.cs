using LiveOps;

namespace Events;

/// <summary>
/// A mountain, cut open, and a man who digs: for minutes or hours, also while the game is closed, or at once with drills. What he finds is
/// the player's as soon as the block is open.
/// </summary>
sealed partial class GoldRushGame : MiniGame<MineScreen>
{
    /// <summary>With which he begins a run.</summary>
    internal const int FirstDrills = 40;

    readonly GoldMine _mine;
    readonly OfferTriggerService _triggers;
    readonly QuestEvents _quests;
    readonly TipController _tips;
    readonly BalanceProvider _drills, _nuggets;
    MineField _rehearsed;

    public GoldRushGame(
        GameDesk desk, GoldMine mine, OfferTriggerService triggers, QuestEvents quests, TipController tips, ExchangeDesk trade) : base(Definition, desk)
    {
        Exchange = new(Event, mine.Number, trade);
        (_mine, _triggers, _quests, _tips) = (mine, triggers, quests, tips);
        (_drills, _nuggets) = (desk.Stats.Get(RewardId.CurrencyDrill), desk.Stats.Get(RewardId.CurrencyGoldNugget));
    }

    /// <summary>The block that a reminder is about. Whoever follows it finds there what can be done about it.</summary>
    public Cell? Called { private get; set; }

    /// <summary>Where nuggets buy goods.</summary>
    public Exchange Exchange { get; }

    public override bool HasNews => _mine.Call != MineCall.None;

    protected override RewardContext? Context => RewardContext.GoldRush;

    internal bool HasLastChance => Event.LastRun != 0 && !RunningEvents.Have(Definition) && Event.State.CurrentValue is (CalendarEventState.Inactive or CalendarEventState.StartingSoon)
        && PrefsManager.GetInt(GoldRushKeys.LastChance) != Event.LastRun && Exchange.HasTrade;

    MineScreen Page => Desk.Ui.GetWindow<MineScreen>();

    public override void OnAwake()
    {
        base.OnAwake();
        Event.Expired += SendTrades;
        Event.Begun += _ =>
        {
            _mine.Begin();
            _drills.Add(FirstDrills);
        };
        Event.Returned += _mine.Return;
    }

    /// <summary>
    /// The event is over, and whoever has nuggets left can spend them, once. What he doesn't spend is traded for him. Ends when he is through, or when
    /// there is nothing for him.
    /// </summary>
    public async Task OfferLastChanceAsync(CancellationToken token)
    {
        // Whatever else is said about the end comes first.
        if (HasLastChance)
            await Wait.Until(() => Desk.Ui.OpenedWindows.All(window => window is GameScreen or PoolableWindow), token);
        if (!HasLastChance)
            return;
        var (run, window) = (Event.LastRun, Desk.Ui.GetWindow<ExchangeWindow>());
        Exchange.IsLastChance = true;
        using var mine = Desk.Contexts.Reopen(RewardContext.GoldRush);
        try
        {
            window.Open(Exchange);
            await window.WaitClosed(token);
        }
        finally
        {
            Exchange.IsLastChance = false;
        }
        if (Event.LastRun == run)
            SendTrades(run);
    }

    /// <summary>Whoever has been asked what he wants for his nuggets isn't asked again.</summary>
    void SendTrades(int run) => PrefsManager.Together(() =>
    {
        PrefsManager.SetInt(GoldRushKeys.LastChance, run);
        SendTrades(run, Exchange);
    });

    /// <summary>Straight down. Whoever has the drills doesn't wait.</summary>
    public override Task<bool> StepAsync(CancellationToken token) => _mine switch
    {
        { IsThrough: true } => TakeOutAsync(token),
        { Digging: { } block } => DrillAsync(block, token),
        { CanLeave: true } => LeaveAsync(token),
        { Field: var field } => DigAsync(field.Places.Last(place => MinePlan.CanDig(field, place)), token),
    };

    /// <summary>Whoever is shown how to dig can finish this block, whatever he has done with his drills.</summary>
    public void PayFirstBlock(Cell block) => _drills.SetAtLeast(_mine.PriceOf(block));

    protected override void Prepare()
    {
        Event.Report("tap_gold_rush_icon");
        _rehearsed = _mine.Field;
    }

    protected override object Rehearse() => MineScreen.Rehearse(_rehearsed);

    /// <summary>What he was digging when the event ended is on the house.</summary>
    protected override IReadOnlyList<Reward> TakeRest()
    {
        if (_mine.Digging is not { } block)
            return [];
        var found = _mine[block];
        _mine.Open(block);
        _nuggets.Add(found.Nuggets);
        return found.Prizes;
    }

    Task<bool> DigAsync(Cell block, CancellationToken token) => TakeAsync(() =>
    {
        if (_mine.Digging is not null || !MinePlan.CanDig(_mine.Field, block))
            return null;
        _mine.Dig(block);
        Report("dig_started", block);
        Tell(TriggerType.StartBlockDigging, _mine.NumberOf(block));
        return new(show =>
        {
            Refresh(Page);
            return Page.Show.WalkAsync(block, show);
        });
    }, token);

    Task<bool> DrillAsync(Cell block, CancellationToken token) => TakeAsync(() =>
    {
        var price = _mine.PriceOf(block);
        if (_drills.CurrentAmount < price || (_mine.Digging ?? block) != block || !MinePlan.CanDig(_mine.Field, block))
            return null;
        _drills.Spend(price);
        if (_mine.Digging is null)
            Report("dig_started", block);
        return Open(block, Page.Show.DrillAsync, price);
    }, token);

    Task<bool> TakeOutAsync(CancellationToken token) =>
        TakeAsync(() => _mine is { IsThrough: true, Digging: { } block } ? Open(block, Page.Show.BreakAsync) : null, token);

    Task<bool> LeaveAsync(CancellationToken token) => TakeAsync(() =>
    {
        if (!_mine.CanLeave)
            return null;
        Event.Report("finish_gold_rush_level", _mine.Describe());
        _mine.Leave();
        Event.Report("start_gold_rush_level", ("level", _mine.Plan.Number));
        _quests.OnBattlePassEventLevelGot(ConcreteCalendarEventType.GoldRush, _mine.Plan.Number);
        return new(show => Page.Show.LeaveAsync(_mine.Field, show));
    }, token);

    /// <summary>Nuggets are his at once: they would be worth nothing if the event ended while they fly.</summary>
    Turn Open(Cell block, Func<Cell, CancellationToken, Task> show, int price = 0)
    {
        var found = _mine[block];
        _mine.Open(block, price);
        if (price > 0)
            Report("dig_skipped", block, "drills");
        Report("reward_collected", block);
        _nuggets.Add(found.Nuggets);
        _quests.OnGoldRushCellDug();
        var known = Desk.Offers.Running;
        Tell(TriggerType.BlockDestroyed, _mine.NumberOf(block));
        _surprise = Desk.Offers.Running.Except(known).FirstOrDefault(IsOwn) ?? _surprise;
        return new(token =>
        {
            // There is nothing more to say about it.
            Page.Bubble.Close();
            Page.Found = found.Nuggets;
            return show(block, token);
        }, found.Prizes) { From = _ => Page.PlaceOf(block).Node };
    }

    void Report(string action, Cell block, string currency = "none") =>
        Event.Report("gold_rush_progress", [("action_type", action), ("currency", currency), .. _mine.Describe(block)]);

    void Tell(TriggerType trigger, params IReadOnlyList<int> what) => _triggers.Tell(trigger, new(Definition.ExternalId, what));
}
