using Engine;
using Game;

namespace Robot;

/// <summary>
/// What a player of an event has at each visit besides playing: the shop's free chest, and a commercial each for the event's own currency,
/// for double income and for the investor.
/// </summary>
sealed class EventRoutine(LootBoxType freeChest) : IGameModule, IInvestorPopup, IIncomeBoost
{
    double _visitStart;
    int _investors, _commercials;

    public void Gameplay(ScopeBuilder services) => services.Instance<IInvestorPopup>(this).Instance<IIncomeFactor>(this);

    public bool StandsIn => true;
    public float Multiplier => Now - _visitStart < Habits.Of(Habit.SecondsOfDoubledIncomeAVisit) ? 2 : 1;

    public Task<bool> ShowAsync(InvestorPopupModel offer, CancellationToken token) =>
        Task.FromResult(offer.IsFree || _investors++ < Habits.Of(Habit.InvestorsAVisit));

    public void Arrive(Scope level)
    {
        (_visitStart, _investors) = (Now, 0);
        level.Get<RewardService>().ApplyReward(freeChest.AsReward(RewardSource.LevelEventShop)).Detach();
        var investor = level.Get<CurrencyInvestorSettings>();
        var step = investor.Steps.SkipLast(1).Count(step => _commercials >= step.AdsToNextLevelCum);
        level.Get<GameStats>().Get(investor.Currency).Add(investor.Steps[step].GivenAmount);
        _commercials++;
    }

    static double Now => Runtime.Current.Clock.UnscaledTime;
}
