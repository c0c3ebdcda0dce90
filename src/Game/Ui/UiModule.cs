using Engine;

namespace Game;

/// <summary>Windows, and all that lies over the world.</summary>
sealed class UiModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<MUI>(typeof(BaseUI))
        .Wake(GameplayStep.UISetup, (MUI ui) => ui.Setup());
}
