namespace LiveOps;

/// <summary>The test of the backend that the player is in, which decides his balance.</summary>
public sealed class ServerAbTestRepository : IBackendRepository
{
    /// <summary>Null for none.</summary>
    public string? ActiveTest { get; private set; }

    public Task UpdateAsync(ResponseDto response)
    {
        if (response.ServerAbTest != null) ActiveTest = response.ServerAbTest.Length > 0 ? response.ServerAbTest : null;
        return Task.CompletedTask;
    }
}
