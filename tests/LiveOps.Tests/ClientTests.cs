using Engine;
using Grpc.Core;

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

    [Theory]
    [InlineData(0, 8, 15)]
    [InlineData(7, 3, 3)]
    public void Whether_a_call_is_refused_or_hears_nothing_it_ends_after_the_same_time(int silence, int leastTries, int mostTries)
    {
        using var game = new Runtime();
        var (time, tries) = (new FrameTime(game), 0);
        var reply = new RetryFilter(new(), time, new(1)).SendAsync(new("a/b", [], default), async () =>
        {
            tries++;
            await Task.Delay(Seconds(silence), time);
            throw new RpcException(new(StatusCode.Unavailable, ""));
        });
        while (!reply.IsCompleted)
            game.Step(.1);
        Assert.InRange(tries, leastTries, mostTries);
        Assert.InRange(game.Clock.UnscaledTime, 21, 28);
    }

    [Fact]
    public void All_that_is_sent_as_the_window_is_minimised_goes_out()
    {
        using var game = new Runtime(TimeProvider.System);
        var backend = new ScriptedBackend(TimeProvider.System);
        using var line = RuntimeServiceProvider.Create(backend.Address, ScriptedBackend.GetSettings(Guid.NewGuid()), TimeProvider.System);
        game.Application.Paused += () =>
        {
            _ = new EventApiService(line).SetScoreAsync(1, 20);
            game.Application.Farewell = new UserProfileApiService(line).SaveProfileAsync(new());
        };
        SpinWait.SpinUntil(IsThrough, TimeSpan.FromMinutes(1));
        Assert.Single(backend.Calls("SaveProfileAsync"));

        bool IsThrough()
        {
            game.Rest();
            return game.Application.Farewell.IsCompleted;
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
    public void The_connection_is_watched_no_more_often_than_every_five_seconds_until_that_is_cancelled()
    {
        using var session = new Session();
        using var stop = new CancellationTokenSource();
        var (checker, answers) = (new ConnectionChecker(session.Backend.Address, session.Time), 0);
        _ = checker.StartCheckConnectionAsync(Seconds(1), () => throw new InvalidOperationException($"{++answers}"), null, stop.Token);
        session.Play(12);
        stop.Cancel();
        session.Play(12);
        Assert.Equal(3, answers);
    }

    [Fact]
    public void A_send_that_ends_late_takes_nothing_from_the_one_after_it()
    {
        using var game = new Runtime();
        var sends = new List<(TaskCompletionSource Answer, CancellationToken Token)>();
        var limiter = new UpdateRateLimiter<int, int>(new FrameTime(game), (_, _, token) =>
        {
            sends.Add((new(), token));
            return sends[^1].Answer.Task;
        });
        _ = limiter.UpdateAsync(0, 1, TimeSpan.Zero);
        limiter.Clear();
        _ = limiter.UpdateAsync(0, 2, TimeSpan.Zero);
        sends[0].Answer.SetResult();
        game.Step();
        Assert.Equal([true, false], sends.Select(send => send.Token.IsCancellationRequested));
        limiter.Clear();
        Assert.True(sends[1].Token.IsCancellationRequested);
    }

    static TimeSpan Seconds(double seconds) => TimeSpan.FromSeconds(seconds);
}
