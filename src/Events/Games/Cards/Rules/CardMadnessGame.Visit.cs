using R3;

namespace Events;

// What happens at the table.
partial class CardMadnessGame
{
    /// <summary>Things that she can say about the same, and parts of the rules.</summary>
    const int Reactions = 6, Rules = 4;

    /// <summary>What lies on the table, as it was dealt. None where a bomb was.</summary>
    Reward?[] _lying = [];

    /// <summary>The cards lie face down, and nobody will tell which is which.</summary>
    bool _isMixed;

    int _rule;

    /// <summary>Decks that the page has seen won.</summary>
    int _seen;

    /// <summary>Has its turn when a whole deck is won.</summary>
    internal Func<CardTable, CancellationToken, Task>? DeckWon { get; set; }

    protected override Task ArriveAsync(CardMadnessGameScreen page, CancellationToken token)
    {
        (_lying, _isMixed, _seen) = ([], false, _cards.Level.CurrentValue);
        Refresh();
        return page.Table.OpenAsync(token);
    }

    protected override async Task RefreshAsync(CardMadnessGameScreen page, CancellationToken token)
    {
        Refresh();
        var (seen, level) = (_seen, _cards.Level.CurrentValue);
        _seen = level;
        if (level > seen && DeckWon is { } next)
            await next(page.Table, token);
    }

    /// <summary>Lays out what is next.</summary>
    protected override Task RestAsync(CardMadnessGameScreen page, CancellationToken token) =>
        _cards switch { { IsStarted: false } => InviteAsync(token), { IsLost: true } => MournAsync(token), _ => DealAsync(token) };

    protected override IDisposable Listen(CardMadnessGameScreen page, CancellationToken token)
    {
        var table = page.Table;
        return new CompositeDisposable(
            table.Quests.Clicks.Subscribe(_ => Desk.Ui.GetWindow<EventQuestsPopup>().Open(Quests)),
            table.Shop.Clicks.Subscribe(_ => Desk.Ui.GetWindow<ExchangeWindow>().Open(Exchange)),
            table.Info.Clicks.Subscribe(_ => Explain()),
            table.Tokens.Plus!.Clicks.Subscribe(_ => Trade(SellTokensAsync)),
            table.Shield.Clicks.Subscribe(_ =>
            {
                if (_cards.Shields > 0)
                    _tips.ShowTip("cards_shield_there", table.Shield.Rect, TipDirection.Down);
                else if (_cards.IsLost || _isMixed && _lying is not [])
                    _tips.ShowTip("cards_shield_late", table.Shield.Rect, TipDirection.Down);
                else
                    Trade(SellShieldAsync);
            }),
            Quests.Ready.Subscribe(ready => table.Quests.Badge.Count = ready),
            Exchange.Changed.Prepend(Unit.Default).Subscribe(_ => table.Shop.Badge.Count = Exchange.Goods.Count(Exchange.CanBuy)));
    }

    /// <summary>She is busy with something else, or has time for him.</summary>
    void Trade(Func<CancellationToken, Task> wish)
    {
        if (IsIdle)
            Wish(wish);
    }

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
    async Task InviteAsync(CancellationToken token)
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
        Wish(CanPlay ? StartAsync : SellTokensAsync);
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
                Wish(LeaveAsync);
                return;
            }
            _isMixed = true;
            await table.ShuffleAsync([.. Mix(_lying.Length)], .62f - .07f * _cards.Round, token);
        }
        var place = await table.PickAsync(token);
        Wish(on => PickAsync(place, on));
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
                Wish(GoOnAsync);
                return;
            }
            table.Say("cards_lose_sure");
            table.Offer(table.Stay, table.Sure);
            if (await Flow.Race(token, table.Stay.NextClick, table.Sure.NextClick) == 0)
                continue;
            Wish(LoseAsync);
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
