using System.Text.Json;
using Engine;

namespace LiveOps;

/// <summary>The remote values of a backend. They concern no other part of the client, so the way there is their own.</summary>
public sealed class BackendFeatureSource(BackendAddress address, Func<LiveOpsSettings> settings, DataFolder folder, TimeProvider time, LiveOpsDiagnostics diagnostics) : IFeatureSource
{
    const string File = "remote-values.json", KeyFile = "remote-values.key";

    /// <summary>Values that came with another key aren't used: they are those of another backend, which had this address before.</summary>
    public IReadOnlyList<string> GetCached()
    {
        if (folder.ReadText(File) is not { } text)
            return [];
        if (folder.ReadText(KeyFile) is { } mark && mark != Mark(settings()))
        {
            diagnostics.OnReported("features_bundle_key_mismatch");
            return [];
        }
        return JsonSerializer.Deserialize<string[]>(text) ?? [];
    }

    public async Task<IReadOnlyList<string>> LoadAsync()
    {
        var keys = settings();
        using var provider = await Background.Run(() => RuntimeServiceProvider.Create(address, keys, time));
        var documents = await provider.CallAsync<int, string[]>("IFeatureApiService/GetAsync", 0) ?? throw new IOException("No answer from the backend");
        return await Background.Run(() => Keep(documents, Mark(keys)));
    }

    /// <summary>What can't be read never takes the place of what could.</summary>
    string[] Keep(string[] documents, string mark)
    {
        FeatureDefinition.Parse(documents);
        var text = JsonSerializer.Serialize(documents);
        if (text != (folder.ReadText(File) ?? "[]"))
            folder.WriteText(File, text);
        // Written after the values. If the game ends in between, their key doesn't fit, and the next start ignores them.
        if (folder.ReadText(File) is not null && folder.ReadText(KeyFile) != mark)
            folder.WriteText(KeyFile, mark);
        return documents;
    }

    /// <summary>Tells keys apart without giving them away.</summary>
    static string Mark(LiveOpsSettings keys) => $"{keys.ApiKey.GetDeterministicHashCode():x8}";
}
