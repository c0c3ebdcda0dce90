using R3;

namespace Engine.Tests;

public sealed class ReactiveTests : IDisposable
{
    readonly Runtime _game = new();
    readonly List<string> _calls = [];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Streams_follow_the_games_frames_and_time()
    {
        using var interval = Observable.Interval(TimeSpan.FromSeconds(1)).Subscribe(_ => _calls.Add("second"));
        var subject = new Subject<int>();
        subject.DelayFrame(2).Subscribe(_ => _calls.Add("delayed"));
        subject.OnNext(1);
        _game.Step(.5);
        Assert.Empty(_calls);
        _game.Step(.5);
        Assert.Equal(["second", "delayed"], _calls.Order().Reverse());
        _game.Step(8.5);
        Assert.Equal(3, _calls.Count);
        _game.Step(.5);
        Assert.Equal(4, _calls.Count);
    }

    [Fact]
    public void A_flow_goes_on_within_the_change_it_waits_for()
    {
        var money = new ReactiveProperty<int>(1);
        var rich = Rich();
        money.Value = 50;
        Assert.False(rich.IsCompleted);
        money.Value = 100;
        Assert.Equal(100, rich.Now());

        async Task<int> Rich() => await money.FirstAsync(amount => amount >= 100);
    }

    [Fact]
    public void A_failing_subscriber_is_logged_and_stops_nobody()
    {
        var failures = 0;
        void Count(LogEntry entry) => Interlocked.Add(ref failures, entry.Exception?.Message == "spilled" ? 1 : 0);
        Logger.Written += Count;
        var subject = new Subject<int>();
        subject.Subscribe(_ => throw new InvalidOperationException("spilled"));
        subject.Subscribe(_ => _calls.Add("heard"));
        subject.OnNext(1);
        Logger.Written -= Count;
        Assert.Equal(1, failures);
        Assert.Equal(["heard"], _calls);
    }

    [Fact]
    public void Lists_and_maps_tell_of_their_changes()
    {
        var list = new ReactiveCollection<string>(["a"]);
        using var added = list.Changes.Added.Subscribe(item => _calls.Add($"+{item}"));
        using var any = list.Changes.Any.Subscribe(_ => _calls.Add("any"));
        list.Add("b");
        list.Remove("a");

        var map = new ReactiveDictionary<string, int> { ["x"] = 1 };
        using var changed = map.Changes.Any.Subscribe(_ => _calls.Add("map"));
        map["x"] = 2;
        Assert.Equal(["+b", "any", "any", "map"], _calls);
    }
}
