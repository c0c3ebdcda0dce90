namespace Engine.Tests;

public sealed class TouchZoneTests : IDisposable
{
    readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_world_gets_only_what_began_beneath_the_interface()
    {
        var zone = _stage.Add(new TouchZone(), 0, 0, 1320, 2347);
        zone.Node.Add(new Image { Color = Color.Clear });
        var panel = _stage.Add(new Image(), 0, 0, 400, 400);
        var beside = new System.Numerics.Vector2(50, 50);

        _stage.Hand.Press(Hand.PlaceOf(panel.Rect));
        _stage.Game.Step();
        _stage.Hand.Move(beside);
        _stage.Hand.Press(beside, finger: 2);
        _stage.Game.Step();
        Assert.Equal([2], zone.Fingers.Select(finger => finger.Id));
        Assert.True(zone.IsUnder(beside));
        Assert.False(zone.IsUnder(Hand.PlaceOf(panel.Rect)));

        zone.IsLocked = true;
        zone.IsLocked = false;
        _stage.Hand.Move(new(60, 60), finger: 2);
        _stage.Game.Step();
        Assert.Empty(zone.Fingers);
    }

    [Fact]
    public void The_pointer_knows_what_can_be_clicked_in_the_interface_and_in_the_world()
    {
        var zone = _stage.Add(new TouchZone { FindsTarget = pixel => pixel.X < 100 }, 0, 0, 1320, 2347);
        zone.Node.Add(new Image { Color = Color.Clear });
        var (button, locked) = (_stage.Add(new Button(), 400, 400, 200, 200), _stage.Add(new Button { Interactable = false }, 800, 400, 200, 200));
        foreach (var part in new[] { button, locked })
            part.Node.Add(new Image());
        _stage.Game.Step();

        Assert.Equal([true, false, true, false], new[] { Hand.PlaceOf(button.Rect), Hand.PlaceOf(locked.Rect), new(50, 50), new(300, 50) }.Select(place =>
        {
            _stage.Hand.State.Position = place;
            _stage.Game.Step();
            return _stage.Game.Pointers.IsOverTarget;
        }));
    }
}
