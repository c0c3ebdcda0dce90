namespace Game.Tests;

public class WorkerTests
{
    [Fact]
    public void A_worker_without_work_dozes_off_and_a_tap_wakes_him_for_a_word()
    {
        using var player = new Newcomer();
        player.Get<SWaystallBuilding>().StopSpawnToStation(StationType.GasStation);
        var worker = Hire(player);
        player.Game.Play(12);
        Assert.Equal(CharacterState.Sleeping, worker.State.CurrentValue);

        player.Tap(worker.Transform.ToWorld(new(0, .8f, 0)));

        Assert.Equal(CharacterState.Idle, worker.State.CurrentValue);
        Assert.Single(player.Get<DialogueBubbleController>().Shown);
        Assert.Null(player.Open<UIBuildingUpgradeWindow>());
    }

    [Fact]
    public void Taps_make_a_walking_worker_hurry_for_five_seconds_from_the_first()
    {
        using var player = new Newcomer();
        player.Get<SWaystallBuilding>().StopSpawnToStation(StationType.GasStation);
        var worker = Hire(player);
        worker.GoTo(worker.Transform.Position + new System.Numerics.Vector3(0, 0, 30), null, default).Detach();
        player.Game.Play(6);
        var agent = worker.Node.Require<NavAgent>();

        player.Tap(worker.Transform.ToWorld(new(0, .8f, 0)));
        Assert.Equal(worker.BaseSpeed * 1.5f, agent.Speed, 3);
        player.Game.Play(2);
        player.Tap(worker.Transform.ToWorld(new(0, .8f, 0)));
        player.Game.Play(2);

        Assert.Equal(worker.BaseSpeed, agent.Speed, 3);
    }

    [Theory, InlineData(true, 5, 1.5f), InlineData(true, .5f, 1), InlineData(false, 5, 1)]
    public void What_pushes_for_the_player_hurries_a_worker_who_has_a_way_to_go(bool pushes, float metres, float speed)
    {
        using var drill = new Robot.BusinessDrill(new("one", Land.Nevada, [new(StationType.GasStation, RoadSide.West, 0)]),
            more: services => services.Instance(new Pusher(pushes), typeof(IAutoPush)));
        drill.OpenAll(level: 1, workers: 1, visitors: 0);
        drill.Game.Play(10);
        var worker = drill.Businesses[0].UniqueEmployees[0].CharacterInfo;

        worker.GoTo(worker.Transform.Position + new System.Numerics.Vector3(0, 0, metres), null, default).Detach();

        Assert.Equal(speed, worker.TapSpeedMultiplier.Value);
    }

    sealed class Pusher(bool pushes) : IAutoPush
    {
        public bool TryPush(System.Numerics.Vector3 worker) => pushes;
    }

    static CharacterInfo Hire(Newcomer player)
    {
        player.Level.SetStationLevel(StationType.GasStation, 1);
        player.Level.AddEmployee(StationType.GasStation, 0);
        player.Get<SUnpackingV1>().GetBoxUI(StationType.GasStation)!.ForceClick();
        player.Game.Play(2);
        return player.Business(0).Business.UniqueEmployees.Single().CharacterInfo;
    }
}
