using R3;

namespace Events;

/// <summary>
/// The card game as the player has it: his deck, what lies in the bank, and what protects it. Whoever changes it saves that together with the
/// price, before any card moves.
/// </summary>
public sealed class CardGame(MRemoteConfig remote, CollectionChoice collection, IEnumerable<IOperationCards> cells)
{
    /// <summary>Both are worth two gems.</summary>
    const int BourbonForACell = 14;

    readonly ReactiveProperty<int> _level = new(PrefsManager.GetRecord<Record>(CardMadnessKeys.Game).Level);
    Record _record = PrefsManager.GetRecord<Record>(CardMadnessKeys.Game);
    CardMadnessGameConfig? _numbers;

    /// <summary>Of the last run that has begun.</summary>
    public CardMadnessGameConfig Numbers => _numbers ??=
        CardMadnessGameConfig.Load(remote, RunningEvents.DocumentsOf(CardMadnessGame.Definition));

    /// <summary>Decks that he has won in this run.</summary>
    public ReadOnlyReactiveProperty<int> Level => _level;

    public CardMadnessGameConfig.Deck Deck => Numbers.GetDeckConfig(_record.Level);

    /// <summary>He has paid for the deck, and plays it.</summary>
    public bool IsStarted => _record.IsStarted;

    /// <summary>The last card was a bomb. Only another chance saves the bank.</summary>
    public bool IsLost => _record.IsLost;

    /// <summary>Rounds of the deck that are won. A shorter deck, sent meanwhile, leaves him its last one.</summary>
    public int Round => Math.Min(_record.Round, Deck.Parties.Count - 1);

    public IReadOnlyList<Reward> Bank => _record.Bank;
    public int Shields => _record.Shields;
    public int Chances => _record.Chances;

    /// <summary>The first of each in a run is there for a commercial.</summary>
    public bool IsShieldFree => !_record.HadFreeShield;

    public bool IsChanceFree => !_record.HadFreeChance;

    /// <summary>His way through the event: each round that he wins for the first time since he last won a whole deck is a step.</summary>
    public int Steps => _record.Steps;

    /// <summary>Decks that he has won in a row.</summary>
    public int WinStreak => _record.WinStreak;

    /// <summary>Games that he has begun since he last won a whole deck.</summary>
    public int Attempts => _record.Attempts;

    /// <summary>What they add to some prizes.</summary>
    public int StreakPercent => (int)MathF.Round((Numbers.GetMultiplier(WinStreak) - 1) * 100);

    /// <summary>What is dealt now. They take turns in where they lie; bombs that he got rid of stay away.</summary>
    public IReadOnlyList<Reward> Cards
    {
        get
        {
            var (cards, gone) = (Deck.GetCards(Round), _record.Defused);
            var first = (_record.Level + Round) % cards.Count;
            return [.. cards.Skip(first).Concat(cards.Take(first)).Where(card => !IsBomb(card) || gone-- <= 0).Select(Deal)];
        }
    }

    /// <summary>The best that the deck has, one of each kind.</summary>
    public IReadOnlyList<Reward> Best => [.. Enumerable.Range(0, Deck.Parties.Count).Reverse().SelectMany(Deck.GetCards).Where(card => !IsBomb(card)).Select(Deal).DistinctBy(card => card.ID)];

    public static bool IsBomb(Reward card) => card.ID == RewardId.CurrencyCardMadnessBomb;

    /// <summary>A new run begins with its own decks. What protects him, he keeps: it may have been paid for.</summary>
    public void Begin()
    {
        (_record, _numbers) = (new() { Shields = Shields, Chances = Chances }, null);
        Save();
    }

    /// <summary>The run that was on before is on again.</summary>
    public void Return()
    {
        var record = PrefsManager.GetRecord<Record>(CardMadnessKeys.Game);
        (record.Shields, record.Chances) = (Shields, Chances);
        (_record, _numbers) = (record, null);
        Save();
    }

    public void Start()
    {
        _record.IsStarted = true;
        _record.Attempts++;
        Save();
    }

    public Pick Take(Reward card)
    {
        var pick = !IsBomb(card) ? Pick.Prize : Shields > 0 ? Pick.Defused : Pick.Bomb;
        if (pick == Pick.Prize)
        {
            _record.Bank = [.. _record.Bank.Append(card).Summed()];
            (_record.Round, _record.Defused) = (Round + 1, 0);
            if (_record.Steps % Deck.Parties.Count < _record.Round)
                _record.Steps++;
        }
        else if (pick == Pick.Defused)
            (_record.Shields, _record.Defused) = (Shields - 1, _record.Defused + 1);
        else
            _record.IsLost = true;
        Save();
        return pick == Pick.Prize && _record.Round >= Deck.Parties.Count ? Pick.LastPrize : pick;
    }

