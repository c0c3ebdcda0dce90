using System.Numerics;

namespace Game.Tests;

public sealed class WorldClickTests : IDisposable
{
    readonly Runtime _game = new();
    readonly Hand _hand = new();
    readonly RayCastService _service = new();
    readonly TouchZone _zone = new();
    readonly List<string> _heard = [];

    public WorldClickTests()
    {
        _game.Input.Source = _hand;
        _game.Screen.Resize(400, 800);
        var camera = new Camera();
        var looking = new Node("camera") { camera };
        looking.Transform.LocalPosition = new(0, 0, 40);
        var screen = Node.Ui("screen");
        screen.Add(new Canvas());
        var cover = Node.Ui("zone");
        cover.Rect.Size = new(5000, 5000);
        cover.Add(new Image { Color = Color.Clear });
        cover.Add(_zone);
        screen.Add(cover);
        _game.Scenes.Active.Add(looking);
        _game.Scenes.Active.Add(screen);
        _service.Add(RayCastType.Core, _zone, new(camera));
        _service.EventPointerUp += () => _heard.Add("nothing");
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_tap_reaches_the_most_important_thing_under_the_finger()
    {
        Place(RaycastPriority.Employee, z: 5);
        Place(RaycastPriority.Tips, z: 0);
        Touch(new Vector2(200, 400));
        Touch(new Vector2(20, 20));
        Assert.Equal(["Tips", "nothing"], _heard);
    }

    /// <summary>A share of the screen's height: up to a twentieth, a finger may tremble.</summary>
    [Theory, InlineData(39, "Tips"), InlineData(42, "nothing")]
    public void A_finger_that_wanders_moves_the_camera_instead(float way, string heard)
    {
        Place(RaycastPriority.Tips, z: 0);
        Touch(new(200, 400), new(200 + way / 2, 400), new(200, 400));
        Assert.Equal([heard], _heard);
    }

    [Theory]
    [InlineData("a lock")]
    [InlineData("a window")]
    [InlineData("an event")]
    [InlineData("a second finger")]
    public void A_finger_that_is_down_taps_nothing_after(string what)
    {
        Place(RaycastPriority.Tips, z: 0);
        _hand.Press(new(200, 400));
        _game.Step();
        switch (what)
        {
            case "a lock":
                _service.Lock();
                break;
            case "a window":
                _game.Pointers.Cancel();
                break;
            case "an event":
                _service.AreClicksLocked = true;
                break;
            default:
                _hand.Press(new(205, 400), finger: 2);
                break;
        }
        _game.Step();
        _hand.Release();
        _hand.Release(2);
        _game.Step();
        Assert.DoesNotContain("Tips", _heard);

        _service.Unlock();
        _service.AreClicksLocked = false;
        _service.EventPointerMoved += () => _heard.Add("moved");
        _heard.Clear();
        _game.Step();
        Assert.Empty(_heard);
        Touch(new Vector2(200, 400));
        Assert.Contains("Tips", _heard);
    }

    void Place(RaycastPriority priority, float z)
    {
        var thing = new MouseClickableObject(priority);
        thing.PointerUpped += () => _heard.Add(priority.ToString());
        var node = new Node("thing") { thing, new BoxCollider { Size = new(3) } };
        node.Transform.LocalPosition = new(0, 0, z);
        _game.Scenes.Active.Add(node);
    }

    void Touch(params Vector2[] way)
    {
        _hand.Press(way[0]);
        _game.Step();
        foreach (var point in way)
        {
            _hand.Move(point);
            _game.Step();
        }
        _hand.Release();
        _game.Step();
    }
}
