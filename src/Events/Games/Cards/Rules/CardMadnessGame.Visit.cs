using R3;

namespace Events;

// What happens at the table.
partial class CardMadnessGame
{
    /// <summary>Things that she can say about the same, and parts of the rules.</summary>
    const int Reactions = 6, Rules = 4;

    readonly Signal<Func<CancellationToken, Task>> _wish = new();

    /// <summary>What lies on the table, as it was dealt. None where a bomb was.</summary>
    Reward?[] _lying = [];

    /// <summary>The cards lie face down, and nobody will tell which is which.</summary>
    bool _isMixed;

    int _rule;

    /// <summary>Has its turn when a whole deck is won.</summary>
    internal Func<CardTable, CancellationToken, Task>? DeckWon { get; set; }

    protected override async Task PlayAsync(CardMadnessGameScreen page, CancellationToken token)
    {
        Event.JoinAsync().Detach();
        (_lying, _isMixed, IsIdle) = ([], false, false);
        using var buttons = Listen(page.Table);
        Refresh();
        await page.Table.OpenAsync(token);
        while (true)
        {
            var level = _cards.Level.CurrentValue;
            var wish = await AskAsync(token);
            await wish(token);
            Refresh();
            if (_cards.Level.CurrentValue > level && DeckWon is { } next)
                await next(page.Table, token);
        }
    }

    /// <summary>Lays out what is next, until the player wants something. That ends whatever is still being laid out.</summary>
    async Task<Func<CancellationToken, Task>> AskAsync(CancellationToken token)
    {
        using var laying = CancellationTokenSource.CreateLinkedTokenSource(token);
        var wish = _wish.Wait(token);
        IsIdle = true;
        (_cards switch { { IsStarted: false } => RestAsync(laying.Token), { IsLost: true } => MournAsync(laying.Token), _ => DealAsync(laying.Token) }).Detach();
        try
        {
            return await wish;
        }
        finally
        {
            IsIdle = false;
            laying.Cancel();
        }
    }

    IDisposable Listen(CardTable table) => new CompositeDisposable(
        table.Quests.Clicks.Subscribe(_ => Desk.Ui.GetWindow<EventQuestsPopup>().Open(Quests)),
        table.Shop.Clicks.Subscribe(_ => Desk.Ui.GetWindow<ExchangeWindow>().Open(Exchange)),
        table.Info.Clicks.Subscribe(_ => Explain()),
        table.Tokens.Plus!.Clicks.Subscribe(_ => _wish.Fire(SellTokensAsync)),
        table.Shield.Clicks.Subscribe(_ =>
        {
            if (_cards.Shields > 0)
                _tips.ShowTip("cards_shield_there", table.Shield.Rect, TipDirection.Down);
            else if (_cards.IsLost || _isMixed && _lying is not [])
                _tips.ShowTip("cards_shield_late", table.Shield.Rect, TipDirection.Down);
            else
                _wish.Fire(SellShieldAsync);
        }),
        Quests.Ready.Subscribe(ready => table.Quests.Badge.Count = ready),
        Exchange.Changed.Prepend(Unit.Default).Subscribe(_ => table.Shop.Badge.Count = Exchange.Goods.Count(Exchange.CanBuy)));

    void Refresh()
    {
        var table = Table;
        table.IsResting = !_cards.IsStarted;
        table.Rounds.Show(_cards.Deck.Parties.Count, _cards.Round);
        table.ShowStreak(_cards.WinStreak, _cards.StreakPercent);
        table.ShowShield(_cards.Shields);
        table.ShowBank(_cards.Bank.Select(CardPrize.Of));
        table.Price.Text = $"{Price}";
        table.Shop.Node.ActiveSelf = _cards.Level.CurrentValue > 0 || PrefsManager.HasKey(CardMadnessKeys.SecondLessonEnded);
    }

