using R3;

namespace Events;

// What happens at the table.
partial class CardMadnessGame
{
    /// <summary>How many sentences the rules have.</summary>
    const int Rules = 4;

    readonly ScarlettLines _lines = new();

    /// <summary>The cards on the table, in the order in which they were dealt. Null where one was removed.</summary>
    Reward?[] _lying = [];

    /// <summary>The cards lie face down, and were mixed.</summary>
    bool _isMixed;

    /// <summary>The player reads the menu with all prizes.</summary>
    bool _isReading;

    int _rule;

    /// <summary>How many decks were won when the page was last refreshed.</summary>
    int _seen;

    /// <summary>Plays after the refresh in which a deck is won. For the lesson.</summary>
    internal Func<CardTable, CancellationToken, Task>? DeckWon { get; set; }

    protected override Task ArriveAsync(CardMadnessGameScreen page, CancellationToken token)
    {
        (_lying, _isMixed, _isReading, _seen) = ([], false, false, _cards.Level.CurrentValue);
        _lines.Forget();
        if (IsPlaying)
            Report("progress");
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

    /// <summary>Shows what comes next: the invitation to a deck, the next round, or the offer after a bomb.</summary>
    protected override Task RestAsync(CardMadnessGameScreen page, CancellationToken token) =>
        _isReading ? ReadAsync(token) : _cards switch { { IsStarted: false } => InviteAsync(token), { IsLost: true } => MournAsync(token), _ => DealAsync(token) };

    protected override IDisposable Listen(CardMadnessGameScreen page, CancellationToken token)
    {
        var table = page.Table;
        return new CompositeDisposable(
            table.Quests.Clicks.Subscribe(_ => Desk.Ui.GetWindow<EventQuestsPopup>().Open(Quests)),
            table.Shop.Clicks.Subscribe(_ => Desk.Ui.GetWindow<ExchangeWindow>().Open(Exchange)),
            table.Info.Clicks.Subscribe(_ => Explain()),
            table.Menu.Clicks.Subscribe(_ =>
            {
                if (table.IsMixing || !Read(!_isReading))
                    _tips.ShowTip("cards_shield_late", table.Menu.Rect, TipDirection.Down);
            }),
            table.Tokens.Plus!.Clicks.Subscribe(_ => Trade(SellTokensAsync)),
            table.Shield.Clicks.Subscribe(_ =>
            {
                if (_cards.Shields > 0)
                    _tips.ShowTip("cards_shield_there", table.Shield.Rect, TipDirection.Down);
                else if (_cards.IsLost || table.IsMixing || !Trade(SellShieldAsync))
                    _tips.ShowTip("cards_shield_late", table.Shield.Rect, TipDirection.Down);
            }),
            Quests.Ready.Subscribe(ready => table.Quests.Badge.Count = ready),
            Exchange.Changed.Prepend(Unit.Default).Subscribe(_ => table.Shop.Badge.Count = Exchange.Goods.Count(Exchange.CanBuy)));
    }

    /// <summary>Starts a sale, unless something else is going on at the table. What Scarlett offers already is put away for it.</summary>
    /// <returns>Whether it starts.</returns>
    bool Trade(Func<CancellationToken, Task> wish)
    {
        if (!IsIdle && !Table.Refuse.CanClick)
            return false;
        if (!IsIdle)
            Table.Refuse.Click();
        Wish(wish);
        return true;
    }

    void Refresh()
    {
        var table = Table;
        table.IsResting = !_cards.IsStarted;
        table.Number = _cards.Level.CurrentValue + 1;
        table.Rounds.Prize = CardPrize.Of(_cards.Best[0]);
        table.Rounds.Show(_cards.Deck.Parties.Count, _cards.Round);
        table.ShowStreak(_cards.WinStreak, _cards.StreakPercent);
        table.ShowShield(_cards.Shields);
        table.ShowBank(_cards.Bank.Select(CardPrize.Of));
        table.Price.Text = $"{Price}";
        table.Tokens.HasGift = !_cards.IsStarted && TokenVideos.For(TokenVideo, _ads).At(_clock).Left > 0;
        table.Shop.Node.ActiveSelf = HasShop && table.IsResting;
    }

    bool Read(bool isReading) => Trade(_ =>
    {
        _isReading = isReading;
        return Task.CompletedTask;
    });

    /// <summary>Invites the player to the next deck: its best prizes lie open.</summary>
    async Task InviteAsync(CancellationToken token)
    {
        var table = Table;
        if (_lying is [])
        {
            _lying = [.. _cards.Best.Take(3)];
            await table.DealAsync([.. _lying.Select(prize => CardPrize.Of(prize!))], token);
        }
        table.Offer(table.Start);
        var next = _cards.Level.CurrentValue + 1;
        Say(next > 1 ? "cards_deck" : "cards_welcome", next);
        await table.Start.NextClick(token);
        Wish(CanPlay ? StartAsync : SellTokensAsync);
    }

    /// <summary>Shows the menu with all that the deck can give, also while it is played. A tap beside the menu closes it.</summary>
    async Task ReadAsync(CancellationToken token)
    {
        var (table, isPlaying) = (Table, IsPlaying);
        var next = isPlaying ? table.Stay : table.Start;
        table.Offer(next);
        Say("cards_menu_line");
        table.ShowMenu(_cards.Level.CurrentValue + 1, _cards.GetPrizes(Beside));
        try
        {
            if (await Flow.Race(token, next.NextClick, table.Room.NextClick) == 0 && !isPlaying)
                Wish(CanPlay ? StartAsync : SellTokensAsync);
        }
        finally
        {
            table.PutAway();
            table.Hush();
            _isReading = false;
        }
    }

    /// <summary>Shows the cards, turns them over and mixes them. Before they are mixed, the player can leave with his bank.</summary>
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
            if (_cards.Round == 1 && _lines.IsNew("cards_watch"))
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
            Say(_cards.WinStreak > 0 ? "cards_leave_streak" : "cards_leave_sure");
            table.Offer(table.Stay, table.Sure);
            if (await Flow.Race(token, table.Stay.NextClick, table.Sure.NextClick) == 1)
                return false;
            table.Hush();
        }
    }

    /// <summary>Chooses pairs of cards that change places. There are more changes in each round, and no pair simply changes back.</summary>
    IEnumerable<(int, int)> Mix(int cards)
    {
        if (cards < 2)
            yield break;
        var (random, last) = (Runtime.Current.Random, (-1, -1));
        for (var change = 0; change < 3 + _cards.Round; change++)
        {
            var one = random.Range(0, cards);
            var other = (one + random.Range(1, cards)) % cards;
            // There are three cards at most, so only one is left to take the other's place.
            if (cards > 2 && ((one, other) == last || (other, one) == last))
                other = 3 - one - other;
            last = (one, other);
            yield return last;
        }
    }

    /// <summary>After a bomb, the player can have another chance, or lose the bank.</summary>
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
            Say("cards_lose_sure");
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
        // For the last card of a deck, she has other words.
        if (_cards.IsStarted)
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

    /// <param name="isLonger">Whether the win streak has grown with this deck.</param>
    async Task ShowVictoryAsync(bool isLonger, CancellationToken token)
    {
        React("completion");
        await Table.CheerAsync(token);
        if (isLonger)
            await Table.RaiseStreakAsync(_cards.WinStreak, _cards.StreakPercent, token);
    }

    /// <summary>Removes either the bomb or all other cards, for the debug menu.</summary>
    internal void Leave(bool bomb)
    {
        foreach (var (place, card) in _lying.Index())
            if (card is not null && CardGame.IsBomb(card) != bomb)
            {
                _lying[place] = null;
                Table.Remove(place);
            }
    }

    /// <summary>Wins the deck, for the debug menu.</summary>
    internal void Win() => Wish(async token =>
    {
        // After a bomb, a new deck is begun.
        if (_cards.IsLost)
            _cards.End([]);
        if (!_cards.IsStarted)
            _cards.Start();
        while (_cards.Round < _cards.Deck.Parties.Count - 1)
            _cards.Take(Right(_cards.Cards));
        Refresh();
        _lying = [.. _cards.Cards];
        await Table.DealAsync([.. _lying.Select(card => CardPrize.Of(card!))], token);
        await PickAsync(Array.IndexOf(_lying, Right(_lying!)), token);

        static Reward Right(IEnumerable<Reward> dealt) => dealt.First(card => !CardGame.IsBomb(card));
    });

    void React(string to) => Table.SayAsync(_lines.React(to)).Detach();

    void Say(string line, params object[] values)
    {
        if (_lines.IsNew(line))
            Table.Say(line.Localized(values));
    }

    /// <summary>Says the next sentence of the rules.</summary>
    void Explain() => Table.Say($"cards_rules_{_rule++ % Rules}");
}
