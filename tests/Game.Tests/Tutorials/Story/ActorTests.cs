using System.Numerics;

namespace Game.Tests;

public sealed class ActorTests : IDisposable
{
    static readonly Pose Start = new(new(-12, 0, 14), Quaternion.Identity);

    readonly Newcomer _player = new();
    readonly CancellationTokenSource _scene = new();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_dive_ends_in_the_water_and_leaves_nothing_behind_once_she_is_placed_again()
    {
        var girl = Place(Girl.Make());
        var water = Start.Position + new Vector3(3, 0, 0);

        var dive = girl.GirlDive(water, _scene.Token);
        _player.Game.Play(1.3);
        Assert.True(dive.IsCompletedSuccessfully);
        Assert.True(girl.Transform.Position.Y < 0);

        girl.TeleportTo(Start);
        _player.Game.Play(1);
        Assert.Equal(Start.Position, girl.Transform.Position);
    }

    [Fact]
    public void A_skipped_fall_stops_where_it_is()
    {
        var hero = Place(Hero.Make());
        var fall = hero.HeroDiveFall(Start.Position + new Vector3(4, 0, 0), _scene.Token);
        _player.Game.Play(.6);

        _scene.Cancel();
        _player.Game.Play(2);

        Assert.True(fall.IsCanceled);
        Assert.Equal(Start.Position.X + 2, hero.Transform.Position.X, .3f);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(60, true)]
    public void A_car_raises_dust_beside_the_road_until_it_stands(float east, bool isDusty)
    {
        var level = _player.Get<ICurrentLevel>().Level;
        var road = new SceneRoad(level, level.Sites[0].Center);
        var car = SceneCar.Make(road, new(Cars.Pickup), CarPaint.All[0]);
        level.Node.Add(car.Node);

        var drive = car.Drive(new PathPen(road.At(east, 0), Vector3.UnitZ).To(road.At(east, 10), Vector3.UnitZ).Done(), 10, Ease.Linear, _scene.Token);
        _player.Game.Play(.5);
        Assert.Equal(isDusty, car.Get<FakeCar>()!.RaisesDust);
        _player.Game.Play(.6);

        Assert.True(drive.IsCompletedSuccessfully);
        Assert.False(car.Get<FakeCar>()!.RaisesDust);
    }

    [Fact]
    public void A_disguise_comes_off_without_a_trace()
    {
        var hero = Place(Hero.Make());
        var own = Worn();

        hero.ManageView(isCultistHead: true);
        _player.Game.Play(.1);
        Assert.NotEqual(own, Worn());
        hero.ManageView(isCultistHead: false);
        _player.Game.Play(.1);

        Assert.Equal(own, Worn());

        (Mesh?, Color)[] Worn() => [.. hero.Node.All<MeshRenderer>().Select(part => (part.Mesh, part.Tint))];
    }

    T Place<T>(T actor) where T : SceneCharacter
    {
        _player.Get<ICurrentLevel>().Level.Node.Add(actor.Node);
        actor.TeleportTo(Start);
        return actor;
    }
}
