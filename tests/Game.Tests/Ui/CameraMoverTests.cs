using System.Numerics;

namespace Game.Tests;

public sealed class CameraMoverTests : IDisposable
{
    static readonly Vector2[] Area = [new(-15, -60), new(15, -60), new(15, 20), new(-15, 20)];
    static readonly CameraLimits Limits = new(Area, Area, new(new(0, -17), LevelView.Usual));

    readonly UiStage _stage = new();
    readonly Camera _camera = new();
    readonly CameraMover _mover;

    public CameraMoverTests()
    {
        var brain = new CameraBrain { UpdatesItself = false };
        _stage.Game.Scenes.Active.Add(new Node("camera") { _camera, brain });
        var eye = new VirtualCamera();
        eye.Adjust += pose => ScreenFit.Fit(pose, _stage.Game.Screen.Aspect);
        _mover = new(brain, _stage.Ui.WorldZone);
        _stage.Game.Scenes.Active.Add(new Node("eye") { eye, _mover });
        Start(_stage.Game.Screen.Size, LevelView.Usual);
    }

    public void Dispose() => _stage.Dispose();

    Hand Hand => _stage.Hand;

    void Start(Vector2 screen, float distance)
    {
        _stage.Game.Screen.Resize((int)screen.X, (int)screen.Y);
        _mover.Initialize(Limits with { Start = Limits.Start with { Distance = distance } }, null);
        _stage.Game.Step();
    }

    /// <summary>The point of the ground that the player sees at a pixel.</summary>
    Vector3 GroundAt(Vector2 pixel) => _camera.ScreenToRay(pixel).ToHeight(0)!.Value;

    void AssertAt(Vector2 pixel, Vector3 ground) =>
        Assert.InRange(Vector2.Distance(pixel, new(_camera.WorldToScreen(ground).X, _camera.WorldToScreen(ground).Y)), 0, .25f);

    [Theory]
    [InlineData(720, 1280, LevelView.Nearest)]
    [InlineData(720, 1280, LevelView.Usual)]
    [InlineData(720, 1280, LevelView.Farthest)]
    [InlineData(1600, 900, 100)]
    public void The_held_ground_stays_under_the_finger(int width, int height, float distance)
    {
        Start(new(width, height), distance);
        var at = new Vector2(width, height) * new Vector2(.6f, .4f);
        var held = GroundAt(at);
        Hand.Press(at);
        _stage.Game.Step();
        Hand.Move(at += new Vector2(0, 40));
        _stage.Game.Play(.2);
        foreach (var way in new Vector2[] { new(31, 17), new(-80, 45), new(3, -90), new(0, 0) })
        {
            Hand.Move(at += way);
            _stage.Game.Step();
            AssertAt(at, held);
        }
    }

    [Fact]
    public void The_eye_sinks_over_an_angle_area_while_the_finger_keeps_its_ground()
    {
        _mover.Initialize(Limits with { Start = Limits.Start with { AngleAreas = [new(new(0, -40), new(25, 8), new(50, 30), new(38, -6))] } }, null);
        Assert.Equal([46, 42, 38], new[] { 0, -21, -40 }.Select(PitchOver));

        PitchOver(-15);
        var at = new Vector2(400, 400);
        Hand.Press(at);
        _stage.Game.Step();
        var held = GroundAt(at);
        Hand.Move(at += new Vector2(0, 80));
        _stage.Game.Play(.2);
        Hand.Move(at += new Vector2(20, 200));
        _stage.Game.Step();
        AssertAt(at, held);

        int PitchOver(int z)
        {
            _mover.SetTo(new(0, 0, z));
            _stage.Game.Step();
            return (int)MathF.Round(float.RadiansToDegrees(MathF.Asin(_mover.View.Pose.Position.Y / _mover.View.Distance)));
        }
    }

    [Fact]
    public void The_ground_between_two_fingers_and_under_the_wheel_stays_too()
    {
        var (one, other) = (new Vector2(250, 600), new Vector2(450, 700));
        Hand.Press(one, 1);
        Hand.Press(other, 2);
        _stage.Game.Step();
        var held = GroundAt((one + other) / 2);
        Hand.Move(one + new Vector2(-60, -20), 1);
        Hand.Move(other + new Vector2(80, 40), 2);
        _stage.Game.Step();
        AssertAt((one + other) / 2 + new Vector2(10, 10), held);
        Assert.InRange(_mover.View.Distance, LevelView.Nearest, LevelView.Usual - 20);
        Hand.Release(1);
        Hand.Release(2);
        _stage.Game.Play(1);

        var mouse = new Vector2(500, 500);
        held = GroundAt(mouse);
        Hand.State.Position = mouse;
        Hand.State.Wheel = new(0, -2);
        _stage.Game.Play(1);
        AssertAt(mouse, held);
    }

    [Fact]
    public void A_touchpad_zooms_by_fractions_and_by_pinching_and_pans_sideways()
    {
        var mouse = Hand.State.Position = new(500, 500);
        var held = GroundAt(mouse);
        for (var frame = 0; frame < 20; frame++)
        {
            Hand.State.Wheel = new(.02f, .05f);
            _stage.Game.Step();
            AssertAt(mouse, held);
        }
        _stage.Game.Play(1);
        var notch = _mover.View.Distance;
        Assert.InRange(notch, LevelView.Usual - 20, LevelView.Usual - 10);

        Hand.State.Pinch = 1.25f;
        _stage.Game.Play(1);
        Assert.Equal(notch / 1.25f, _mover.View.Distance, .01f);
        AssertAt(mouse, held);

        var view = _mover.View;
        Hand.State.Wheel = new(2, .3f);
        _stage.Game.Play(1);
        Assert.Equal(view.Distance, _mover.View.Distance);
        Assert.InRange(_mover.View.Ground.X - view.Ground.X, 2, 8);
    }

