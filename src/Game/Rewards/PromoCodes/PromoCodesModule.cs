namespace Game;

/// <summary>Words that are worth gems.</summary>
sealed class PromoCodesModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<AllPromoContainer>()
        .Single<PromoCodeController>()
        .Single<PersonalPromoCodeController>()
        .Wake(GameplayStep.AllPromoContainer, (AllPromoContainer promos) => promos.OnAwake())
        .Wake(GameplayStep.PersonalPromoCodeController, (PersonalPromoCodeController promos) => promos.OnAwake());
}
