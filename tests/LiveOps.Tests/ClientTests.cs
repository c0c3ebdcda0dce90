using Engine;

namespace LiveOps.Tests;

public class ClientTests
{
    [Fact]
    public void Calls_that_come_too_often_wait_counted_from_the_earlier_one()
    {
        var clock = new SimulatedTime(new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero));
        var balance = new ClientBalanceRepository();
        var limiter = new RequestLimiter(balance.CommonBalance, clock, new(1));
        Assert.Equal(TimeSpan.Zero, limiter.GetDelay("a"));

        balance.SetData(new()
        {
            CommonBalance = new()
            {
                FrequentRequestCount = 3, FrequentRequestTime = Seconds(10), FrequentRequestDelay = new(Seconds(4), Seconds(4)),
                DupRequestDelay = new(Seconds(1), Seconds(2)),
            },
        });
        (double After, string Method, double Min, double Max)[] calls =
        [
            (0, "a", 0, 0), (1, "b", 0, 0), (1, "c", 2, 2), (13, "d", 0, 0),
            (.5, "d", .5, 1.5), (20, "e", 0, 0), (1.5, "e", 0, 0), (60, "e", 0, 0),
        ];
        foreach (var (after, method, min, max) in calls)
        {
            clock.Advance(Seconds(after));
            Assert.InRange(limiter.GetDelay(method).TotalSeconds, min, max);
        }
    }

    [Fact]
    public void Updates_go_out_one_by_one_and_a_failure_stops_none()
    {
        using var game = new Runtime();
        var time = new FrameTime(game);
        var sent = new List<(int Key, int Value, double Time)>();
        var limiter = new UpdateRateLimiter<int, int>(time, Send);

        _ = limiter.UpdateAsync(1, 10, Seconds(10));
        game.Step();
        _ = limiter.UpdateAsync(1, 11, Seconds(10));
        _ = limiter.UpdateAsync(2, 20, Seconds(10));
        var last = limiter.UpdateAsync(1, 12, Seconds(10));
        game.Play(30);
        Assert.True(last.IsCompletedSuccessfully);
        Assert.Equal([(1, 10, 0), (1, 12, 10), (2, 20, 20)], sent.Select(item => (item.Key, item.Value, (int)item.Time)));

        // The end of an event is near: a pause that has begun gets shorter.
        _ = limiter.UpdateAsync(1, 13, Seconds(10));
        _ = limiter.UpdateAsync(1, 14, Seconds(10));
        game.Play(1);
        _ = limiter.UpdateAsync(1, 15, Seconds(3));
        game.Play(2.5);
        Assert.Equal(15, sent[^1].Value);

        _ = limiter.UpdateAsync(1, 16, Seconds(10));
        limiter.Clear();
        game.Play(20);
        Assert.Equal(15, sent[^1].Value);

        Task Send(int key, int value, CancellationToken cancellation)
        {
            sent.Add((key, value, game.Clock.UnscaledTime));
            return value == 12 ? Task.FromException(new IOException()) : Task.CompletedTask;
        }
    }

    [Fact]
    public void The_time_of_a_frame_stands_still_and_timers_fire_with_the_game()
    {
        using var game = new Runtime();
        var time = new FrameTime(game);
        var delay = Task.Delay(Seconds(5), time);
        var cancelled = new CancellationTokenSource(Seconds(5), time);
        var now = time.GetUtcNow();
        game.Play(4.9);
        Assert.False(delay.IsCompleted || cancelled.IsCancellationRequested);
        Assert.Equal(4.9, (time.GetUtcNow() - now).TotalSeconds, 3);
        game.Play(.2);
        Assert.True(delay.IsCompleted && cancelled.IsCancellationRequested);
    }

    [Fact]
    public async Task Remote_values_follow_their_rules_and_a_player_keeps_his_variant()
    {
        var player = new FeaturePlayer
        {
            Documents =
            [
                """{ "plain": 5, "by_level": { "default": "a", "rules": [{ "when": { "level": [3, 4] }, "value": "b" }] } }""",
                """
                { "test": { "default": "none", "rules": [{ "experiment": "x", "variants": ["red", "blue"], "when": { "level": 3 } }] } }
                """,
            ],
        };
        var experiments = new PersistentExperimentRepository(player);
        var features = new FeatureStateRepository(player, experiments, player, TimeProvider.System);
        await features.StartAsync();
        Assert.Equal(("5", "b"), ($"{features.GetValue("plain")}", $"{features.GetValue("by_level")}"));
        var variant = $"{features.GetValue("test")}";
        Assert.Contains(variant, new[] { "red", "blue" });

        player.Level = 9;
        experiments = new(player);
        features = new(player, experiments, player, TimeProvider.System, remote: player);
        await features.StartAsync();
        Assert.Equal(("a", variant), ($"{features.GetValue("by_level")}", $"{features.GetValue("test")}"));
        Assert.Equal(["x"], features.JoinedExperiments.Keys);

        Assert.True(experiments.SetForced(new Dictionary<string, int> { ["x"] = variant == "red" ? 1 : 0 }));
        features.UpdateAttributes();
        Assert.NotEqual(variant, $"{features.GetValue("test")}");

        player.Documents = ["{ broken"];
        await features.DownloadAsync();
        Assert.False(features.HasPendingUpdate);
        Assert.Equal("5", $"{features.GetValue("plain")}");
    }

    [Fact]
    public async Task The_event_log_keeps_the_newest_lines()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        for (var i = 0; i < 9; i++)
            await using (var log = new EventLog(new(folder), TimeProvider.System, maxLength: 10))
                log.Write($"event{i}", new Dictionary<string, object?> { ["level"] = i });
        var files = Directory.GetFiles(folder).Order().ToList();
        Assert.Equal(4, files.Count);
        Assert.Contains("\"event\":\"event8\",\"level\":8", File.ReadAllText(files[^1]));
        Directory.Delete(folder, recursive: true);
    }

    sealed class FeaturePlayer : IFeatureSource, IFeatureAttributes, IFeatureStateStorage
    {
        string _experiments = "";

        public IReadOnlyList<string> Documents { get; set; } = [];
        public int Level { get; set; } = 3;
        public Guid UserId { get; } = Guid.NewGuid();
        public object? Get(string name) => name == "level" ? Level : null;
        public Task<IReadOnlyList<string>> LoadAsync() => Task.FromResult(Documents);
        public string GetExperimentState() => _experiments;
        public void SetExperimentState(string state) => _experiments = state;
    }

    static TimeSpan Seconds(double seconds) => TimeSpan.FromSeconds(seconds);
}
