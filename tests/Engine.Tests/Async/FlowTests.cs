namespace Engine.Tests;

public sealed class FlowTests : IDisposable
{
    readonly Runtime _game = new();
    readonly List<string> _calls = [];

    public void Dispose() => _game.Dispose();

    async void Follow(string name, Func<Task> flow)
    {
        try
        {
            await flow();
            _calls.Add(name);
        }
        catch (OperationCanceledException)
        {
            _calls.Add(name + " cancelled");
        }
    }

    [Fact]
    public void A_signal_releases_in_order_within_the_call_and_forgets()
    {
        var signal = new Signal<int>();
        var source = new CancellationTokenSource();
        signal.Fire(1);
        Follow("first", async () =>
        {
            Assert.Equal(2, await signal.Wait());
            Follow("again", () => signal.Wait());
        });
        Follow("second", () => signal.Wait());
        Follow("gone", () => signal.Wait(source.Token));
        source.Cancel();
        signal.Fire(2);
        Assert.Equal(["gone cancelled", "first", "second"], _calls);
        signal.Cancel();
        Assert.Equal("again cancelled", _calls[^1]);
    }

    [Fact]
    public void Waits_end_in_their_moment_of_the_frame()
    {
        using var _ = _game.Loop.On(Phase.LateUpdate, () => _calls.Add("late"), "test");
        Follow("frame", () => Wait.NextFrame());
        Follow("end", () => Wait.EndOfFrame());
        Follow("second", () => Wait.Seconds(1));
        Follow("unscaled", () => Wait.UnscaledSeconds(1));
        _game.Clock.Scale = 0;
        _game.Step(1);
        Assert.Equal(["frame", "unscaled", "late", "end"], _calls);
        _game.Clock.Scale = 2;
        _game.Step(.5);
        Assert.Equal(["second", "late"], _calls[4..]);
    }

    [Fact]
    public void The_first_of_a_race_cancels_the_others()
    {
        var signal = new Signal();
        var race = Flow.Race(default, token => Wait.Seconds(5, token), signal.Wait, token => Task.Delay(Timeout.Infinite, token));
        signal.Fire();
        Assert.Equal(1, race.Now());
        _game.Play(6);
    }

    [Fact]
    public void A_timeout_abandons_the_wait_and_not_the_call()
    {
        var call = new TaskCompletionSource<int>();
        var impatient = call.Task.Within(1);
        var patient = call.Task.Within(5);
        _game.Step(1);
        Assert.Equal(Outcome.TimedOut, impatient.Now());
        call.SetResult(3);
        Assert.Equal(Outcome.Done, patient.Now());
        Assert.Equal(Outcome.Cancelled, Wait.NextFrame(new(true)).Settle().Now());
    }

    [Fact]
    public void A_lock_lets_flows_in_one_by_one_in_the_order_of_arrival()
    {
        var gate = new AsyncLock();
        var next = new Signal();
        var source = new CancellationTokenSource();
        foreach (var name in new[] { "a", "b", "c" })
            Follow(name, async () =>
            {
                using (await gate.Enter(name == "b" ? source.Token : default))
                {
                    _calls.Add(name + " in");
                    await next.Wait();
                }
            });
        Assert.Equal(["a in"], _calls);
        source.Cancel();
        next.Fire();
        next.Fire();
        Assert.Equal(["a in", "b cancelled", "c in", "a", "c"], _calls);
    }

    [Fact]
    public void Jobs_come_back_to_the_games_thread()
    {
        var thread = 0;
        var job = Work();
        while (!job.IsCompleted)
            _game.Step();
        Assert.Equal(Environment.CurrentManagedThreadId, thread);

        async Task Work()
        {
            Assert.NotEqual(Environment.CurrentManagedThreadId, await Task.Run(() => Environment.CurrentManagedThreadId));
            thread = Environment.CurrentManagedThreadId;
        }
    }
}
