namespace Game;

/// <summary>Plans a notification for the time at which an absent player's businesses stop earning.</summary>
sealed class FullTillsReminder(Runtime game, OfflineEarning earning, MobileNotification notifications) : IDisposable
{
    const string Id = "offline_full";

    public void OnAwake()
    {
        game.Application.Paused += Plan;
        game.Application.Resumed += Cancel;
    }

    public void Dispose()
    {
        game.Application.Paused -= Plan;
        game.Application.Resumed -= Cancel;
    }

    void Plan() => notifications.ScheduleLocal(
        Id, "offline_full_title".Localized(), "offline_full_text".Localized(), game.Clock.Provider.GetUtcNow().AddSeconds(earning.LongestPaidTime));

    void Cancel() => notifications.CancelLocal(Id);
}
