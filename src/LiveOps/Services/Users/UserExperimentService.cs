using Engine;

namespace LiveOps;

/// <summary>Tells the backend which experiments the player is in, and takes those it imposes.</summary>
public sealed class UserExperimentService : IDisposable
{
    readonly UserExperimentApiService _api;
    readonly UserExperimentRepository _backend;
    readonly FeatureStateRepository _features;

    public UserExperimentService(UserExperimentApiService api, UserExperimentRepository backend, FeatureStateRepository features)
    {
        (_api, _backend, _features) = (api, backend, features);
        backend.Changed += ApplyForced;
        features.StateChanged += Report;
    }

    /// <summary>Reports only what the backend doesn't know yet.</summary>
    public async Task ReportAsync()
    {
        if (_backend.Container is not { } known || _features.HasPendingUpdate)
            return;
        var joined = _features.JoinedExperiments;

        // Old remote values may not name the experiments that the player is in.
        if (joined.Count == 0 && !_features.IsSettled)
            return;
        if (joined.Count == known.Experiments.Count && !joined.Except(known.Experiments).Any())
            return;

        // Noted before the answer, lest two changes in a row send the same twice; a lost report is taken back.
        var report = new UserExperimentContainerDto { Experiments = joined };
        _backend.Container = report;
        if (await _api.ApplyAsync(report) is null && _backend.Container == report)
            _backend.Container = known;
    }

    public void Dispose() => _features.StateChanged -= Report;

    void Report() => ReportAsync().Detach();

    void ApplyForced()
    {
        if (_backend.Container is { ForcedExperiments.Count: > 0 } container
            && _features.PersistentExperiments.SetForced(container.ForcedExperiments))
            _features.UpdateAttributes();
    }
}
