using R3;

namespace Events;

/// <summary>
/// The state of the card game: the player's deck, his bank, his shields and his chances. Callers save each change together with its price, before any
/// card moves.
/// </summary>
public sealed class CardGame(MRemoteConfig remote, CollectionChoice collection, IEnumerable<IOperationCards> cells)
{
    /// <summary>How much bourbon is worth as much as a charging cell.</summary>
    const int BourbonForACell = 14;

    readonly ReactiveProperty<int> _level = new(PrefsManager.GetRecord<Record>(CardMadnessKeys.Game).Level);
    Record _record = PrefsManager.GetRecord<Record>(CardMadnessKeys.Game);
    CardMadnessGameConfig? _numbers;

    /// <summary>The last card that was taken has won the deck. The rounds alone don't tell, since a server can make decks shorter.</summary>
    bool _isWon;

    /// <summary>The numbers of the last run that has begun.</summary>
    public CardMadnessGameConfig Numbers => _numbers ??=
        CardMadnessGameConfig.Load(remote, RunningEvents.DocumentsOf(CardMadnessGame.Definition));

    /// <summary>How many decks the player has won in this run.</summary>
    public ReadOnlyReactiveProperty<int> Level => _level;

    public CardMadnessGameConfig.Deck Deck => Numbers.GetDeckConfig(_record.Level);

    /// <summary>The player has paid for the deck, and hasn't ended it.</summary>
    public bool IsStarted => _record.IsStarted;

    /// <summary>The last card was a bomb. Without another chance, the bank is lost.</summary>
    public bool IsLost => _record.IsLost;

    /// <summary>How many rounds of the deck are won. If a server has sent a shorter deck meanwhile, the player is in its last round.</summary>
    public int Round => Math.Min(_record.Round, Deck.Parties.Count - 1);

    public IReadOnlyList<Reward> Bank => _record.Bank;
    public int Shields => _record.Shields;
    public int Chances => _record.Chances;

    /// <summary>Whether the player can have his next shield for a commercial. That is so once in a run, and the same goes for chances.</summary>
    public bool IsShieldFree => !_record.HadFreeShield;

    public bool IsChanceFree => !_record.HadFreeChance;

    /// <summary>The player's steps in the event. A round counts once, until a whole deck is won.</summary>
    public int Steps => _record.Steps;

    /// <summary>How many decks the player has won in a row.</summary>
    public int WinStreak => _record.WinStreak;

    /// <summary>How many games the player has begun since he last won a whole deck.</summary>
    public int Attempts => _record.Attempts;

    /// <summary>How much a win streak adds to some prizes, in percent.</summary>
    public int StreakPercent => (int)MathF.Round((Numbers.GetMultiplier(WinStreak) - 1) * 100);

    /// <summary>The cards of this round, without the bombs that a shield or a chance has removed. Their order is different in each round.</summary>
    public IReadOnlyList<Reward> Cards
    {
        get
        {
            var (cards, gone) = (Deck.GetCards(Round), _record.Defused);
            var first = (_record.Level + Round) % cards.Count;
            return [.. cards.Skip(first).Concat(cards.Take(first)).Where(card => !IsBomb(card) || gone-- <= 0).Select(Deal)];
        }
    }

    /// <summary>The best prizes of the deck, each kind once.</summary>
    public IReadOnlyList<Reward> Best => [.. Enumerable.Range(0, Deck.Parties.Count).Reverse().SelectMany(Deck.GetCards).Where(card => !IsBomb(card)).Select(Deal).DistinctBy(card => card.ID)];

    public static bool IsBomb(Reward card) => card.ID == RewardId.CurrencyCardMadnessBomb;

    /// <summary>Begins a new run. Shields and chances are kept, since they may have been paid for.</summary>
    public void Begin()
    {
        (_record, _numbers) = (new() { Shields = Shields, Chances = Chances }, null);
        Save();
    }

    /// <summary>Reads the save anew, since a run is on again that was on before. Shields and chances stay as they are.</summary>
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
        _isWon = pick == Pick.Prize && _record.Round >= Deck.Parties.Count;
        return _isWon ? Pick.LastPrize : pick;
    }

    /// <summary>Uses a chance: the bomb is removed, and the round goes on.</summary>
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

    /// <summary>Ends the deck, whether it was won, left or lost. Shields and chances are kept.</summary>
    /// <param name="beside">Events that are on meanwhile. The deck also pays some of their coins.</param>
    /// <returns>What the player has won: the bank, or nothing after a bomb.</returns>
    public IReadOnlyList<Reward> End(IEnumerable<EventDefinition> beside)
    {
        IReadOnlyList<Reward> won = !IsStarted || IsLost ? [] : [.. _record.Bank, .. beside.Select(Deck.GetLoot).OfType<Reward>().Select(Deal)];
        if (_isWon)
            (_record.Level, _record.Attempts, _record.WinStreak) = (_record.Level + 1, 0, Numbers.HasStreaks ? Math.Min(WinStreak + 1, Numbers.WinStreakCap) : 0);
        else
            _record.WinStreak = 0;
        (_isWon, _record.IsStarted, _record.IsLost, _record.Round, _record.Defused, _record.Bank) = (false, false, false, 0, 0, []);
        Save();
        return won;
    }

    /// <summary>A prize with the bonus of the win streak. The bonus is saved with it, so the prize stays as large as the player has seen it.</summary>
    Reward Deal(Reward prize) => WinStreakFactor.Enlarge(Suit(prize), StreakPercent, Numbers.IsScalable);

    /// <summary>
    /// Replaces prizes for which the player has no use. Collectors of cars get bourbon in place of charging cells, until they have a card that takes
    /// those.
    /// </summary>
    Reward Suit(Reward prize) => prize.ID == RewardId.CurrencyChargingCell && collection.IsCars && cells.Only() is not { HasAny: true }
        ? prize.TurnedInto(RewardId.CurrencyBourbon, RewardType.Currency, prize.GetIntAmount() * BourbonForACell) : prize.For(collection);

    /// <summary>All that the deck can give, added up.</summary>
    /// <inheritdoc cref="End"/>
    public IReadOnlyList<Reward> GetPrizes(IEnumerable<EventDefinition> beside) =>
        [.. Deck.Prizes.Concat(beside.Select(Deck.GetLoot).OfType<Reward>()).Select(Deal).Summed().ByRarity()];

    /// <summary>All that the decks of the run can give, added up.</summary>
    public IReadOnlyList<Reward> AllPrizes => [.. Numbers.Decks.SelectMany(deck => deck.Prizes).Select(Suit).Summed().ByRarity()];

    /// <summary>Goes to another deck, or changes the win streak, for the debug menu. The deck on the table is ended.</summary>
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
        /// <summary>How many decks were won, altogether and in a row.</summary>
        public int Level, WinStreak;
        public int Attempts, Steps;

        public bool IsStarted, IsLost;

        /// <summary>How many rounds were won, and how many bombs of the next one were removed.</summary>
        public int Round, Defused;

        public List<Reward> Bank = [];
        public int Shields, Chances;
        public bool HadFreeShield, HadFreeChance;
    }
}

/// <summary>The result of a picked card.</summary>
public enum Pick
{
    Prize,

    /// <summary>A prize, with which the whole deck is won.</summary>
    LastPrize,

    /// <summary>A bomb that a shield has removed.</summary>
    Defused,
    Bomb,
}
