using Engine;

namespace LiveOps;

/// <summary>The events of the balance, and when they come next.</summary>
public sealed class EventSettingsRepository()
{
    static readonly Logger Log = Logger.For<EventSettingsRepository>();

    Dictionary<string, IEventSettings> _settings = [];
    Dictionary<int, IEventGroupSettings> _groups = [];
    IReadOnlyList<IEventSettings?> _seasonal = [];

    public event Action? DataChanged;

    public EventCommonSettings? Common { get; private set; }

    /// <summary>Regular, newbie and seasonal events in this order.</summary>
    public IReadOnlyList<IEventSettings> Events { get; private set; } = [];

    public IReadOnlyList<INewbieEventSettings> NewbieEvents { get; private set; } = [];

    /// <summary>On later days of his life, no newbie event begins for a player.</summary>
    public int MaxNewbieLoginDay { get; private set; }

    internal void SetData(EventSettingsContainer? data)
    {
        // All indexes stand before any is changed, so that nobody ever sees half a balance.
        var settings = (data?.GetAllEvents() ?? []).ToIndex(item => item.Id);
        var groups = (data?.EventGroups ?? []).OfType<IEventGroupSettings>().ToIndex(group => group.IdHash);
        (_settings, _groups, _seasonal, Common) = (settings, groups, data?.SeasonalEvents ?? [], data?.Common);
        Events = [.. settings.Values];
        NewbieEvents = [.. settings.Values.OfType<INewbieEventSettings>()];
        MaxNewbieLoginDay = NewbieEvents.Where(item => item.IsEnabled).Select(item => item.LoginDay).DefaultIfEmpty().Max();
        DataChanged.RaiseSafely();
    }

    public IEventSettings? GetSettings(string? id)
    {
        if (_settings.TryGetValue(id ?? "", out var settings))
            return settings;
        Log.Error($"Not found IEventSettings with id: {id}");
        return null;
    }

    public IEventGroupSettings? GetGroupSettings(int idHash)
    {
        if (_groups.TryGetValue(idHash, out var group))
            return group;
        Log.Error($"Not found IEventGroupSettings with idHash: {idHash}");
        return null;
    }

    /// <summary>Seasonal events are for all players, also for those in their first days.</summary>
    public bool IsSeasonal(IEventSettings settings) => _seasonal.Contains(settings);

    /// <summary>
    /// The runs that begin within the duration: first the newbie events still ahead of the player,
    /// then the dated ones, which wait until those are over. Computed only as far as it is read.
    /// </summary>
    /// <param name="isDebug">Also those that nobody may join.</param>
    public IEnumerable<EventRun> GetNextSchedule(
        DateTime utcNow, TimeSpan duration, int loginDay, bool isNewbieEventsCompleted, string? externalId = null, string? settingsId = null, bool isDebug = false)
    {
        var searchEnd = utcNow + duration;
        var from = utcNow;
        foreach (var settings in isNewbieEventsCompleted || loginDay >= MaxNewbieLoginDay ? [] : NewbieEvents)
        {
            if (!settings.IsEnabled || settings.LoginDay <= loginDay || !IsWanted(settings))
                continue;
            var start = AlignNewbieStartUtc(utcNow.AddDays(settings.LoginDay - loginDay));
            if (start > searchEnd)
                continue;
            var end = start + settings.Duration;
            if (end > from)
                from = end;
            yield return new(settings, start, end);
        }
        foreach (var settings in Events)
        {
            if (!settings.HasSchedule || !IsWanted(settings))
                continue;
            foreach (var item in settings.ScheduleItems ?? [])
                if ((isDebug || item.IsJoinEnabled) && !item.IsForceStop && item.StartDate >= from && item.StartDate <= searchEnd)
                    yield return new(settings, item.StartDate, item.EndDate);
        }

        bool IsWanted(IEventSettings settings) => (externalId is null || settings.ExternalId == externalId) && (settingsId is null || settings.Id == settingsId);
    }

    /// <summary>Newbie events go on at the time of day at which the first one began.</summary>
    public static DateTime GetNewbieStartUtc(DateTime utcNow, DateTime? firstEventStart) =>
        AlignNewbieStartUtc(firstEventStart is { } first ? utcNow.Date + first.TimeOfDay : utcNow);

    static DateTime AlignNewbieStartUtc(DateTime startUtc) => startUtc.TrimToSpan(EventConstants.NewbieScheduleInterval);
}

/// <summary>One run of an event, past or to come.</summary>
public readonly record struct EventRun(IEventSettings Settings, DateTime StartDate, DateTime EndDate);
