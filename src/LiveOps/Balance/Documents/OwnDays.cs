using System.Text.Json;
using System.Text.Json.Nodes;

namespace LiveOps;

/// <summary>
/// Turns "OwnDays": [3, 23] of an event into events for these days of each player's own life. In all else they are like it, with the
/// same rivals.
/// </summary>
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
            item.Remove("OwnDays");
            foreach (var day in days)
            {
                var id = $"{item["Id"]}_day_{day}";
                var copy = Copy(item, id, "NewbieEventSettings");
                (copy["LoginDay"], copy["Duration"]) = (day, item["Repeat"]!["Length"]!.DeepClone());
                copy.Remove("Repeat");
                copy.Remove("Behaviour");
                own.Add(copy);
                AddRivals(document["EventBot"]?["Bots"] as JsonArray, $"{item["Id"]}", id);
            }
        }
        if (own.Count > 0)
            document["Event"]!["NewbieEvents"] = own;
    }

    static void AddRivals(JsonArray? bots, string of, string id)
    {
        foreach (var rival in bots?.OfType<JsonObject>().Where(bot => $"{bot["EventSettingsId"]}" == of).ToList() ?? [])
        {
            var copy = Copy(rival, $"{id}_{rival["Id"]}", "EventBotSettings");
            copy["EventSettingsId"] = id;
            bots!.Add(copy);
        }
    }

    /// <summary>The kind stands first, or nobody could read the rest.</summary>
    static JsonObject Copy(JsonObject item, string id, string kind)
    {
        var copy = new JsonObject { ["$type"] = kind };
        foreach (var (name, value) in item)
            if (name != "$type")
                copy[name] = value?.DeepClone();
        copy["Id"] = id;
        return copy;
    }
}
