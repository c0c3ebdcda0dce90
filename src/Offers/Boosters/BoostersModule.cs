using LiveOps;

namespace Offers;

/// <summary>All that raises the income of a whole level for a while. It works in events too.</summary>
sealed class BoostersModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<ShopOfferController>(typeof(IIncomeFactor))
        .Single<IncomeBoostOffer>(typeof(IIncomeFactor))
        .Single<PermanentIncome>(typeof(IIncomeFactor), typeof(IRewardProvider))
        .Single<IncomeOfferButton>(typeof(ISideButton))
        .Single<MoneyBoosterRewardProvider>(typeof(IRewardProvider))
        .Single<BoosterValues>(typeof(IClientValueSource))
        .Single<BoosterMoments>()
        .Wake(GameplayStep.OffersPost, (BoosterMoments moments) => moments.OnAwake());
}
