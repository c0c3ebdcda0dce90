using System.Text.Json;
using System.Text.Json.Nodes;

namespace OldSaves;

/// <summary>Finds rewards of the old classes in a saved document, and puts today's in their place.</summary>
static class JsonRewardMigrationTool
{
    static readonly Logger Log = new(nameof(JsonRewardMigrationTool));

    /// <summary>A text without old rewards stays letter for letter what it is.</summary>
    public static string MigrateJson(string text)
    {
        if (!text.Contains("\"rid\"") || Parse(text) is not { } document)
            return text;
        JsonObject[] old = [.. Objects(document).Where(reference => ClassOf(reference) is { } name && OldRewardTypesData.Knows(name))];
        foreach (var reference in old)
        {
            var reward = JsonNode.Parse(Records.ToText(Convert(reference)))!.AsObject();
            reference.Clear();
            foreach (var (name, value) in reward)
                reference[name] = value?.DeepClone();
        }
        return old.Length > 0 ? document.ToJsonString() : text;
    }

    /// <summary>A reward that can't be read becomes an obsolete one, which gives nothing.</summary>
    static Reward Convert(JsonObject reference)
    {
        try
        {
            return OldRewardTypesData.Convert(ClassOf(reference)!,
                reference["data"]!.AsObject().ToDictionary(field => field.Key, field => field.Value?.ToString() ?? ""));
        }
        catch (Exception error)
        {
            Log.Error($"failed to parse '{ClassOf(reference)}' (rid {reference["rid"]}): {error.Message}");
            return Reward.Obsolete;
        }
    }

    static string? ClassOf(JsonObject reference) =>
        reference.ContainsKey("rid") && reference["data"] is JsonObject && reference["type"] is JsonObject type ? type["class"]?.ToString() : null;

    static IEnumerable<JsonObject> Objects(JsonNode? node) => node switch
    {
        JsonObject record => record.SelectMany(field => Objects(field.Value)).Prepend(record),
        JsonArray list => list.SelectMany(Objects),
        _ => [],
    };

    static JsonNode? Parse(string text)
    {
        try
        {
            return JsonNode.Parse(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
