using System.Numerics;

namespace Game.Tests;

/// <summary>The systems, the clock and the air that all things of a level share.</summary>
public class FrameworkTests
{
    [Fact]
    public void A_system_hears_of_all_that_is_there_comes_and_goes_whatever_another_one_does()
    {
        using var game = new Runtime();
        using var level = Scope.Create(new(), services => services.Single<Infos>());
        var scene = game.Scenes.Add(new("level", level));
        List<string> heard = [];
        var first = Park("first", new());
        new Watch(level, _ => throw new InvalidOperationException("asleep"), _ => { }).OnAwake();
        var watch = new Watch(level, Greet, car => heard.Add("-" + car.Node.Name));
        watch.OnAwake();
        first.ActiveSelf = false;
        first.ActiveSelf = true;
        watch.Dispose();
        Park("late", new());

        Assert.Equal(["+first", "+trailer", "-first", "+first"], heard);
        Assert.Equal(["trailer", "first", "late"], level.Get<Infos>().All<Parked>().Select(car => car.Node.Name));

        Node Park(string name, Parked car) => scene.Add(new Node(name) { car });

        void Greet(Parked car)
        {
            heard.Add("+" + car.Node.Name);
            if (heard.Count == 1)
                Park("trailer", new Trailer());
        }
    }

    [Fact]
    public void The_time_of_a_level_runs_on_top_of_that_of_the_game()
    {
        using var game = new Runtime();
        var time = new TimeScaleService();
        time.AccelerateTime(100, 10, default).Detach();
        var delay = time.ScaledDelay(200, default);
        game.Clock.Scale = 0;
        game.Play(5);
        game.Clock.Scale = 1;
        game.Play(1.9);
        Assert.False(delay.IsCompleted);
        game.Play(7.5);
        Assert.Equal((true, 30, true), (delay.IsCompleted, time.TimeScale.CurrentValue, time.LockStationUI));
        game.Play(1);
        Assert.Equal((1, true), (time.TimeScale.CurrentValue, time.AreFakeCarsEnabled));
    }

    [Theory]
    [InlineData(LevelView.Usual, false)]
    [InlineData(LevelView.Nearest, true)]
    public void Fog_hides_the_end_of_the_land_from_a_camera_that_could_see_it(float distance, bool isShown)
    {
        using var game = new Runtime();
        var fog = game.Scenes.Active.Add(GroundFog.Around(new(Campaign.Level(0))));
        game.Scenes.Active.Add(new Node("camera") { new Camera() }).Transform.SetPose(Vector3.UnitY * 30, new LevelView(default, distance).Pose.Rotation);
        game.Step();
        Assert.Equal(isShown, !fog.Require<MeshRenderer>().ForcedOff);
    }

    [Fact]
    public void A_chest_closes_the_window_of_a_business()
    {
        using var game = new ChestPlayer();
        game.Player.Get<UIBuildingWindowProvider>().Show<UIBuildingUnlockWindow>(game.Player.Business(0));
        game.Player.WaitFor<UIBuildingUnlockWindow>();
        game.Give(ChestPlayer.Small).Detach();
        game.Player.WaitFor<LootBoxScreen>();
        Assert.Null(game.Player.Open<UIBuildingUnlockWindow>());
    }

    class Parked : BaseInfo<Parked>;

    sealed class Trailer : Parked;

    sealed class Watch : BaseSystem
    {
        public Watch(Scope level, Action<Parked> came, Action<Parked> went) : base(level.Get<Infos>(), level.Linker) => Follow(came, went);
    }
}
