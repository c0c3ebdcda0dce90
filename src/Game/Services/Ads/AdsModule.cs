using Engine;
using R3;

namespace Game;

/// <summary>Ads.</summary>
sealed class AdsModule : IGameModule
{
    public void Root(ScopeBuilder services) => services
        .Single<CommercialBreak>(typeof(IAdsProvider))
        .SingleWithInterfaces<MAds>();

    public void Gameplay(ScopeBuilder services) => services
        .Wake(GameplayStep.QuestEvents, (Scope level) =>
            level.Linker.Own(level.Get<MAds>().AdWatched.Subscribe(level.Get<QuestEvents>().OnAdWatched)));
}
