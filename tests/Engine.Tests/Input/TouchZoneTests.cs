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
}
