using R3;

namespace Events;

/// <summary>
/// The card game. Scarlett shows the cards of a round, turns them over and mixes them before the player's eyes. He takes one card in each round, and
/// can leave with all of them before the next. If he takes the bomb, he loses them all.
/// </summary>
sealed partial class CardMadnessGame : MiniGame<CardMadnessGameScreen>
{
    /// <summary>How many tokens the player has after the lesson's talk, at least.</summary>
    const int LessonTokens = 10;

    readonly CardGame _cards;
    readonly QuestEvents _facts;
    readonly TipController _tips;
    readonly FairClock _clock;
    readonly MAds _ads;
    readonly BalanceProvider _tokens;
    readonly RewardPresenter _prizes;

    public CardMadnessGame(
        GameDesk desk, CardGame cards, QuestEvents facts, TipController tips, FairClock clock, ExchangeDesk trade, EventQuestDesk jobs, RewardPresenter prizes) : base(Definition, desk)
    {
        Exchange = new(Event, cards.Level, trade);
        (_cards, _facts, _tips, _clock, _ads, _tokens, _prizes) = (cards, facts, tips, clock, trade.Ads, desk.Stats.Get(RewardId.CurrencyCardMadnessToken), prizes);
        Quests = new(Event, jobs);
    }

    /// <summary>Where tokens buy goods.</summary>
    public Exchange Exchange { get; }

    /// <summary>The quests that pay in tokens.</summary>
    public EventQuests Quests { get; }

    public bool CanPlay => _tokens.CurrentAmount >= Price;
    public bool IsPlaying => _cards.IsStarted;
    public override bool HasNews => IsPlaying || CanPlay || Quests.Ready.CurrentValue > 0 || HasShop && Exchange.HasNews;

    protected override RewardContext? Context => RewardContext.CardMadness;

    CardTable Table => Desk.Ui.GetWindow<CardMadnessGameScreen>().Table;

    int Price => _cards.Deck.EnterPriceInTokens;

    /// <summary>Whoever takes tokens comes to the table when the player first wins a deck.</summary>
    bool HasShop => _cards.Level.CurrentValue > 0 || PrefsManager.GetBool(CardMadnessKeys.SecondLessonEnded);

    /// <summary>The events that are on, whose coins are among the prizes.</summary>
    IEnumerable<EventDefinition> Beside =>
        from live in Desk.Calendar.Events where live.State.CurrentValue == CalendarEventState.Active select live.Definition;

    public override void OnAwake()
    {
        base.OnAwake();
        Event.Ended += run => SendTrades(run, Exchange);
        Event.Begun += _ =>
        {
            _cards.Begin();
            // For the first deck. The first job pays for more.
            _tokens.Add(Price);
        };
        Event.Returned += _cards.Return;
        Quests.OnAwake();
    }

    /// <summary>Makes sure that the player can pay for the deck that the lesson begins.</summary>
    public void PayFirstDeck() => _tokens.SetAtLeast(Math.Max(LessonTokens, Price));

    /// <summary>Plays each deck to its end, with random cards.</summary>
    public override async Task<bool> StepAsync(CancellationToken token)
    {
        if (!IsIdle)
            await Wait.Until(() => IsIdle, token);
        var done = new TaskCompletionSource<bool>();
        Wish(async on => done.SetResult(await Play(on)));
        return await done.Task;

        Task<bool> Play(CancellationToken on) => _cards switch
        {
            { IsStarted: false } => StartAsync(on),
            { IsLost: false } => PickAsync(_lying.Index().Where(card => card.Item is not null).ToArray().RandomElement().Index, on),
            { Chances: > 0 } => GoOnAsync(on),
            _ => LoseAsync(on),
        };
    }

    protected override object Rehearse() => CardMadnessGameScreen.Rehearse();

    /// <summary>If the event ends during a deck, the player gets his bank, or nothing after a bomb.</summary>
    protected override IReadOnlyList<Reward> TakeRest()
    {
        Quests.Collect();
        return _cards.End(Beside);
    }

