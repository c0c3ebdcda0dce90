using Engine;

namespace Game;

/// <summary>What the settings lead to outside the game.</summary>
sealed class SettingsModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services
        .Single<Links>()
        .Single<SupportMail>();
}
