using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Balance;

/// <summary>Writes documents that people can read: a line for each member, and for each row of a table.</summary>
static class Document
{
    static readonly JsonSerializerOptions Options = new()
    {
        Converters = { new JsonStringEnumConverter() },
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public static string ToText(object document) => Text(JsonSerializer.SerializeToNode(document, Options)!, "") + "\n";

    /// <summary>A map as documents have it.</summary>
    public static IEnumerable<object> Pairs<TKey, TValue>(IEnumerable<(TKey Key, TValue Value)> pairs) =>
        pairs.Select(pair => new { _k = pair.Key, _v = pair.Value });

    static string Text(JsonNode node, string indent) => node switch
    {
        JsonObject members when IsTable(members) && !members.ContainsKey("_k") =>
            Lines("{", members.Select(member => $"\"{member.Key}\": {Text(member.Value!, indent + "  ")}"), "}", indent),
        JsonArray rows when rows.Any(row => row is JsonObject) => Lines("[", rows.Select(row => Text(row!, indent + "  ")), "]", indent),
        JsonArray rows when rows.Any(row => row is JsonArray) => Lines("[", rows.Select(row => Line(row!)), "]", indent),
        _ => Line(node),
    };

    static string Line(JsonNode node) => node.ToJsonString(Options).Replace(",", ", ").Replace("\":", "\": ");

    static string Lines(string open, IEnumerable<string> lines, string close, string indent) =>
        $"{open}\n{string.Join(",\n", lines.Select(line => $"{indent}  {line}"))}\n{indent}{close}";

    /// <summary>Small records stay on one line.</summary>
    static bool IsTable(JsonObject members) => members.ToJsonString(Options).Length > 180;
}
