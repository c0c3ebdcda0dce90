using System.Numerics;

namespace Engine.Tests;

public sealed class NavAgentTests : IDisposable
{
    readonly Runtime _game = new();
    readonly NavAgent _agent = new() { Speed = 2, Acceleration = 4 };
    readonly Node _node;

    public NavAgentTests()
    {
        _node = new("worker") { _agent };
        _game.Scenes.Active.Add(new("ground") { new WalkableArea(new Vector2(20, 20)) });
        _game.Scenes.Active.Add(_node);
    }

    public void Dispose() => _game.Dispose();

    Vector3 Place => _node.Transform.Position;

    [Fact]
    public void A_walk_ends_in_the_frame_of_arrival_looking_ahead()
    {
        var walk = _agent.Walk(new Vector3(4, 0, 0));
        _game.Play(1);
        Assert.True(_agent is { HasPath: true, RemainingDistance: > 2 and < 3 } && !walk.IsCompleted);
        Assert.Equal(2, _agent.Velocity.X, .001f);

        _game.Play(1.6);

        Assert.True(walk.IsCompletedSuccessfully);
        Assert.Equal((new(4, 0, 0), false, 0), (Place, _agent.HasPath, _agent.RemainingDistance));
        Assert.Equal(1, _node.Transform.Forward.X, .001f);
    }

    [Fact]
    public void It_passes_middle_points_without_a_halt()
    {
        var walk = _agent.Walk([new(2, 0, 0), new(2, 0, 2), new(4, 0, 2)]);
        _game.Play(.8);
        for (var steps = 0; _agent.RemainingDistance > 1; steps++)
        {
            Assert.InRange(steps, 0, 600);
            Assert.Equal(2, _agent.Velocity.Length(), .001f);
            _game.Step();
        }
        _game.Play(1);
        Assert.True(walk.IsCompletedSuccessfully);
    }

    [Fact]
    public void Whoever_had_to_wait_walks_faster_until_he_has_made_up_for_it()
    {
        var mayStep = false;
        (_agent.MayStep, _agent.Haste, _agent.Acceleration) = (() => mayStep, 2, 1000);
        _ = _agent.Walk(new Vector3(9, 0, 0));
        _game.Play(1);
        Assert.Equal((default, true, false), (Place, _agent.IsWaiting, _agent.IsLate));

        mayStep = true;
        _game.Play(.5);
        Assert.Equal((true, 4), (_agent.IsLate, _agent.Velocity.Length()));

        _game.Play(1.5);
        Assert.Equal((false, 2), (_agent.IsLate, _agent.Velocity.Length()));
        Assert.Equal(6, Place.X, .1f);
    }

    [Fact]
    public void Arrival_is_guaranteed()
    {
        var interrupted = _agent.Walk(new Vector3(4, 0, 0));
        _game.Scenes.Active.Find("ground")!.ActiveSelf = false;
        var nowhere = _agent.Walk(new Vector3(5, 0, 0));
        Assert.True(interrupted.IsCompleted && nowhere.IsCompleted);
        Assert.Equal(new(5, 0, 0), Place);

        _game.Scenes.Active.Find("ground")!.ActiveSelf = true;
        _agent.Acceleration = 0;
        var late = _agent.Walk(Vector3.Zero);
        _game.Play(20);
        Assert.True(late.IsCompletedSuccessfully);
        Assert.Equal(Vector3.Zero, Place);
    }

    [Fact]
    public void A_newer_walk_takes_over_and_its_arrival_ends_both()
    {
        using var cancellation = new CancellationTokenSource();
        var first = _agent.Walk(new Vector3(9, 0, 0), cancellation.Token);
        _game.Play(.5);
        var replaced = _agent.Walk(new Vector3(3, 0, 0));
        var second = _agent.Walk(new Vector3(0, 0, 2));

        cancellation.Cancel();
        Assert.True(first.IsCanceled && _agent.HasPath);

        _game.Play(3);
        Assert.True(replaced.IsCompletedSuccessfully && second.IsCompletedSuccessfully);
        Assert.Equal(new(0, 0, 2), Place);
    }

    [Fact]
    public void Cancelling_stops_the_figure()
    {
        using var cancellation = new CancellationTokenSource();
        var walk = _agent.Walk(new Vector3(9, 0, 0), cancellation.Token);
        _game.Play(1);
        cancellation.Cancel();
        var place = Place;
        _game.Play(1);
        Assert.True(walk.IsCanceled);
        Assert.Equal(place, Place);
    }

    [Fact]
    public void A_hidden_figure_waits_and_one_that_was_switched_off_forgets()
    {
        var walk = _agent.Walk(new Vector3(4, 0, 0));
        _game.Play(1);
        _node.ActiveSelf = false;
        _game.Play(1);
        Assert.InRange(Place.X, 1, 2);
        _node.ActiveSelf = true;
        _game.Play(2);
        Assert.True(walk.IsCompletedSuccessfully);

        _agent.Destination = new(-4, 0, 0);
        _game.Play(1);
        _agent.Enabled = false;
        _node.Transform.Position = new(0, 0, 5);
        _agent.Enabled = true;
        _game.Play(1);
        Assert.Equal((new(0, 0, 5), false), (Place, _agent.HasPath));
    }
}
