using System.Collections.Concurrent;

namespace Game;

/// <summary>Reminds a player who has agreed to it, through his desktop, for as long as the game is open or minimised.</summary>
public sealed class MobileNotification(Runtime game) : IDisposable
{
    static readonly Logger Log = Logger.For<MobileNotification>();
    static readonly TimeSpan LookEvery = TimeSpan.FromSeconds(10);

    readonly ConcurrentDictionary<string, (string Title, string Body, DateTimeOffset Time)> _planned = [];
    ITimer? _timer;

    /// <summary>This desktop has notifications.</summary>
    public bool IsAvailable => game.Host.Notifier is not null;

    /// <summary>The player's own choice, for this machine.</summary>
    public bool IsAllowed
    {
        get => PrefsManager.Device.GetBool(PrefKeys.NotificationsAllowed);
        set
        {
            PrefsManager.Device.SetBool(PrefKeys.NotificationsAllowed, value);
            PrefsManager.ForceSave();
            if (!value)
                _planned.Clear();
        }
    }

    /// <summary>Takes the place of an earlier one with the same id. A time that is over plans nothing.</summary>
    public void ScheduleLocal(string id, string title, string body, DateTimeOffset time)
    {
        CancelLocal(id);
        if (!IsAllowed || game.Host.Notifier is not { } desktop || time <= game.Clock.Provider.GetUtcNow())
            return;
        _planned[id] = (title, body, time);
        // No frames are played in a minimised window, and a single long timer would miss the hours that the machine sleeps.
        _timer ??= game.Clock.Provider.CreateTimer(_ => ShowDue(desktop), null, LookEvery, LookEvery);
    }

    /// <summary>When a reminder will come. Null: none is planned.</summary>
    public DateTimeOffset? TimeOf(string id) => _planned.TryGetValue(id, out var planned) ? planned.Time : null;

    public void CancelLocal(string id) => _planned.TryRemove(id, out _);

    public void Dispose() => _timer?.Dispose();

    void ShowDue(INotifier desktop)
    {
        foreach (var planned in _planned)
            if (planned.Value.Time <= game.Clock.Provider.GetUtcNow() && _planned.TryRemove(planned))
                desktop.Show(planned.Value.Title, planned.Value.Body).ContinueWith(
                    shown => Log.Warning("The desktop shows no notification: " + shown.Exception!.GetBaseException().Message),
                    TaskContinuationOptions.OnlyOnFaulted);
    }
}
