using System.Text.Json.Nodes;
using LiveOps;

namespace Backend;

/// <summary>Keeps what happened in the players' games for a month, a row for each event, with its parameters as JSON.</summary>
sealed class EventArchive(Database database)
{
    const int DaysKept = 30;

    /// <summary>A batch that comes again is taken once.</summary>
    public void Apply(Call call, EventBatchDto batch)
    {
        if (!IsSound(batch))
        {
            call.Refuse(ResponseError.InvalidData);
            return;
        }
        database.Execute($"DELETE FROM analytics_batch WHERE received < {call.Now.AddDays(-DaysKept)}");
        var isNew = 0 < database.Execute($"""
            INSERT OR IGNORE INTO analytics_batch
            VALUES ({batch.BatchId}, {batch.UserId}, {call.Now}, {batch.AppVersion.ToString()}, {batch.OperatingSystem}, {batch.CountryCode})
            """);
        foreach (var item in isNew ? batch.Events : [])
            database.Execute($"INSERT INTO analytics_event VALUES ({batch.BatchId}, {item.Time}, {item.Name}, {ToJson(item.Parameters)})");
    }

    static bool IsSound(EventBatchDto batch) => batch is
    {
        AppVersion: not null, OperatingSystem.Length: <= AnalyticsEvent.MaxTextLength, CountryCode.Length: <= AnalyticsEvent.MaxTextLength,
        Events.Count: > 0 and <= EventBatchDto.MaxEvents,
    } && batch.Events.All(item => item is { IsClean: true });

    static string ToJson(IEnumerable<EventParameter> parameters)
    {
        var json = new JsonObject();
        foreach (var (name, text, number) in parameters) json[name] = text ?? (JsonNode)number;
        return json.ToJsonString();
    }
}
