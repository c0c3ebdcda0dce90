using System.Numerics;

namespace Features;

/// <summary>What cards do now and then: one pays twice, one hurries, one hands out gems.</summary>
sealed class VaultLuck(VaultDice dice) : IVisitIncomeFactor, IServiceRush, IAutoPush, IQuestRewardBonus, IInvestorGift
{
    const int QuestRewardMultiplier = 3, OfferedGems = 5, SurpriseGems = 2;

    float IVisitIncomeFactor.GetFactor(WaystallStation station, TrafficCar car) => dice.Strikes(VaultStats.DoubleIncome, car.MovableTransform.Position) ? 2 : 1;

    ServiceRush IServiceRush.Roll(WaystallStation station) =>
        dice.Strikes(VaultStats.AllInstant, station.CarPoint) ? ServiceRush.All
        : dice.Strikes(VaultStats.Instant, station.CarPoint) ? ServiceRush.This
        : ServiceRush.None;

    bool IAutoPush.TryPush(Vector3 worker) => dice.Strikes(VaultStats.AutoPush, worker);

    float IQuestRewardBonus.Roll(Reward reward) => dice.Strikes(VaultStats.QuestReward) ? QuestRewardMultiplier : 1;

    InvestorGift? IInvestorGift.Roll() =>
        dice.Strikes(VaultStats.InvestorOffer) ? Gems(OfferedGems, isSurprise: false)
        : dice.Strikes(VaultStats.InvestorAdsReward) ? Gems(SurpriseGems, isSurprise: true)
        : null;

    static InvestorGift Gems(int amount, bool isSurprise) => new(new(RewardId.CurrencyGem, RewardType.Currency, amount, RewardSource.Investor), isSurprise);
}
