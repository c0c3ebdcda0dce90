using LiveOps;
using R3;

namespace Events;

/// <summary>
/// A mountain, cut open, and a man who digs: for minutes or hours, also while the game is closed, or at once with drills. What he finds is
/// the player's as soon as the block is open.
/// </summary>
sealed partial class GoldRushGame : MiniGame<MineScreen>
{
    /// <summary>With which he begins a run.</summary>
    const int FirstDrills = 8;

    internal static readonly EventDefinition Definition = new(
        "Gold Rush", ConcreteCalendarEventType.GoldRush, "gold-rush", new(GoldRushKeys.Run, GoldRushKeys.Number, PrefKeys.GoldRushAnnounceLastShownIndex))
    {
        Data = new GoldRushPrefKeyAttribute(), Documents = 2,
    };

    readonly GoldMine _mine;
    readonly OfferTriggerService _triggers;
    readonly QuestEvents _quests;
    readonly RewardContextService _contexts;
    readonly TipController _tips;
    readonly BalanceProvider _drills, _nuggets;
    MineField _rehearsed;

    public GoldRushGame(
        GameDesk desk, GoldMine mine, OfferTriggerService triggers, QuestEvents quests, RewardContextService contexts, TipController tips, ExchangeDesk trade) : base(Definition, desk)
    {
        Exchange = new(ExchangePlan.GoldRush, Event, mine.Number, trade);
        (_mine, _triggers, _quests, _contexts, _tips) = (mine, triggers, quests, contexts, tips);
        (_drills, _nuggets) = (desk.Stats.Get(RewardId.CurrencyDrill), desk.Stats.Get(RewardId.CurrencyGoldNugget));
    }

    /// <summary>Where nuggets buy goods.</summary>
    public Exchange Exchange { get; }

    MineScreen Page => Desk.Ui.GetWindow<MineScreen>();

    public override void OnAwake()
    {
        base.OnAwake();
        Event.Begun += _ =>
        {
            _mine.Begin();
            _drills.Add(FirstDrills);
        };
        // Drills and passes that come between two runs wait for the next one.
        Desk.Level.Own(Event.State.Subscribe(state =>
        {
            if (state == CalendarEventState.Active)
                _contexts.OnContextStarted(RewardContext.GoldRush);
            else
                _contexts.OnContextEnded(RewardContext.GoldRush);
        }));
    }

    /// <summary>The event is over, and whoever has nuggets left can spend them, once. Ends when he has, or when there is nothing for him.</summary>
    public async Task OfferLastChanceAsync(CancellationToken token)
    {
        if (Event.LastRun == 0 || Event.State.CurrentValue is not (CalendarEventState.Inactive or CalendarEventState.StartingSoon)
            || PrefsManager.GetInt(GoldRushKeys.LastChance) == Event.LastRun)
            return;
        var (run, window) = (Event.LastRun, Desk.Ui.GetWindow<ExchangeWindow>());
        Exchange.IsLastChance = true;
        _contexts.OnContextStarted(RewardContext.GoldRush);
        try
        {
            if (!Exchange.Goods.Any(good => good.Price > 0 && Exchange.CanBuy(good)))
                return;
            window.Open(Exchange);
            await window.WaitClosed(token);
            PrefsManager.SetInt(GoldRushKeys.LastChance, run);
        }
        finally
        {
            Exchange.IsLastChance = false;
            if (Event.State.CurrentValue != CalendarEventState.Active)
                _contexts.OnContextEnded(RewardContext.GoldRush);
        }
    }

    /// <summary>Straight down. Whoever has the drills doesn't wait.</summary>
    public override Task<bool> StepAsync(CancellationToken token) => _mine switch
    {
        { IsThrough: true } => TakeOutAsync(token),
        { Digging: { } block } => DrillAsync(block, token),
        { CanLeave: true } => LeaveAsync(token),
        { Field: var field } => DigAsync(field.Places.Last(place => MinePlan.CanDig(field, place)), token),
    };

    protected override void Prepare() => _rehearsed = _mine.Field;

    protected override object Rehearse() => MineScreen.Rehearse(_rehearsed);

    /// <summary>What he was digging when the event ended is on the house.</summary>
    protected override IReadOnlyList<Reward> TakeRest()
    {
        if (_mine.Digging is not { } block)
            return [];
        var found = _mine[block];
        _mine.Open(block);
        _nuggets.Add(found.Nuggets);
        return found.Prize is { } prize ? [prize] : [];
    }

    Task<bool> DigAsync(Cell block, CancellationToken token) => ActAsync(() =>
    {
        if (_mine.Digging is not null || !MinePlan.CanDig(_mine.Field, block))
            return null;
        _mine.Dig(block);
        Tell(TriggerType.StartBlockDigging, _mine.NumberOf(block));
        return new(show => Page.Show.WalkAsync(block, show));
    }, token);

    Task<bool> DrillAsync(Cell block, CancellationToken token) => ActAsync(() =>
    {
        var price = _mine.PriceOf(block);
        if (_drills.CurrentAmount < price || (_mine.Digging ?? block) != block || !MinePlan.CanDig(_mine.Field, block))
            return null;
        _drills.Spend(price);
        return Open(block, Page.Show.DrillAsync);
    }, token);

    Task<bool> TakeOutAsync(CancellationToken token) =>
        ActAsync(() => _mine is { IsThrough: true, Digging: { } block } ? Open(block, Page.Show.BreakAsync) : null, token);

    Task<bool> LeaveAsync(CancellationToken token) => ActAsync(() =>
    {
        if (!_mine.CanLeave)
            return null;
        _mine.Leave();
        _quests.OnBattlePassEventLevelGot(ConcreteCalendarEventType.GoldRush, _mine.Plan.Number);
        return new(show => Page.Show.LeaveAsync(_mine.Field, show));
    }, token);

    /// <summary>Nuggets are his at once: they would be worth nothing if the event ended while they fly.</summary>
    Turn Open(Cell block, Func<Cell, CancellationToken, Task> show)
    {
        var found = _mine[block];
        _mine.Open(block);
        _nuggets.Add(found.Nuggets);
        _quests.OnGoldRushCellDug();
        Tell(TriggerType.BlockDestroyed, _mine.NumberOf(block));
        return new(token => show(block, token), found.Prize is { } prize ? [prize] : []) { From = _ => Page.PlaceOf(block).Node };
    }

    async Task<bool> ActAsync(Func<Turn?> decide, CancellationToken token)
    {
        _acts++;
        try
        {
            return await TakeAsync(decide, token);
        }
        finally
        {
            _acts--;
        }
    }

    void Tell(TriggerType trigger, params IReadOnlyList<int> what) => _triggers.Tell(trigger, new(Definition.ExternalId, what));
}
