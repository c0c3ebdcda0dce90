using System.Numerics;

namespace Engine.Tests;

public sealed class HoledCoverTests : IDisposable
{
    readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Taps_pass_only_through_holes_which_follow_their_targets()
    {
        var clicks = 0;
        var button = _stage.Add(new Button(), -400, 300, 200, 200);
        button.Node.Add<Image>();
        button.Clicked += () => clicks++;
        var cover = _stage.Add(new HoledCover(), 0, 0, 1320, 2347);
        var hole = _stage.Add(new Hole { Target = button.Transform }, 0, 0, 150, 150, cover.Node);

        _stage.Game.Step();
        _stage.Tap(button);
        Assert.Equal(1, clicks);
        Assert.Equal(new Vector4(-400, 300, 75, 75), cover.Material!.GetVector("_Hole1"));

        // In the corner of the circle's box, still over the button.
        Assert.Same(cover, _stage.Game.Ui.TopmostAt(new(330 - 200 + 35, 586.5f + 150 + 35)));

        button.Rect.AnchoredPosition = new(200, 0);
        _stage.Game.Step();
        _stage.Tap(button);
        Assert.Equal(2, clicks);

        _stage.Game.Screen.Resize(1600, 900);
        _stage.Game.Step();
        _stage.Tap(button);
        Assert.Equal(3, clicks);

        hole.Node.ActiveSelf = false;
        _stage.Tap(button);
        Assert.Equal(3, clicks);
    }

    [Fact]
    public void What_follows_the_world_stays_over_it_in_a_window_of_any_shape()
    {
        var camera = new Node("camera") { new Camera() };
        camera.Transform.LocalPosition = new(0, 20, 40);
        camera.Transform.LocalRotation = Rotations.Euler(25, 10);
        var car = new Node("car");
        car.Transform.LocalPosition = new(3, 0, 5);
        _stage.Game.Scenes.Active.Add(camera);
        _stage.Game.Scenes.Active.Add(car);
        var pin = _stage.Add(new Follow { Target = car.Transform, Camera = camera.Require<Camera>() }, 0, 0, 50, 50);

        foreach (var (width, height) in new[] { (720, 1280), (1600, 900) })
        {
            _stage.Game.Screen.Resize(width, height);
            _stage.Game.Step();
            var seen = camera.Require<Camera>().WorldToScreen(car.Transform.Position);
            Assert.True(Vector2.Distance(new(seen.X, seen.Y), Hand.PlaceOf(pin.Rect)) < .1f);
        }
    }
}
