using System.Text.Json;
using LiveOps;

namespace Features;

/// <summary>Shows all remote values, and tries out what a server could make of them.</summary>
sealed class RemotePage(FeatureStateRepository remote, DebugTools tools) : IDebugPage
{
    const int Glimpse = 160;

    public string Name => "Remote values";

    public IEnumerable<DebugCommand> More => from key in remote.Keys.Order(StringComparer.Ordinal) select
        DebugCommand.Of<string>(key, value => Change(key, value), Cut(remote.GetValue(key)!.Value.GetRawText()));

    [DebugAction("Forget my changes", "Most values are read when a level begins.")]
    void Forget() => Keep(new());

    void Change(string key, string value) => Keep(new(remote.Overrides) { [key] = Parse(value) });

    void Keep(Dictionary<string, JsonElement> values)
    {
        tools.SaveRemoteValues(values);
        remote.Overrides = values;
    }

    /// <summary>What isn't JSON is meant as a text.</summary>
    static JsonElement Parse(string value)
    {
        try
        {
            return Json.FromText<JsonElement>(value);
        }
        catch (JsonException)
        {
            return JsonSerializer.SerializeToElement(value);
        }
    }

    static string Cut(string text) => text.Length <= Glimpse ? text : text[..Glimpse] + "...";
}
