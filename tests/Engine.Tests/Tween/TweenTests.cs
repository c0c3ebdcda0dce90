using System.Numerics;

namespace Engine.Tests;

public sealed class TweenTests : IDisposable
{
    readonly Runtime _game = new();
    readonly Node _node = new("moving");
    readonly List<string> _calls = [];

    public TweenTests() => _game.Scenes.Active.Add(_node);

    public void Dispose() => _game.Dispose();

    string Taken()
    {
        var taken = string.Join(' ', _calls);
        _calls.Clear();
        return taken;
    }

    Action Say(string name) => () => _calls.Add(name);
    Tween Move(string name, double seconds) => Tween.Timer(seconds).OnStart(Say(name + "+")).OnComplete(Say(name + "-"));

    [Fact]
    public void Moves_from_where_it_is_when_it_begins_to_exactly_the_end()
    {
        var tween = _node.MoveTo(new(.1f, .7f, 0), .5f).Ease(Ease.OutBack).Delay(.5);
        _game.Step(.25);
        _node.Transform.Position = new(4, 0, 0);
        _game.Step(.5);
        Assert.InRange(_node.Transform.Position.X, -1, 1);
        _game.Step(.25);
        Assert.Equal(new(.1f, .7f, 0), _node.Transform.Position);
        Assert.True(tween.IsComplete);
        Assert.Equal(0, _game.Tweens.Count);
    }

    [Theory]
    [InlineData(Loop.Restart, new float[] { 1, 2, 1, 2 })]
    [InlineData(Loop.BackAndForth, new float[] { 1, 2, 1, 0 })]
    [InlineData(Loop.Incremental, new float[] { 1, 2, 3, 4 })]
    public void Rounds_follow_their_loop(Loop loop, float[] expected)
    {
        _node.MoveXTo(2, 1).Ease(Ease.Linear).Repeat(2, loop);
        foreach (var x in expected)
        {
            _game.Step(.5);
            Assert.Equal(x, _node.Transform.Position.X, .001);
        }
        Assert.Equal(0, _game.Tweens.Count);
    }

    [Fact]
    public void One_big_step_passes_everything_in_the_order_of_time()
    {
        new Sequence()
            .Append(Move("a", 1))
            .Join(Move("b", .5).Delay(.1))
            .Append(Move("c", .5))
            .Call(.3, Say("early"))
            .Call(Say("end"))
            .Repeat(2)
            .OnComplete(Say("done"));
        _game.Step(10);
        const string round = "a+ b+ early b- a- c+ c- end ";
        Assert.Equal(round + round + "done", Taken());
    }

    [Fact]
    public void A_sequence_that_turns_round_plays_its_steps_backwards()
    {
        var sequence = new Sequence()
            .Append(_node.MoveXTo(1, 1).Ease(Ease.Linear))
            .Append(_node.MoveXTo(5, 1).Ease(Ease.Linear))
            .Call(1, Say("middle"))
            .Forever(Loop.BackAndForth);
        foreach (var x in new float[] { 1, 5, 1, 0, 1, 5 })
        {
            _game.Step(1);
            Assert.Equal(x, _node.Transform.Position.X, .001);
        }
        Assert.Equal("middle middle middle", Taken());
        sequence.Complete();
        Assert.False(sequence.IsComplete);
    }

    [Fact]
    public void Joined_steps_start_after_the_delay_of_the_one_before()
    {
        var sequence = new Sequence().Append(Move("a", 1).Delay(1)).Join(Move("b", 1).Delay(1)).Join(Move("c", 1));
        Assert.Equal(3, sequence.Duration);
        _game.Step(1.5);
        Assert.Equal("a+", Taken());
        _game.Step(.5);
        Assert.Equal("a- b+ c+", Taken());
    }

    [Fact]
    public void A_playing_sequence_can_grow_hurry_and_end_itself()
    {
        Sequence sequence = new();
        sequence.Append(Move("a", 1)).Call(() => sequence.Append(Move("b", 1)).Call(sequence.Kill).Append(Move("c", 1)));
        _game.Step(1);
        Assert.Equal("a+ a- b+", Taken());
        sequence.Speed = 2;
        _game.Step(.5);
        Assert.Equal("b-", Taken());
        _game.Step(5);
        Assert.Equal("", Taken());
        Assert.Equal(0, _game.Tweens.Count);
    }

