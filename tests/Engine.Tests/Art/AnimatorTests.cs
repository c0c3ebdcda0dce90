using System.Numerics;

namespace Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    static readonly Rig Rig = new("body", "arm", "tail");

    // The body stands at a height that tells which clip plays; the hop rises from 0 to 4 m in 1 s.
    static readonly Clip Rest = new(Rig, "rest", 2, loops: true) { ["body"] = Height(10), ["arm"] = new() { Pitch = Level(0) } };
    static readonly Clip Walk = new(Rig, "walk", 1, loops: true) { ["body"] = Height(1), Events = [new(.25f, "left"), new(.75f, "right")] };
    static readonly Clip Run = new(Rig, "run", .5f, loops: true) { ["body"] = Height(3), Events = [new(.1f, "run")] };
    static readonly Clip Hop = new(Rig, "hop", 1) { ["body"] = new() { Y = Curve.Line(0, 4) }, Events = [new(0, "off"), new(1, "landed")] };
    static readonly Clip Wave = new(Rig, "wave", 1) { ["body"] = Height(99), ["arm"] = new() { Pitch = Level(90) } };

    static readonly AnimatorController Controller = new(
        Rig,
        [
            new("Walk", ParameterKind.Trigger), new("Hop", ParameterKind.Trigger), new("Wave", ParameterKind.Trigger),
            new("Stop", ParameterKind.Bool), new("Pace", ParameterKind.Float), new("Tempo", ParameterKind.Float, 1),
        ],
        new AnimatorLayer("body",
            [new("rest", Rest), new("walk", new ClipBlend("Pace", (0, Walk), (1, Run))) { SpeedBy = "Tempo" }, new("hop", Hop)],
            [
                new("walk", AnimatorCondition.On("Walk")) { Fade = 0 },
                new("hop", AnimatorCondition.On("Hop")) { Fade = 0 },
                new("rest", AnimatorCondition.On("Stop")) { From = "walk", Fade = .5f },
                new("rest") { From = "hop", AtEnd = true, Fade = 0 },
            ]),
        new AnimatorLayer("gestures",
            [new("none"), new("wave", Wave)],
            [new("wave", AnimatorCondition.On("Wave")) { Fade = 0 }, new("none") { From = "wave", AtEnd = true, Fade = 0 }])
            { Joints = ["arm"] });

    readonly Runtime _game = new();
    readonly Animator _animator = new(Controller);
    readonly Node _body = new("body") { new Node("arm"), new Node("tail") };
    readonly Node _figure;
    readonly List<string> _events = [];

    public AnimatorTests()
    {
        _body.Transform.LocalPosition = new(0, 100, 0);
        _figure = _game.Scenes.Active.Add(new("figure") { _animator, _body });
        _animator.Reached += _events.Add;
    }

    public void Dispose() => _game.Dispose();

    static Curve Level(float value) => new(new CurveKey(0, value));
    static JointCurves Height(float y) => new() { Y = Level(y) };

    /// <summary>Above its place at rest.</summary>
    float Body => _body.Transform.LocalPosition.Y - 100;
    float Arm => MathF.Round(_body.Find("arm")!.Transform.LocalRotation.AngleTo(Quaternion.Identity), 2);

    string Events()
    {
        var events = string.Join(' ', _events);
        _events.Clear();
        return events;
    }

    [Fact]
    public void A_trigger_waits_for_its_transition_and_is_spent_by_it()
    {
        Assert.Equal((10, "rest", 2), (Body, _animator.StateOf(), _animator.LengthOf()));
        _animator.SetTrigger("Hop");
        _game.Step(.25);
        _game.Step(.25);
        Assert.Equal(("hop", 1), (_animator.StateOf(), Body), Close);
        _game.Step(.8);
        Assert.Equal("rest", _animator.StateOf());
        _game.Step(.1);
        Assert.Equal(("rest", 10), (_animator.StateOf(), Body), Close);

        _animator.SetTrigger("Hop");
        _animator.SetTrigger("Walk");
        _animator.ResetAllTriggers();
        _game.Step();
        Assert.Equal("rest", _animator.StateOf());
    }

    static bool Close((string, float) a, (string, float) b) => a.Item1 == b.Item1 && Math.Abs(a.Item2 - b.Item2) < 1e-3;

    [Fact]
    public void Walking_blends_into_running_and_fades_into_rest()
    {
        _animator.SetTrigger("Walk");
        _animator.SetFloat("Pace", .5f);
        _game.Step(.1);
        Assert.Equal(2, Body, 1e-3);
        Assert.Equal(.75f, _animator.LengthOf(), 1e-3);
        _animator.SetFloat("Tempo", 3);
        Assert.Equal(.25f, _animator.LengthOf(), 1e-3);

        _animator.SetBool("Stop", true);
        _game.Step(.1);
        _game.Step(.25);
        Assert.Equal(6, Body, 1e-3);
        _game.Step(.25);
        Assert.Equal(10, Body, 1e-3);
    }

    [Fact]
    public void Events_come_once_each_in_the_order_of_time()
    {
        _animator.SetTrigger("Walk");
        _game.Step(.1);
        _game.Step(2.5);
        Assert.Equal("left right left right left", Events());
        _animator.SetTrigger("Walk");
        _game.Step(.3);
        Assert.Equal("right", Events());

        _animator.Play("hop");
        _game.Step(.5);
        Assert.Equal("off", Events());
        _game.Step(1);
        Assert.Equal("landed", Events());
    }

    [Fact]
    public void A_gesture_moves_only_its_own_joints()
    {
        _animator.SetTrigger("Wave");
        _animator.SetTrigger("Walk");
        _game.Step(.1);
        _game.Step(.1);
        Assert.Equal((1, 90), (Body, Arm));
        _game.Step(.9);
        _game.Step(.1);
        Assert.Equal((1, 0), (Body, Arm));
    }

    [Fact]
    public void A_hidden_figure_starts_all_over_with_what_was_set_meanwhile()
    {
        _animator.SetTrigger("Walk");
        _animator.SetFloat("Pace", 1);
        _game.Step(.1);
        _figure.ActiveSelf = false;
        _figure.ActiveSelf = true;
        Assert.Equal(("rest", 0), (_animator.StateOf(), _animator.Get("Pace")));

        _figure.ActiveSelf = false;
        _animator.SetFloat("Pace", 1);
        _animator.SetTrigger("Walk");
        _figure.ActiveSelf = true;
        Assert.Equal(("walk", .5f, 3), (_animator.StateOf(), _animator.LengthOf(), Body));
    }

    [Fact]
    public void States_can_be_entered_anywhere()
    {
        _animator.Play("hop", time: .5f);
        _game.Step(0);
        Assert.Equal(2, Body, 1e-3);
        _animator.Play("hop", time: 1);
        _game.Step(0);
        Assert.Equal("rest", _animator.StateOf());
    }

    [Fact]
    public void A_clip_player_needs_no_states()
    {
        var player = new ClipPlayer(Walk, Hop);
        var body = new Node("body");
        _game.Scenes.Active.Add(new("box") { player, body });
        player.Play("hop");
        _game.Step(.25);
        player.Stop();
        _game.Step(.25);
        Assert.Equal((1, false), (body.Transform.LocalPosition.Y, player.IsPlaying));
    }
}
