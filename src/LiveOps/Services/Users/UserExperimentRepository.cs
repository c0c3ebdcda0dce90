namespace LiveOps;

/// <summary>The experiments of the player as the backend has them.</summary>
public sealed class UserExperimentRepository : IBackendRepository
{
    public event Action? Changed;

    public UserExperimentContainerDto? Container { get; internal set; }

    public void Update(ResponseDto response)
    {
        if (response.ExperimentContainer is null)
            return;
        Container = response.ExperimentContainer;
        Changed.RaiseSafely();
    }
}
