using Engine;

namespace LiveOps;

/// <summary>Spares a player the wait for newbie events that none of his experiments lets him see.</summary>
public sealed class NewbieEventService(
    EventApiService api, EventSettingsRepository settings, UserRepository users, UserValueProvider values, FeatureStateRepository features)
{
    static readonly Logger Log = Logger.For<NewbieEventService>();

    /// <summary>Does nothing until the experiments of the player are known, for a skip is for good.</summary>
    public async Task CheckAsync()
    {
        if (!features.IsSettled || users.User is not { IsNewbieEventsCompleted: false } || CanSeeAny())
            return;
        if (await api.SkipNewbieEventsAsync() is not null)
            users.SetNewbieEventsCompleted();
    }

    bool CanSeeAny()
    {
        using (values.BeginPass(TriggerType.None))
        {
            try
            {
                return settings.NewbieEvents.Any(item => item.IsEnabled && item.IsMatch(values, FilterType.JoinedExperiment));
            }
            catch (Exception error)
            {
                Log.Error(error, "Failed to process newbie event filters");
                return true;
            }
        }
    }
}
