using LiveOps;
using Microsoft.Data.Sqlite;

namespace Backend.Tests;

public sealed class ArchiveTests : IDisposable
{
    static readonly AnalyticsEvent Honk = new(DateTime.UnixEpoch, "honk", [new("times", null, 2)]);

    readonly World _world = new();

    public void Dispose() => _world.Dispose();

    public static readonly TheoryData<string, AnalyticsEvent?[]> Unclean = new()
    {
        { "no events", [] },
        { "too many", [.. Enumerable.Repeat(Honk, EventBatchDto.MaxEvents + 1)] },
        { "a hole", [Honk, null] },
        { "a strange name", [Honk, Honk with { Name = "'; DROP" }] },
        { "no parameters", [Honk with { Parameters = null! }] },
        { "no number", [Honk with { Parameters = [new("times", null, double.NaN)] }] },
        { "a long text", [Honk with { Parameters = [new("horn", new('o', 201), 0)] }] },
    };

    [Theory]
    [MemberData(nameof(Unclean))]
    public void Nothing_is_kept_of_a_batch_that_no_game_would_send(string what, AnalyticsEvent?[] events) =>
        Assert.True(Send(events!)!.HasError(ResponseError.InvalidData) && CountBatches() == 0, what);

    [Fact]
    public void The_longest_batch_that_a_game_can_make_is_kept_for_a_month()
    {
        var random = new Random(1);
        string Noise(int first, int letters) => string.Concat(Enumerable.Range(0, 300).Select(_ => (char)(first + random.Next(letters))));
        var parameters = Enumerable.Range(0, 99).Select(_ => KeyValuePair.Create<string, object?>(Noise('a', 26), Noise('一', 20_000)));
        Assert.False(Send([.. Enumerable.Range(0, EventBatchDto.MaxEvents).Select(_ => AnalyticsEvent.Clean(_world.Now, "honk", parameters))])!.HasErrors);

        foreach (var days in new[] { 29, 2 })
        {
            _world.Skip(TimeSpan.FromDays(days));
            Send([Honk]);
            Assert.Equal(2, CountBatches());
        }
    }

    /// <summary>Everything that a machine keeps while it is offline gets through. Much more is refused, but only from the same address.</summary>
    [Fact]
    public void One_address_brings_so_much_an_hour()
    {
        var (random, home) = (new Random(1), 1);
        _world.Network = (request, next) => next(request with { Caller = new([10, 0, 0, (byte)home]) });
        var batch = Enumerable.Range(0, EventBatchDto.MaxEvents);
        for (var sent = 0; sent < 500; sent++)
            Assert.NotNull(Send([.. batch.Select(number => AnalyticsEvent.Clean(_world.Now, "upgrade_bought",
                    new Dictionary<string, object?> { ["station"] = $"Refuel{number % 6}", ["price"] = random.Next(100_000), ["level"] = number, ["session"] = sent }))]));

        var accepted = 0;
        while (Send([.. batch.Select(_ => Noise(random))]) is not null)
            Assert.True(++accepted < 50);
        home = 2;
        Assert.NotNull(Send([Noise(random)]));
    }

    AnalyticsEvent Noise(Random random) => AnalyticsEvent.Clean(_world.Now, "honk", Enumerable.Range(0, 25).Select(number =>
        KeyValuePair.Create<string, object?>($"p{number}", string.Concat(Enumerable.Range(0, 200).Select(_ => (char)(' ' + random.Next(90)))))));

    ResponseDto? Send(AnalyticsEvent[] events)
    {
        using var provider = RuntimeServiceProvider.Create(_world.Address, new(World.ApiKey, World.SecretKey, Guid.NewGuid()), _world.Time);
        var batch = new EventBatchDto { BatchId = Guid.NewGuid(), AppVersion = new(1, 2, 3), OperatingSystem = "", CountryCode = "", Events = events };
        return _world.Wait(provider.CallAsync<EventBatchDto, ResponseDto>("IEventService/ApplyBatchAsync", batch));
    }

    long CountBatches()
    {
        using var connection = new SqliteConnection($"Data Source={Path.Combine(_world.Folder.Path, BackendSettings.DatabaseFile)};Pooling=False");
        connection.Open();
        using var command = new SqliteCommand("SELECT COUNT(*) FROM analytics_batch", connection);
        return (long)command.ExecuteScalar()!;
    }
}