    [Fact]
    public void A_gamepad_looks_where_its_stick_points_and_zooms()
    {
        _stage.Game.Input.Source = new GamepadCursor(Hand, new());
        var view = _mover.View;
        Hand.State.RightStick = new(1, 0);
        _stage.Game.Play(.2);
        Assert.InRange(_mover.View.Ground.X, view.Ground.X + 2, 15);
        Hand.State.RightStick = default;
        Hand.State.Gamepad[GamepadButton.RightTrigger] = true;
        _stage.Game.Play(.5);
        Assert.InRange(_mover.View.Distance, LevelView.Nearest, view.Distance - 10);
    }

    [Fact]
    public void Edges_give_and_return()
    {
        var at = new Vector2(360, 300);
        Hand.Press(at);
        _stage.Game.Step();
        for (var i = 0; i < 40; i++)
        {
            Hand.Move(at += new Vector2(0, 20));
            _stage.Game.Step();
        }
        var pulled = _mover.View.Ground;
        Assert.InRange(pulled.Y, 21, 20 + PanArea.Give);

        // A second finger doesn't move the view, although it is beyond the edge of the level.
        Hand.Press(new(100, 500), finger: 2);
        _stage.Game.Play(.1);
        Assert.Equal(pulled.Y, _mover.View.Ground.Y, .05f);
        Hand.Release();
        Hand.Release(2);
        _stage.Game.Play(1);
        Assert.InRange(_mover.View.Ground.Y, 19.9f, 20.1f);
    }

    [Fact]
    public async Task Flights_end_at_their_targets_and_a_new_one_ends_the_old()
    {
        var first = _mover.AnimateToT(new(10, 0, -50), 0);
        _stage.Game.Play(.1);
        var second = _mover.AnimateToT(new(-10, 0, 0), .5f);
        Assert.False(await first);
        _stage.Game.Play(2);

        Assert.True(await second);
        AssertAt(_stage.Game.Screen.Size / 2, new(-10, 0, 0));
        Assert.Equal(.5f, _mover.View.Zoom, .001f);
    }

    [Fact]
    public void A_finger_that_was_down_during_a_flight_takes_hold_where_it_is_afterwards()
    {
        Hand.Press(new(100, 300));
        _ = _mover.AnimateToT(new(5, 0, -30), duration: .5f);
        _stage.Game.Play(.2);
        Hand.Move(new(400, 700));
        _stage.Game.Play(1);
        AssertAt(_stage.Game.Screen.Size / 2, new(5, 0, -30));
    }

    [Theory]
    [InlineData(400, 900, 30)]
    [InlineData(1600, 900, 240)]
    public void A_notch_of_the_wheel_goes_as_far_and_as_fast_in_any_window_at_any_frame_rate(int width, int height, int rate)
    {
        Assert.Equal(Notch(new(720, 1280), 60), Notch(new(width, height), rate), .01f);

        float Notch(Vector2 screen, int frames)
        {
            Start(screen, LevelView.Usual);
            (Hand.State.Position, Hand.State.Wheel) = (screen / 2, new(0, 1));
            for (var frame = 0; frame < frames / 10; frame++)
                _stage.Game.Step(1d / frames);
            Assert.True(_mover.View.Distance < LevelView.Usual - 5);
            return _mover.View.Distance;
        }
    }

    [Fact]
    public void Zooming_out_in_a_corner_never_leaves_the_limits_that_close_in()
    {
        var limits = Limits with { Far = [.. Area.Select(corner => corner / 4)] };
        _mover.Initialize(limits, null);
        _mover.SetTo(new(15, 0, 20), 0);
        (Hand.State.Position, Hand.State.Wheel) = (new(50, 1200), new(0, -20));
        for (var frame = 0; frame < 60; frame++)
        {
            _stage.Game.Step();
            Assert.InRange(Vector2.Distance(_mover.View.Ground, limits.Clamp(_mover.View).Ground), 0, .01f);
        }
        Assert.Equal(new(new(3.75f, 5), LevelView.Farthest), _mover.View);
    }

    [Fact]
    public void Taps_buttons_and_locks_leave_the_view_alone()
    {
        var view = _mover.View;
        Swipe(new(360, 640), new(10, 10));
        var button = new Kit().Button(Look.Green, "go").At(Corner.Center);
        _stage.Ui.Canvas.Node.Add(button);
        _stage.Game.Step();
        Swipe(Hand.PlaceOf(button.Rect), new(200, 200));
        _mover.Lock();
        Swipe(new(100, 200), new(200, 200));
        Assert.Equal(view, _mover.View);

        _mover.Unlock();
        Swipe(new(100, 200), new(100, 200));
        Assert.NotEqual(view, _mover.View);
    }

    void Swipe(Vector2 from, Vector2 way)
    {
        Hand.Press(from);
        _stage.Game.Step();
        for (var i = 1; i <= 5; i++)
        {
            Hand.Move(from + way * i / 5);
            _stage.Game.Step();
        }
        Hand.Release();
        _stage.Game.Step();
    }
}
