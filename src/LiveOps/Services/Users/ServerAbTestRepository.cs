namespace LiveOps;

/// <summary>The test of the backend that the player is in, which decides his balance.</summary>
public sealed class ServerAbTestRepository : IBackendRepository
{
    /// <summary>Null for none.</summary>
    public string? ActiveTest { get; private set; }

    public void Update(ResponseDto response)
    {
        if (response.ServerAbTest is { } test)
            ActiveTest = test.Length > 0 ? test : null;
    }
}
