namespace LiveOps;

/// <summary>The remote values of a backend. They are asked for before the client starts, so the way there is their own.</summary>
public sealed class BackendFeatureSource(BackendAddress address, LiveOpsSettings settings, TimeProvider time) : IFeatureSource
{
    public async Task<IReadOnlyList<string>> LoadAsync()
    {
        using var provider = RuntimeServiceProvider.Create(address, settings, time);
        return await provider.CallAsync<int, string[]>("IFeatureApiService/GetAsync", 0)
            ?? throw new IOException("No answer from the backend");
    }
}