    /// <summary>Between two decks. The best of the next one lies open, for whoever wants it.</summary>
    async Task RestAsync(CancellationToken token)
    {
        var table = Table;
        if (_lying is [])
        {
            _lying = [.. _cards.Prizes.Take(3)];
            await table.DealAsync([.. _lying.Select(prize => CardPrize.Of(prize!))], token);
        }
        table.Offer(table.Start);
        table.Say(_cards.Level.CurrentValue is > 0 and var won ? "cards_deck".Localized(won + 1) : "cards_welcome");
        await table.Start.NextClick(token);
        _wish.Fire(CanPlay ? StartAsync : SellTokensAsync);
    }

    /// <summary>The cards are shown, turned and mixed. Whoever has lost sight of his may still leave before that.</summary>
    async Task DealAsync(CancellationToken token)
    {
        var table = Table;
        if (_lying is [])
        {
            (_lying, _isMixed) = ([.. _cards.Cards], false);
            await table.DealAsync([.. _lying.Select(card => CardPrize.Of(card!))], token);
        }
        if (!_isMixed)
        {
            if (_cards.Round == 1)
                table.SayAsync("cards_watch", 3, token).Detach();
            if (!await IsStaying(token))
            {
                _wish.Fire(LeaveAsync);
                return;
            }
            _isMixed = true;
            await table.ShuffleAsync([.. Mix(_lying.Length)], .62f - .07f * _cards.Round, token);
        }
        var place = await table.PickAsync(token);
        _wish.Fire(on => PickAsync(place, on));
    }

    async Task<bool> IsStaying(CancellationToken token)
    {
        var table = Table;
        while (true)
        {
            if (_cards.Bank is [])
                table.Offer(table.Go);
            else
                table.Offer(table.Go, table.Leave);
            if (await Flow.Race(token, table.Go.NextClick, table.Leave.NextClick) == 0)
                return true;
            table.Say(_cards.WinStreak > 0 ? "cards_leave_streak" : "cards_leave_sure");
            table.Offer(table.Stay, table.Sure);
            if (await Flow.Race(token, table.Stay.NextClick, table.Sure.NextClick) == 1)
                return false;
            table.Hush();
        }
    }

    /// <summary>Two change places, again and again: more and quicker from round to round, and never only back.</summary>
    IEnumerable<(int, int)> Mix(int cards)
    {
        if (cards < 2)
            yield break;
        var (random, last) = (Runtime.Current.Random, (-1, -1));
        for (var change = 0; change < 3 + _cards.Round; change++)
        {
            var one = random.Range(0, cards);
            var next = (one, Other: (one + random.Range(1, cards)) % cards);
            if (cards > 2 && (next == last || next == (last.Item2, last.Item1)))
                next.Other = 3 - next.one - next.Other;
            yield return last = next;
        }
    }

    /// <summary>The bank is lost, unless he gets another chance.</summary>
    async Task MournAsync(CancellationToken token)
    {
        var table = Table;
        while (true)
        {
            if (await HasChance(token))
            {
                _wish.Fire(GoOnAsync);
                return;
            }
            table.Say("cards_lose_sure");
            table.Offer(table.Stay, table.Sure);
            if (await Flow.Race(token, table.Stay.NextClick, table.Sure.NextClick) == 0)
                continue;
            _wish.Fire(LoseAsync);
            return;
        }
    }

    async Task ShowPrizeAsync(int place, CardPrize total, int round, CancellationToken token)
    {
        await Table.RevealAsync(place, token);
        React("successful_choice");
        await Table.BankAsync(place, total, round, token);
    }

    async Task ShowBombAsync(int place, Pick pick, CancellationToken token)
    {
        await Table.RevealAsync(place, token);
        if (pick == Pick.Defused)
        {
            await Table.DefuseAsync(place, _cards.Shields, token);
            return;
        }
        await Table.ExplodeAsync(place, token);
        React("unsuccessful_choice");
        await Wait.UnscaledSeconds(1.5, token);
    }

    async Task ShowVictoryAsync(CancellationToken token)
    {
        Table.ShowStreak(_cards.WinStreak, _cards.StreakPercent);
        React("completion");
        await Table.CheerAsync(token);
    }

    void React(string to) => Table.SayAsync($"card_madness_{to}_{Runtime.Current.Random.Range(0, Reactions)}").Detach();

    /// <summary>One thing at a time.</summary>
    void Explain() => Table.Say($"cards_rules_{_rule++ % Rules}");
}
