using System.Text.Json;
using System.Text.Json.Nodes;

namespace LiveOps;

/// <summary>Turns "OwnDays": [3, 23] of an event into events for these days of each player's own life. In all else they are like it.</summary>
static class OwnDays
{
    public static void Expand(JsonNode? document)
    {
        if (document is not JsonObject || document["Event"]?["RegularEvents"] is not JsonArray events)
            return;
        // Others may stand there already.
        var own = document["Event"]!["NewbieEvents"]?.DeepClone() as JsonArray ?? [];
        foreach (var item in events.OfType<JsonObject>().Where(item => item.ContainsKey("OwnDays")))
        {
            var days = item["OwnDays"].Deserialize<int[]>()!;
            var length = item["Repeat"]?["Length"] ?? throw new JsonException($"{item["Id"]} needs a Repeat with a Length: its OwnDays last as long");
            item.Remove("OwnDays");
            foreach (var day in days)
            {
                var copy = item.DeepClone().AsObject();
                (copy["$type"], copy["Id"], copy["LoginDay"], copy["Duration"]) = ("NewbieEventSettings", $"{item["Id"]}_day_{day}", day, length.DeepClone());
                copy.Remove("Repeat");
                copy.Remove("Behaviour");
                own.Add(copy);
            }
        }
        if (own.Count > 0)
            document["Event"]!["NewbieEvents"] = own;
    }
}
