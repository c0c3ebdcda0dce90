using System.Text.Json.Nodes;

namespace LiveOps;

/// <summary>Puts the hash of every id beside it, for the client compares only hashes.</summary>
static class DocumentHashes
{
    public static void Add(JsonNode? node)
    {
        if (node is JsonArray list)
        {
            foreach (var item in list)
                Add(item);
            return;
        }
        if (node is not JsonObject thing)
            return;
        foreach (var (_, value) in thing.ToList())
            Add(value);

        if (GetText(thing, "Id") is { } id)
            thing["IdHash"] = id.GetDeterministicHashCode();
        if (GetText(thing, "ValueStr") is { } text)
            thing["Value"] = text.GetDeterministicHashCode();
        if (thing["ListStr"] is JsonArray texts)
            thing["List"] = new JsonArray([.. texts.Select(item => JsonValue.Create(item!.GetValue<string>().GetDeterministicHashCode()))]);
        if (GetText(thing, "Group") is { } group)
        {
            thing["GroupIdHash"] = group.GetDeterministicHashCode();
            thing.Remove("Group");
        }
    }

    static string? GetText(JsonObject thing, string name) =>
        thing[name] is JsonValue value && value.TryGetValue<string>(out var text) ? text : null;
}
