namespace Game;

/// <summary>Services for links and mails that open outside the game.</summary>
sealed class SettingsModule : IGameModule
{
    public void Root(ScopeBuilder services) => services.Single<SupportMail>();

    public void Gameplay(ScopeBuilder services) => services.Single<Links>();
}
