namespace Engine.Tests;

public sealed class GameLoopTests : IDisposable
{
    readonly Runtime _game = new();
    readonly List<string> _calls = [];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_frame_runs_its_phases_in_order_and_drains_what_was_posted_after_each()
    {
        foreach (var phase in Enum.GetValues<Phase>().Reverse())
            _game.Loop.On(phase, () => _calls.Add(phase.ToString()), "test");
        _game.Loop.On(Phase.Input, () => throw new InvalidOperationException("broken"), "test");
        var thread = SynchronizationContext.Current!;
        _game.Loop.On(Phase.Update, () => thread.Post(_ => thread.Post(_ => _calls.Add("posted"), null), null), "test");
        _game.Step(.05, draw: true);
        Assert.Equal(["Input", "FixedUpdate", "FixedUpdate", "Update", "posted", "Waits", "Tweens", "LateUpdate", "Destruction",
            "Layout", "BeforeDraw", "Draw", "EndOfFrame"], _calls);
    }

    [Fact]
    public void Who_joins_a_pass_is_called_from_the_next_one_and_who_left_no_more()
    {
        IDisposable? second = null;
        _game.Loop.On(Phase.Update, () =>
        {
            _calls.Add("first");
            second!.Dispose();
            _game.Loop.On(Phase.Update, () => _calls.Add("new"), "test");
        }, "test");
        second = _game.Loop.On(Phase.Update, () => _calls.Add("second"), "test");
        _game.Step();
        Assert.Equal(["first"], _calls);
        _game.Step();
        Assert.Equal(["first", "first", "new"], _calls);
    }

    [Fact]
    public void Progress_is_saved_after_all_have_heard_of_the_pause()
    {
        var application = _game.Application;
        application.Save = () => _calls.Add("saved");
        application.Paused += () => throw new InvalidOperationException("broken");
        application.Paused += () => _calls.Add("heard");
        application.Resumed += () => _calls.Add("resumed");
        application.Resume();
        application.Pause();
        application.Pause();
        application.Resume();
        Assert.Equal(["heard", "saved", "resumed"], _calls);
    }

    [Fact]
    public void Motions_are_the_same_at_any_frame_rate()
    {
        var (slow, fast) = (1 - Smoothing.Share(.1f, 1 / 30f), 1 - Smoothing.Share(.1f, 1 / 60f));
        Assert.Equal(.81f, slow, 1e-4);
        Assert.Equal(slow, fast * fast, 1e-4);

        var (calm, hitched) = (new Spring(200, 6), new Spring(200, 6));
        for (var i = 0; i < 30; i++)
            calm.Step(1, 1 / 60f);
        hitched.Step(1, .5f);
        Assert.Equal(calm.Value, hitched.Value, 1e-3);
    }

    [Fact]
    public void Links_carry_any_text_and_lead_to_no_program()
    {
        _game.Host.OpenLink("https://example.com/help?id=1", ("text", "50% & more"), ("empty", ""));
        foreach (var program in new[] { "file:///usr/bin/xterm", "/usr/bin/xterm", "calc.exe", @"\\server\share\setup.exe" })
            _game.Host.OpenLink(program);
        _game.Host.WriteMail("team@example.com", "What's up?", "a\nb");
        Assert.Equal(["https://example.com/help?id=1&text=50%25%20%26%20more", "mailto:team@example.com?subject=What%27s%20up%3F&body=a%0Ab"], _game.Host.Opened);
    }

    [Fact]
    public void What_fails_in_every_frame_does_not_fill_the_disk()
    {
        using var folder = new TempFolder();
        var path = Path.Combine(folder.Data.Path, "game.log");
        using (new LogFile(path, _game.Clock.Provider))
        using (_game.Loop.On(Phase.Update, () => throw new InvalidOperationException("a leak"), "Pump"))
            _game.Play(1);
        Assert.Equal(20, File.ReadLines(path).Count(line => line.EndsWith("Pump: a leak")));
    }

    [Fact]
    public void The_log_goes_into_a_file_and_the_last_one_is_kept()
    {
        using var folder = new TempFolder();
        var path = Path.Combine(folder.Data.Path, "game.log");
        for (var run = 1; run <= 2; run++)
            using (new LogFile(path, _game.Clock.Provider))
                new Logger("Garage").Error(new InvalidOperationException("no wheels"), $"run {run}");
        Assert.Contains("12:00:00.000 ERROR [Garage] : [0] : run 2: no wheels", File.ReadAllText(path));
        Assert.Contains("run 1", File.ReadAllText(Path.Combine(folder.Data.Path, "game.last.log")));
    }

    [Theory]
    [InlineData("Depot.Truck.Wheel", LogLevel.Error)]
    [InlineData("depot.Trailer", LogLevel.Info)]
    [InlineData("Garage", LogLevel.Warning)]
    public void The_longest_name_that_fits_says_how_much_is_logged(string category, LogLevel least)
    {
        var settings = new LogSettings { DefaultLevel = LogLevel.Warning, CategoryLevels = { ["Depot"] = LogLevel.Info, ["Depot.Truck"] = LogLevel.Error, ["Spam"] = LogLevel.None } };
        Assert.Equal(Enum.GetValues<LogLevel>().Where(level => level >= least), Enum.GetValues<LogLevel>().Where(level => settings.IsEnabled(category, level)));
        Assert.False(settings.IsEnabled("Spammer", LogLevel.Error));
    }

    [Fact]
    public void The_game_starts_without_a_log_that_it_cannot_write()
    {
        using var folder = new TempFolder();
        Directory.CreateDirectory(Path.Combine(folder.Data.Path, "game.log"));
        using (new LogFile(Path.Combine(folder.Data.Path, "game.log"), _game.Clock.Provider))
            new Logger("Garage").Info("Nobody hears this.");
    }
}
