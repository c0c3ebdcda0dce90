using System.IO.Compression;
using System.Text.Json;
using System.Text.Json.Nodes;
using Grpc.Core;
using LiveOps;

namespace Backend;

/// <summary>
/// Keeps what happened in the players' games for a month. To read it:
/// <c>sqlite3 backend.db "SELECT writefile(id || '.gz', events) FROM analytics_batch"; zcat *.gz</c>
/// </summary>
sealed class EventArchive(Database database)
{
    const int DaysKept = 30;

    /// <summary>In packed bytes. A game that was offline for days brings a tenth of that. What is refused, it sends again later.</summary>
    readonly Callers _volume = new(mostAnHour: 4 << 20);

    /// <summary>A batch that comes again is taken once.</summary>
    public void Apply(Call call, EventBatchDto batch)
    {
        if (!IsSound(batch))
        {
            call.Refuse(ResponseError.InvalidData);
            return;
        }
        database.Execute($"DELETE FROM analytics_batch WHERE received < {call.Now.AddDays(-DaysKept)}");
        if (database.Has($"SELECT 1 FROM analytics_batch WHERE id = {batch.BatchId}"))
            return;
        var events = Pack(batch.Events);
        if (!_volume.MayBring(events.Length, call.Caller, call.Now))
            throw new RpcException(new(StatusCode.ResourceExhausted, ""));
        database.Execute($"""
            INSERT INTO analytics_batch
            VALUES ({batch.BatchId}, {batch.UserId}, {call.Now}, {batch.AppVersion.ToString()}, {batch.OperatingSystem}, {batch.CountryCode}, {events})
            """);
    }

    static bool IsSound(EventBatchDto batch) => batch is
    {
        AppVersion: not null, OperatingSystem.Length: <= AnalyticsEvent.MaxTextLength, CountryCode.Length: <= AnalyticsEvent.MaxTextLength,
        Events.Count: > 0 and <= EventBatchDto.MaxEvents,
    } && batch.Events.All(item => item is { IsClean: true });

    /// <summary>A line for each event.</summary>
    static byte[] Pack(IEnumerable<AnalyticsEvent> events)
    {
        using var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionLevel.Optimal))
            foreach (var item in events)
            {
                JsonSerializer.Serialize(zip, ToJson(item));
                zip.WriteByte((byte)'\n');
            }
        return packed.ToArray();
    }

    static JsonObject ToJson(AnalyticsEvent item)
    {
        var parameters = new JsonObject();
        foreach (var (name, text, number) in item.Parameters)
            parameters[name] = text ?? (JsonNode)number;
        return new() { ["time"] = item.Time, ["name"] = item.Name, ["parameters"] = parameters };
    }
}
