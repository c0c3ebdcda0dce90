using System.Text.Json;
using Engine;

namespace LiveOps;

/// <summary>The remote values of a backend. They concern no other part of the client, so the way there is their own.</summary>
public sealed class BackendFeatureSource(BackendAddress address, Func<LiveOpsSettings> settings, DataFolder folder, TimeProvider time) : IFeatureSource
{
    const string File = "remote-values.json";

    public IReadOnlyList<string> GetCached() => folder.ReadText(File) is { } text ? JsonSerializer.Deserialize<string[]>(text) ?? [] : [];

    public async Task<IReadOnlyList<string>> LoadAsync()
    {
        var keys = settings();
        using var provider = await Background.Run(() => RuntimeServiceProvider.Create(address, keys, time));
        var documents = await provider.CallAsync<int, string[]>("IFeatureApiService/GetAsync", 0) ?? throw new IOException("No answer from the backend");
        return await Background.Run(() => Keep(documents));
    }

    /// <summary>What can't be read never takes the place of what could.</summary>
    string[] Keep(string[] documents)
    {
        FeatureDefinition.Parse(documents);
        var text = JsonSerializer.Serialize(documents);
        if (text != (folder.ReadText(File) ?? "[]"))
            folder.WriteText(File, text);
        return documents;
    }
}
