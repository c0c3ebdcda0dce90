using Engine;
using Game;
using static Robot.Habit;
using static Robot.LevelTarget;

namespace Robot;

/// <summary>
/// What a player does at each visit, by his <see cref="Habits"/>. It answers the investor without a popup. On the very first level, he takes
/// whatever the investor offers, and knows nothing else yet.
/// </summary>
/// <param name="watchesAds">Whether the player watches commercials. Otherwise he takes only what is free.</param>
/// <param name="hasCars">Whether he has cars that drive on his levels. Otherwise, his income is multiplied by what a collection brings on average.</param>
sealed class Routine(bool watchesAds, bool hasCars = false) : IGameModule, IInvestorPopup, IIncomeBoost
{
    readonly Dictionary<Habit, double> _owed = [];
    double _visitStart;
    int _investors;
    bool _hasBooster;

    /// <summary>The level's number, counted through all rounds.</summary>
    public int Level { get; set; }

    public void Gameplay(ScopeBuilder services)
    {
        services.Instance<IInvestorPopup>(this);
        services.Instance<IIncomeFactor>(this);
    }

    public bool StandsIn => true;

    public float Multiplier => Level == 0 ? 1 : (float)((hasCars ? 1 : Habits.CollectionFactor(Level)) * (_hasBooster ? 2 : 1) * (IsDoubled ? 2 : 1));

    public Task<bool> ShowAsync(InvestorPopupModel offer, CancellationToken token) =>
        Task.FromResult(offer.IsFree || watchesAds && (Level == 0 || _investors++ < Habits.Of(InvestorsAVisit)));

    /// <summary>The player's first visit has begun.</summary>
    public bool IsHere { get; private set; }

    /// <summary>Begins a visit: the player takes what has come meanwhile.</summary>
    public void Arrive(Scope level)
    {
        (IsHere, _visitStart, _investors) = (true, Now, 0);
        if (Level == 0)
            return;
        _hasBooster = Take(BoostersADay) > 0;
        level.Get<GameStats>().Get(RewardId.CurrencyBourbon).Add(Take(BourbonADay));
        foreach (var chest in Enumerable.Repeat(LootBoxType.common, Take(CommonChestsADay)).Concat(Enumerable.Repeat(LootBoxType.rare, Take(RareChestsADay))))
            level.Get<RewardService>().ApplyReward(chest.AsReward(RewardSource.HardCurrency)).Detach();
        // The robot pulls no cards. It only tells the quests that ask for them.
        level.Get<QuestEvents>().OnCardAdding(1);
        level.Get<MLevelStats>().Stats.AddMoney(level.Get<ILevelIncome>().GetIncomePerSecond() * Take(SecondsOfIncomeADay).AsSafeDouble());
    }

    static double Now => Runtime.Current.Clock.UnscaledTime;

    bool IsDoubled => Now - _visitStart < Habits.Of(SecondsOfDoubledIncomeAVisit);

    /// <summary>How much the player gets in this visit, as a share of a whole day. Parts of one are kept for the next visit.</summary>
    int Take(Habit habit)
    {
        var owed = _owed.GetValueOrDefault(habit) + Habits.Of(habit) / VisitsADay;
        _owed[habit] = owed - Math.Floor(owed);
        return (int)owed;
    }
}
