using Engine;
using Game;
using static Robot.Habit;
using static Robot.LevelTarget;

namespace Robot;

/// <summary>
/// A player's <see cref="Habits"/>, visit by visit. It answers the investor without a popup. The very first level is all new to him:
/// there he takes whatever the investor offers, and knows nothing else.
/// </summary>
/// <param name="watchesAds">Otherwise he takes only what is free.</param>
/// <param name="hasCars">They drive on his levels. Otherwise what a collection brings is reckoned.</param>
sealed class Routine(bool watchesAds, bool hasCars = false) : IGameModule, IInvestorPopup, IIncomeBoost
{
    readonly Dictionary<Habit, double> _owed = [];
    double _visitStart;
    int _investors;
    bool _hasBooster;

    /// <summary>Counted through all rounds.</summary>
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

    /// <summary>His first visit has begun.</summary>
    public bool IsHere { get; private set; }

    /// <summary>A visit begins: he takes what has come meanwhile.</summary>
    public void Arrive(Scope level)
    {
        (IsHere, _visitStart, _investors) = (true, Now, 0);
        if (Level == 0)
            return;
        _hasBooster = Take(BoostersADay) > 0;
        level.Get<GameStats>().Get(RewardId.CurrencyBourbon).Add(Take(BourbonADay));
        foreach (var chest in Enumerable.Repeat(LootBoxType.common, Take(CommonChestsADay)).Concat(Enumerable.Repeat(LootBoxType.rare, Take(RareChestsADay))))
            level.Get<RewardService>().ApplyReward(chest.AsReward(RewardSource.HardCurrency)).Detach();
        // What they bring is reckoned, but quests ask for them.
        level.Get<QuestEvents>().OnCardAdding(1);
        level.Get<QuestEvents>().OnOrderPaid();
        level.Get<MLevelStats>().Stats.AddMoney(level.Get<ILevelIncome>().GetIncomePerSecond() * Take(SecondsOfIncomeADay).AsSafeDouble());
    }

    static double Now => Runtime.Current.Clock.UnscaledTime;

    bool IsDoubled => Now - _visitStart < Habits.Of(SecondsOfDoubledIncomeAVisit);

    /// <summary>His share of a day's worth. What is less than one waits for the next visit.</summary>
    int Take(Habit habit)
    {
        var owed = _owed.GetValueOrDefault(habit) + Habits.Of(habit) / VisitsADay;
        _owed[habit] = owed - Math.Floor(owed);
        return (int)owed;
    }
}