    [Fact]
    public void Sequences_nest_with_their_own_delays_and_rounds()
    {
        new Sequence()
            .Append(new Sequence().Append(Move("a", 1)).Delay(1).Repeat(2))
            .Join(Move("b", 1.5))
            .Append(Move("c", 1));
        _game.Step(1.5);
        Assert.Equal("a+ b+", Taken());
        _game.Step(9);
        Assert.Equal("a- a+ b- a- c+ c-", Taken());
    }

    [Fact]
    public void From_sets_now_and_from_at_start_when_its_step_begins()
    {
        new Sequence()
            .Append(_node.ScaleTo(1, 1).From(Vector3.Zero))
            .Append(_node.MoveXTo(1, 1).FromAtStart(8));
        Assert.Equal(0, _node.Transform.LocalScale.X);
        _game.Step(1);
        Assert.Equal(8, _node.Transform.Position.X);
    }

    [Fact]
    public void Completing_skips_what_a_sequence_would_call_unless_asked()
    {
        Sequence Open() => new Sequence().Append(_node.MoveXTo(3, 1)).Call(Say("inner")).OnComplete(Say("own"));
        Open().Complete();
        Assert.Equal(3, _node.Transform.Position.X);
        Assert.Equal("own", Taken());
        Open().Complete(withCallbacks: true);
        Assert.Equal("inner own", Taken());
    }

    [Fact]
    public void Waiters_go_on_within_the_call_that_ends_the_tween()
    {
        async void Wait(Tween tween) => _calls.Add($"waited:{await tween}");

        var killed = _node.MoveXTo(1, 1).OnKill(Say("kill")).OnComplete(Say("complete"));
        Wait(killed);
        killed.Kill();
        Assert.Equal("kill waited:False", Taken());
        killed.Complete();
        Wait(killed);
        Assert.Equal("waited:False", Taken());

        Wait(_node.MoveXTo(1, 1).OnKill(Say("kill")).OnComplete(Say("complete")));
        _game.Step(1);
        Assert.Equal("complete kill waited:True", Taken());
    }

    [Fact]
    public async Task Cancelling_a_wait_kills_the_tween_and_a_scene_change_cancels_the_wait()
    {
        var source = new CancellationTokenSource();
        var tween = _node.MoveXTo(1, 1);
        var wait = tween.Wait(source.Token);
        source.Cancel();
        Assert.False(tween.IsActive);
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => wait);

