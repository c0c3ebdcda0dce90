namespace Events;

/// <summary>
/// Victor's garden, which the player digs up in front of him. A tap is a hit, and costs a shovel. Finds and chests are saved as the player's before
/// they are shown.
/// </summary>
sealed partial class BackyardGame : MiniGame<BackyardScreen>
{
    /// <summary>
    /// How many shovels a run begins with. The first job pays 69 more: together they are enough for the whole first shelf, down to the golden
    /// chest. If you change this, change what Victor says about them.
    /// </summary>
    internal const int FirstShovels = 5;

    readonly Excavation _digs;
    readonly QuestEvents _quests;
    readonly DigReports _reports;
    readonly BackyardTalks? _talks;
    readonly TipController _tips;
    readonly BalanceProvider _shovels;
    readonly LootGenerator _loot;
    readonly AdTerms _terms;
    readonly ShovelStall _stall;
    readonly VictorsRemarks _remarks = new();
    BackyardField _rehearsed;

    public BackyardGame(
        GameDesk desk, Excavation digs, QuestEvents quests, MAnalytics analytics, IEnumerable<BackyardTalks> talks, TipController tips,
        ExchangeDesk trade, EventQuestDesk work, LootGenerator loot, AdTerms terms, ShovelStall stall) : base(Definition, desk)
    {
        Exchange = new(Event, digs.Chests, trade);
        (_digs, _quests, _talks, _tips, _loot, _terms, _stall, _shovels) = (digs, quests, talks.Only(), tips, loot, terms, stall, desk.Stats.Get(RewardId.CurrencyShovel));
        Jobs = new(Event, work);
        _reports = new(analytics, digs, _shovels, Event);
    }

    /// <summary>Where shovels buy goods.</summary>
    public Exchange Exchange { get; }

    /// <summary>The quests on the highway that pay in shovels.</summary>
    public EventQuests Jobs { get; }

    public override bool HasNews => _shovels.HasBalance && !_digs.IsOver || Jobs.Ready.CurrentValue > 0 || HasShop && Exchange.HasNews;

    protected override RewardContext? Context => RewardContext.VictorBackyard;

    /// <summary>The salesman comes with the first chest of a run.</summary>
    bool HasShop => _digs.Chests.CurrentValue > 0;

    BackyardScreen Page => Desk.Ui.GetWindow<BackyardScreen>();

    public override void OnAwake()
    {
        base.OnAwake();
        Event.Ended += run => SendTrades(run, Exchange);
        Event.Begun += _ =>
        {
            _digs.Begin();
            _shovels.Add(FirstShovels);
            Event.Report("victor_event_started");
        };
        Event.Returned += _digs.Return;
        Jobs.OnAwake();
    }

    /// <summary>Finished quests pay their shovels even if they weren't claimed, before the shovels are traded.</summary>
    protected override IReadOnlyList<Reward> TakeRest()
    {
        Jobs.Collect();
        return [];
    }

    public override Task<bool> StepAsync(CancellationToken token) => _digs.Guess() is { } cell ? DigAsync(cell, token) : Task.FromResult(false);

    protected override void Prepare()
    {
        _digs.Check();
        _rehearsed = _digs.Field;
    }

    protected override object Rehearse() => BackyardScreen.Rehearse(_rehearsed);

    /// <summary>Plays one hit. Several can be playing at once; the one that ends a bed is the last.</summary>
    async Task<bool> DigAsync(Cell cell, CancellationToken token)
    {
        var (visit, hit, remark) = (Visit, (Hit?)null, (string?)null);
        try
        {
            if (!await TakeAsync(() =>
            {
                if ((hit = Strike(cell)) is null)
                    return null;
                remark = _remarks.Next(hit);
                return new(show => ShowAsync(hit, remark, show), hit.Prizes) { From = _ => Page.Garden.Found };
            }, token))
                return false;
            // The player has left while the chest was being opened, so there is nothing more to show.
            if (token.IsCancellationRequested)
                return true;
            if (hit!.Done is not null)
                await GoOnAsync(hit.Done, token);
            else if (Turns == 0 && !_shovels.HasBalance)
                await RunOutAsync(token);
            return true;
        }
        finally
        {
            if (hit is { Done: not null })
                StayIn(visit);
        }
    }

    Hit? Strike(Cell cell)
    {
        var level = _digs.Level;
        if (IsMovingOn || !_shovels.HasBalance || _digs.Strike(cell) is not { } hit)
            return null;
        _shovels.Spend(1);
        _isOffered = false;
        _reports.Send(hit, level);
        if (hit.Done is not null)
            _movingIn = Visit;
        if (hit.Done is { HasChest: true })
        {
            _quests.OnVictorChestFound();
            _quests.OnBattlePassEventLevelGot(ConcreteCalendarEventType.VictorBackyard, _digs.Chests.CurrentValue);
        }
        return hit;
    }
}
