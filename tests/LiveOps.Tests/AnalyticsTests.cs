namespace LiveOps.Tests;

public sealed class AnalyticsTests : IDisposable
{
    readonly Session _session = new();
    CancellationTokenSource _run = new();

    ScriptedBackend Backend => _session.Backend;
    List<EventBatchDto> Batches => Backend.Received<EventBatchDto>("ApplyBatchAsync");
    IEnumerable<string> Arrived => Batches.SelectMany(batch => batch.Events).Select(item => item.Name);
    string[] Files => Directory.GetFiles(_session.Folder.Path, "*", SearchOption.AllDirectories);

    public void Dispose() => _session.Dispose();

    public static readonly TheoryData<string, object?, EventParameter?> Parameters = new()
    {
        { "level", 3, new("level", null, 3) },
        { "income", .1f, new("income", null, .1) },
        { "is free", true, new("is_free", null, 1) },
        { "", DayOfWeek.Monday, new("_", "Monday", 0) },
        { new('n', 99), new string('t', 999), new(new('n', 64), new('t', 200), 0) },
        { "nothing", null, null },
        { "endless", double.PositiveInfinity, null },
        { "no number", float.NaN, null },
    };

    [Theory]
    [MemberData(nameof(Parameters))]
    public void Events_are_cut_to_what_the_backend_takes(string name, object? value, EventParameter? clean)
    {
        var item = AnalyticsEvent.Clean(default, name, [new(name, value), new(name, value)]);
        Assert.Equal((clean, true), (item.Parameters.SingleOrDefault(), item.IsClean));
    }

    [Fact]
    public void Events_go_out_together_and_without_any_nothing_happens()
    {
        var client = Start();
        for (var i = 0; i < 70; i++)
            client.Track("tap", []);
        _session.Play(35);
        Assert.Equal([20, 50], Batches.Select(batch => batch.Events.Count).Order());
        _session.Play(600);
        Assert.Equal((2, 0), (Batches.Count, Files.Length));
    }

    [Fact]
    public void Events_wait_on_the_disk_through_an_outage_and_a_restart_and_the_oldest_give_way()
    {
        Backend.IsAway = true;
        var client = Start(capacity: 3);
        foreach (var name in new[] { "lost", "first", "second" })
        {
            client.Track(name, []);
            _session.Play(120);
        }
        client.Track("last", []);
        client.Flush();

        Start();
        _session.Play(3600);
        Backend.IsAway = false;
        _session.Play(11 * 60);
        Assert.Equal(["first", "second", "last"], Arrived);
    }

    [Fact]
    public void Neither_a_damaged_file_nor_a_refused_batch_holds_up_the_others()
    {
        var client = Start();
        foreach (var name in new[] { "damaged", "refused", "sound" })
        {
            client.Track(name, []);
            client.Flush();
            _session.Play(1);
        }
        File.WriteAllText(Files.Min()!, "garbage");
        Backend.Amend = response => response.Errors = Batches.Count == 1 ? [ResponseError.InvalidData] : null;
        _session.Play(100);
        Assert.Equal(["refused", "sound"], Arrived);
        Assert.Empty(Files);
    }

    [Fact]
    public void The_event_log_keeps_the_newest_lines_and_leaves_other_files_alone()
    {
        _session.Folder.WriteText("events-copy.jsonl", "");
        for (var i = 0; i < 9; i++)
            Write(new(_session.Folder, TimeProvider.System, maxLength: 10), i);
        Assert.Equal(5, Files.Length);
        Assert.Contains("\"event\":\"event8\",\"level\":8", File.ReadAllText(Files.Order().ElementAt(3)));
    }

    [Fact]
    public void An_event_log_that_cannot_be_written_lets_the_game_end()
    {
        var folder = _session.Folder.Folder("events");
        Directory.Delete(folder.Path);
        Write(new(folder, TimeProvider.System), 0);
    }

    static void Write(EventLog log, int number)
    {
        log.Write($"event{number}", new Dictionary<string, object?> { ["level"] = number });
        Assert.True(Task.Run(() => log.DisposeAsync().AsTask()).Wait(TimeSpan.FromMinutes(1)), "The log never ends.");
    }

    AnalyticsClient Start(int capacity = 500)
    {
        _run.Cancel();
        _run = new();
        var client = new AnalyticsClient(
            Backend.Address, () => ScriptedBackend.GetSettings(_session.Player.UserId), new() { BuildVersion = new(1, 2, 3) },
            new(_session.Folder, capacity), _session.Time);
        _ = client.RunAsync(_run.Token);
        return client;
    }
}
