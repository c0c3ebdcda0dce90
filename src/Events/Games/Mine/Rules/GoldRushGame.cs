using LiveOps;
using R3;

namespace Events;

/// <summary>
/// The mine game. The miner digs a block for minutes or hours, even while the game is closed, or at once with drills. What is in the block is the
/// player's as soon as it is open.
/// </summary>
sealed partial class GoldRushGame : MiniGame<MineScreen>
{
    /// <summary>How many drills the lesson gives at least.</summary>
    internal const int LessonDrills = 6;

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

    /// <summary>Where nuggets buy goods.</summary>
    public Exchange Exchange { get; }

    /// <summary>The salesman waits for a new player's second block.</summary>
    public bool IsTradeOpen => _mine.IsWellBegun || PrefsManager.GetBool(GoldRushKeys.TradeLessonEnded);

    public override bool HasNews => _mine.Call != MineCall.None;

    protected override RewardContext? Context => RewardContext.GoldRush;

    internal bool HasLastChance => Event.LastRun != 0 && !RunningEvents.Have(Definition) && Event.State.CurrentValue is (CalendarEventState.Inactive or CalendarEventState.StartingSoon)
        && PrefsManager.GetInt(GoldRushKeys.LastChance) != Event.LastRun && Exchange.HasTrade;

    MineScreen Page => Desk.Ui.GetWindow<MineScreen>();

    public override void OnAwake()
    {
        base.OnAwake();
        Event.Expired += SendTrades;
        Event.Begun += _ => _mine.Begin();
        Event.Returned += _mine.Return;
        // Offers are also sold on the highway, long after the player has left the mine.
        Desk.Level.Own(Desk.Offers.Bought.Subscribe(bundle => ReportLack("purchase", bundle)));
    }

    /// <summary>
    /// After the event's end, players with enough nuggets for something can spend them once more. What they don't spend is traded for them. The task
    /// ends when the player is done, or at once when there is nothing for him to do.
    /// </summary>
    public async Task OfferLastChanceAsync(CancellationToken token)
    {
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

    /// <summary>Trades the rest of the nuggets, and notes that this run's last chance is over.</summary>
    void SendTrades(int run) => PrefsManager.Together(() =>
    {
        PrefsManager.SetInt(GoldRushKeys.LastChance, run);
        SendTrades(run, Exchange);
    });

    /// <summary>Digs straight down, and uses drills where there are enough.</summary>
    public override Task<bool> StepAsync(CancellationToken token) => _mine switch
    {
        { IsThrough: true } => TakeOutAsync(token),
        { Digging: { } block } => DrillAsync(block, token),
        { CanLeave: true } => LeaveAsync(token),
        { Field: var field } => DigAsync(field.Places.Last(place => MinePlan.CanDig(field, place)), token),
    };

    /// <summary>The lesson's present: drills enough for its block, also after the miner has begun to dig it.</summary>
    public void PayFirstBlock(Cell block) => _drills.Add(Math.Max(LessonDrills, Math.Max(_mine.PriceOf(block), _mine.PriceOfDig(block))));

    protected override void Prepare()
    {
        Event.Report("tap_gold_rush_icon");
        _rehearsed = _mine.Field;
    }

    protected override object Rehearse() => MineScreen.Rehearse(_rehearsed);

    /// <summary>If the event ends while the miner is digging, the player gets what is in that block.</summary>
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
        if ((_mine.Digging ?? block) != block || !MinePlan.CanDig(_mine.Field, block))
            return null;
        var price = _mine.PriceOf(block);
        return _drills.TryPay(price, null, () =>
        {
            if (_mine.Digging is null)
                Report("dig_started", block);
            return Open(block, Page.Show.DrillAsync, price);
        });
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

    /// <summary>Opens a block. Its nuggets are added at once, since they would be lost if the event ended while they fly.</summary>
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
            // The block is open, so its bubble isn't needed any more.
            Page.Bubble.Close();
            Page.Timer.Block = null;
            Page.Found = found.Nuggets;
            return show(block, token);
        }, found.Prizes) { From = _ => Page.PlaceOf(block).Node };
    }

    void Report(string action, Cell block, string currency = "none") =>
        Event.Report("gold_rush_progress", [("action_type", action), ("currency", currency), .. _mine.Describe(block)]);

    void Tell(TriggerType trigger, params IReadOnlyList<int> what) => _triggers.Tell(trigger, new(Definition.ExternalId, what));
}