    Task<bool> StartAsync(CancellationToken token) => TakeAsync(() => _cards.IsStarted ? null : _tokens.TryPay(Price, new("card_madness", detail: "enter_game"), () =>
    {
        _cards.Start();
        Report("progress");
        _lying = [];
        return new Turn(Table.CollectAsync);
    }), token);

    /// <param name="place">The card's place, as it was dealt.</param>
    Task<bool> PickAsync(int place, CancellationToken token) => TakeAsync(() =>
    {
        if (_cards is not { IsStarted: true, IsLost: false } || _lying[place] is not { } card)
            return null;
        var steps = _cards.Steps;
        var (pick, round) = (_cards.Take(card), _cards.Round);
        _lying[place] = null;
        if (_cards.Steps > steps)
            _facts.OnBattlePassEventLevelGot(ConcreteCalendarEventType.CardMadness, _cards.Steps);
        if (pick == Pick.Defused)
            Report("shield_offer", ("action", "spend"), ("type", ""));
        if (pick is Pick.Defused or Pick.Bomb)
            return new(show => ShowBombAsync(place, pick, show));
        // Frames are never added up, not even with themselves.
        var total = _cards.Bank.FirstOrDefault(card.CanMerge) ?? card;
        // The round is over, even if its show is broken off.
        _lying = [];
        if (pick == Pick.Prize)
        {
            _facts.OnCardMadnessRoundAchieved(round);
            Report("progress");
            return new(show => ShowPrizeAsync(place, CardPrize.Of(total), round, show));
        }
        var (rounds, streak) = (_cards.Deck.Parties.Count, _cards.WinStreak);
        _facts.OnCardMadnessRoundAchieved(rounds);
        var won = _cards.End(Beside);
        _facts.OnCardMadnessCompleted(_cards.Level.CurrentValue);
        return TakeHome(won, async show =>
        {
            await ShowPrizeAsync(place, CardPrize.Of(total), rounds, show);
            await ShowVictoryAsync(isLonger: _cards.WinStreak > streak, show);
        });
    }, token);

    /// <summary>Leaves with the bank.</summary>
    Task<bool> LeaveAsync(CancellationToken token) => TakeAsync(() =>
    {
        if (_cards is not { IsStarted: true, IsLost: false, Bank.Count: > 0 })
            return null;
        _lying = [];
        Report("claim_reward");
        ReportEnd();
        return TakeHome(_cards.End(Beside), async show =>
        {
            React("leave_choice");
            await Table.LeaveAsync(show);
        });
    }, token);

    /// <summary>Uses a chance after a bomb.</summary>
    Task<bool> GoOnAsync(CancellationToken token) => TakeAsync(() =>
    {
        if (_cards is not { IsLost: true, Chances: > 0 })
            return null;
        _cards.TakeChance();
        return new(_ => Task.CompletedTask);
    }, token);

    Task<bool> LoseAsync(CancellationToken token) => TakeAsync(() =>
    {
        if (!_cards.IsLost)
            return null;
        _lying = [];
        ReportEnd();
        _cards.End([]);
        return new(Table.LoseAsync);
    }, token);

    /// <summary>Writes how far the player came in a deck that he doesn't win. His win streak ends with it.</summary>
    void ReportEnd() => Report("progress", ("win_streak", 0));

    void Report(string what, params IEnumerable<(string, object?)> details) => Event.Report($"card_madness_{what}",
    [
        ("level_number", _cards.Level.CurrentValue), ("step_number", _cards.Round), ("attempt_number", _cards.Attempts), ("win_streak", _cards.WinStreak),
        ("id_event", Event.RunName), ("event_number", Event.Number), .. details,
    ]);

    /// <summary>A deck ends with a page of all that it has brought.</summary>
    Turn TakeHome(IReadOnlyList<Reward> won, Func<CancellationToken, Task> show) => new(show, won)
    {
        Give = () =>
        {
            var page = _prizes.ShowPromised(Definition.Name!, [.. won.ByRarity()]);
            Table.ShowBank([]);
            return page;
        },
    };
}
