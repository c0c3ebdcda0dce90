using System.Text.Json;
using System.Text.Json.Nodes;

namespace LiveOps;

/// <summary>
/// Turns "Repeat": { "First": ..., "Every": ..., "Length": ... } of an event into dates: the runs of this month,
/// of the one before and of the three to come.
/// </summary>
static class RepeatingEvents
{
    public static void Expand(JsonNode? node, DateTime now)
    {
        if (node is JsonArray list)
        {
            foreach (var item in list) Expand(item, now);
            return;
        }
        if (node is not JsonObject thing) return;
        foreach (var (_, value) in thing.ToList()) Expand(value, now);
        if (thing["Repeat"].Deserialize<Plan>() is not { } plan) return;
        if (plan.Length <= TimeSpan.Zero || plan.Length > plan.Every) throw new JsonException($"{thing["Id"]} must last a while, and end before it comes again");
        thing.Remove("Repeat");
        thing["ScheduleItems"] = JsonSerializer.SerializeToNode(GetRuns(plan, now));
    }

    static IEnumerable<EventScheduleItem> GetRuns(Plan plan, DateTime now)
    {
        var month = new DateTime(now.Year, now.Month, 1, 0, 0, 0, DateTimeKind.Utc);
        var from = month.AddMonths(-1);
        var first = plan.First.ToUniversalTime();
        var skipped = from > first ? (from - first).Ticks / plan.Every.Ticks : 0;
        for (var start = first + plan.Every * skipped; start < month.AddMonths(4); start += plan.Every)
            yield return new() { StartDate = start, EndDate = start + plan.Length, IsJoinEnabled = true };
    }

    sealed record Plan(DateTime First, TimeSpan Every, TimeSpan Length);
}
