using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LiveOps;

/// <summary>
/// Turns "Repeat": { "First": ..., "Every": ..., "Length": ... } of an event into dates: the runs of this month,
/// of the one before and of the three to come. "EveryYear": { "From": "10-18", "Length": ... } comes on the same day of every year.
/// </summary>
static class RepeatingEvents
{
    public static void Expand(JsonNode? node, DateTime now)
    {
        if (node is JsonArray list)
        {
            foreach (var item in list)
                Expand(item, now);
            return;
        }
        if (node is not JsonObject thing)
            return;
        foreach (var (_, value) in thing.ToList())
            Expand(value, now);
        if (thing["EveryYear"].Deserialize<Season>() is { } season)
        {
            thing.Remove("EveryYear");
            thing["ScheduleItems"] = JsonSerializer.SerializeToNode(GetRuns(season, now));
        }
        if (thing["Repeat"].Deserialize<Plan>() is not { } plan)
            return;
        if (plan.Length <= TimeSpan.Zero || plan.Length > plan.Every)
            throw new JsonException($"{thing["Id"]} must last a while, and end before it comes again");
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

    static IEnumerable<EventScheduleItem> GetRuns(Season season, DateTime now) =>
        from year in Enumerable.Range(now.Year - 1, 3)
        let start = DateTime.ParseExact($"{year}-{season.From}", "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal)
        select new EventScheduleItem { StartDate = start, EndDate = start + season.Length, IsJoinEnabled = true };

    sealed record Season(string From, TimeSpan Length);
    sealed record Plan(DateTime First, TimeSpan Every, TimeSpan Length);
}