        var left = _node.MoveXTo(1, 1).Wait(default);
        _game.Tweens.KillAll();
        Assert.True(left.IsCanceled);
    }

    [Fact]
    public void A_tween_ends_with_its_target_and_as_its_link_says()
    {
        var linked = new Node("linked");
        _game.Scenes.Active.Add(linked);
        _node.MoveXTo(1, 1).Link(linked, completes: true);
        _node.MoveYTo(1, 1).Link(linked);
        linked.MoveXTo(1, 1).OnKill(Say("orphan"));
        _game.Step(.5);
        linked.ActiveSelf = false;
        Assert.Equal(1, _node.Transform.Position.X);
        Assert.InRange(_node.Transform.Position.Y, .1f, .9f);
        Assert.Equal(1, _game.Tweens.Count);
        linked.Destroy();
        _game.Step(.1);
        Assert.Equal("orphan", Taken());
    }

    [Fact]
    public void Ending_all_tweens_of_a_target_leaves_the_rest_of_a_sequence()
    {
        new Sequence().Append(_node.MoveXTo(1, 1)).Join(_node.MoveYTo(2, 1)).Call(Say("end"));
        _game.Step(.5);
        _game.Tweens.Complete(_node.Transform);
        Assert.Equal(new(1, 2, 0), _node.Transform.Position);
        _node.Transform.Position = default;
        _game.Step(1);
        Assert.Equal(default, _node.Transform.Position);
        Assert.Equal("end", Taken());
    }

    [Fact]
    public void Scaled_tweens_stand_still_with_the_game()
    {
        _game.Clock.Scale = 0;
        _node.MoveXTo(1, 1);
        _node.MoveYTo(1, 1).Unscaled();
        _game.Step(1);
        Assert.Equal(new(0, 1, 0), _node.Transform.Position);
    }

    [Fact]
    public void What_a_tween_starts_plays_from_the_next_frame()
    {
        _node.MoveXTo(1, .1f).OnComplete(() => _node.MoveYTo(1, .1f));
        _game.Step(.1);
        Assert.Equal(0, _node.Transform.Position.Y);
        _game.Step(.1);
        Assert.Equal(1, _node.Transform.Position.Y);
    }

    [Fact]
    public void A_failing_value_ends_only_its_tween()
    {
        Tween[] failing =
        [
            Tween.Between(0, 1, 1, _ => throw new InvalidOperationException("broken")),
            Tween.To(null, () => throw new InvalidOperationException("broken"), _ => { }, 1f, 1),
        ];
        _node.MoveXTo(1, 1);
        _game.Step(1);
        Assert.DoesNotContain(failing, tween => tween.IsActive || tween.IsComplete);
        Assert.Equal(1, _node.Transform.Position.X);
    }

    [Theory]
    [InlineData(10, 1f)]
    [InlineData(0, 0f)]
    public void Punches_and_shakes_end_at_rest(int vibrato, float elasticity)
    {
        var rest = _node.Transform.LocalRotation = Rotations.Euler(10, 20, 30);
        _node.PunchScale(.5f, 1, vibrato, elasticity);
        _node.PunchRotation(new(0, 0, 30), 1, vibrato, elasticity);
        _node.ShakePosition(new(3, 0, 0), 1, vibrato);
        var most = 0f;
        for (var frame = 0; frame < 59; frame++)
        {
            _game.Step();
            most = Math.Max(most, _node.Transform.LocalScale.X);
            Assert.InRange(_node.Transform.LocalPosition.X, -3, 3);
            Assert.True(elasticity > 0 || _node.Transform.LocalScale.X >= 1);
        }
        Assert.InRange(most, 1.4f, 1.51f);
        _game.Step();
        Assert.Equal(Vector3.One, _node.Transform.LocalScale);
        Assert.Equal(rest, _node.Transform.LocalRotation);
        Assert.Equal(Vector3.Zero, _node.Transform.LocalPosition);
    }

    [Fact]
    public void Whatever_cuts_into_a_punch_the_thing_rests_where_it_should()
    {
        _node.Transform.LocalScale = new(2);
        for (var punch = 0; punch < 4; punch++)
        {
            _node.PunchScale(.5f, .3f);
            _game.Play(.1);
        }
        _game.Play(.5);
        Assert.Equal(new(2), _node.Transform.LocalScale);

        _node.PunchScale(.5f, .3f);
        _game.Play(.1);
        Assert.NotEqual(new(2), _node.Transform.LocalScale);
        _node.Transform.KillTweens();
        Assert.Equal(new(2), _node.Transform.LocalScale);

        _node.ScaleTo(1, .2f);
        _game.Play(.1);
        _node.PunchScale(.5f, .3f);
        _game.Play(.5);
        Assert.Equal(Vector3.One, _node.Transform.LocalScale);
    }

    [Fact]
    public void Rotations_go_the_short_way_or_all_the_way_round()
    {
        _node.RotateTo(Rotations.Yaw(270), 1).Ease(Ease.Linear);
        _game.Step(.5);
        Assert.Equal(315, _node.Transform.Rotation.ToEuler().Y, .01);
        _game.Step(.5);

        _node.Transform.LocalRotation = Quaternion.Identity;
        _node.TurnTo(new(0, 720, 0), 1).Ease(Ease.Linear);
        _game.Step(.125);
        Assert.Equal(90, _node.Transform.Rotation.ToEuler().Y, .01);
        _game.Step(1);

        _node.Transform.LocalRotation = Rotations.Yaw(-20);
        _node.TurnTo(default, 1).Ease(Ease.Linear);
        _game.Step(.5);
        Assert.Equal(350, _node.Transform.Rotation.ToEuler().Y, .01);
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        for (var i = 0; i < 1000; i++)
        {
            var node = _game.Scenes.Active.Add(new("node"));
            node.MoveTo(new(i), 100);
        }
        _game.Play(.1);
        Assert.Equal(0, Garbage.Of(() => _game.Step(.001)));
    }
}
