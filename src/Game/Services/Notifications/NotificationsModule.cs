namespace Game;

/// <summary>Reminders on the player's desktop.</summary>
sealed class NotificationsModule : IGameModule
{
    public void Root(ScopeBuilder services) => services.Single<MobileNotification>();
}