    /// <summary>The bomb hasn't happened.</summary>
    public void TakeChance()
    {
        (_record.Chances, _record.IsLost, _record.Defused) = (Chances - 1, false, _record.Defused + 1);
        Save();
    }

    public void AddShields(int amount)
    {
        _record.Shields += amount;
        Save();
    }

    public void AddChances(int amount)
    {
        _record.Chances += amount;
        Save();
    }

    public void NoteFreeShield()
    {
        _record.HadFreeShield = true;
        Save();
    }

    public void NoteFreeChance()
    {
        _record.HadFreeChance = true;
        Save();
    }

    /// <summary>The game is over, however it went. What protects him, he keeps.</summary>
    /// <param name="beside">Events that run meanwhile, for whose coins the deck has a place.</param>
    /// <returns>What he takes home: the bank, or nothing after a bomb.</returns>
    public IReadOnlyList<Reward> End(IEnumerable<EventDefinition> beside)
    {
        IReadOnlyList<Reward> won = !IsStarted || IsLost ? [] : [.. _record.Bank, .. beside.Select(Deck.GetLoot).OfType<Reward>().Select(Deal)];
        if (IsStarted && _record.Round >= Deck.Parties.Count)
            (_record.Level, _record.Attempts, _record.WinStreak) = (_record.Level + 1, 0, Numbers.HasStreaks ? Math.Min(WinStreak + 1, Numbers.WinStreakCap) : 0);
        else
            _record.WinStreak = 0;
        (_record.IsStarted, _record.IsLost, _record.Round, _record.Defused, _record.Bank) = (false, false, 0, 0, []);
        Save();
        return won;
    }

    /// <summary>What he wins is as large as it was when he saw it, whatever becomes of his streak until he has it.</summary>
    Reward Deal(Reward prize) => WinStreakFactor.Enlarge(Suit(prize), StreakPercent, Numbers.IsScalable);

    /// <summary>He plays only for what he can use. A collector of cars has no workshop, and no use for charging cells before he has a card that takes them.</summary>
    Reward Suit(Reward prize) => prize.ID == RewardId.CurrencyChargingCell && collection.IsCars && cells.Only() is not { HasAny: true }
        ? prize.TurnedInto(RewardId.CurrencyBourbon, RewardType.Currency, prize.GetIntAmount() * BourbonForACell) : prize.For(collection);

    /// <summary>All that a deck can give, added up.</summary>
    /// <inheritdoc cref="End"/>
    public IReadOnlyList<Reward> GetPrizes(IEnumerable<EventDefinition> beside) =>
        [.. Deck.Prizes.Concat(beside.Select(Deck.GetLoot).OfType<Reward>()).Select(Deal).Summed().ByRarity()];

    /// <summary>The same, of all decks.</summary>
    public IReadOnlyList<Reward> AllPrizes => [.. Numbers.Decks.SelectMany(deck => deck.Prizes).Select(Suit).Summed().ByRarity()];

    /// <summary>For developers: another deck, or another streak. What lies on the table is gone.</summary>
    internal void GoTo(int level, int streak)
    {
        End([]);
        (_record.Level, _record.WinStreak) = (Math.Max(0, level), Math.Clamp(streak, 0, Numbers.WinStreakCap));
        Save();
    }

    void Save()
    {
        PrefsManager.SetRecord(CardMadnessKeys.Game, _record);
        _level.Value = _record.Level;
    }

    sealed class Record
    {
        /// <summary>Decks that he has won, altogether and in a row.</summary>
        public int Level, WinStreak;
        public int Attempts, Steps;

        public bool IsStarted, IsLost;

        /// <summary>Rounds that he has won, and the bombs of the next one that he got rid of.</summary>
        public int Round, Defused;

        public List<Reward> Bank = [];
        public int Shields, Chances;
        public bool HadFreeShield, HadFreeChance;
    }
}

/// <summary>What a card has brought.</summary>
public enum Pick
{
    Prize,

    /// <summary>And the whole deck is won.</summary>
    LastPrize,

    /// <summary>A bomb, for which there was a shield.</summary>
    Defused,
    Bomb,
}
