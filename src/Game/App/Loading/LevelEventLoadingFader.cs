using Engine;

namespace Game;

/// <summary>The way to the level of an event: June drives towards its landmark in whatever drives there. On the way home, it gets smaller.</summary>
sealed class LevelEventLoadingFader(IEventLevel level, bool isReturning) : SceneFader
{
    const uint Outline = 0x1A1040;

    Node _world;
    CarLoadingBar _bar;

    protected override float FadeInTime => .3f;

    public override void OnProgressUpdated(float progress) => _bar.OnProgressUpdated(progress);

    /// <summary>Nobody waits for longer than the loading takes.</summary>
    public override Task AnimateLeftParts(CancellationToken token) => _bar.ArriveIn(.2, token);

    protected override IEnumerable<Node> Build(Kit kit)
    {
        yield return _world = Node.Ui("world").Fill().With(level.View(kit));
        var speed = kit.Icon(Surfaces.Rays(0xFFFFFF, 2600, 34)).Sized(2600, 2600).At(Corner.Center);
        speed.Alpha = .3f;
        yield return speed;
        yield return kit.Ride(level.Look.Ride, Cast.June, isReturning ? "Waving" : "HandsUp").At(Corner.Bottom, 0, 330);
        yield return kit.Dusk(560);
        yield return kit.Text(isReturning ? "return_from_event" : "heading_to_event", Letters.Title(112, Outline)).Sized(1240, 150).At(Corner.Top, 0, -90);
        yield return kit.Text(level.Look.NameKey, Letters.Outlined(68, Outline)).Sized(1200, 90).At(Corner.Top, 0, -236);
        yield return _bar = kit.CarLoadingBar(level.Look.Bar).At(Corner.Bottom, 0, 200);
        _bar.Moved += Approach;
        Approach();
    }

    void Approach() => _world.Transform.LocalScale = new(1.1f + .5f * (isReturning ? 1 - _bar.T : _bar.T));
}
