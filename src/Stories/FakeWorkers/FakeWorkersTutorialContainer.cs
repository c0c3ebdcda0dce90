using System.Numerics;
using static Game.PlayerDialogueAnimation;

namespace Stories;

/// <summary>The stage of the serviced chargers. Each of the two workers has one to himself.</summary>
sealed class FakeWorkersTutorialContainer : TutorialContainer
{
    const float Swing = 1.15f;

    /// <summary>Where the chargers stand that the van isn't in the way of.</summary>
    static readonly float[] ChargersAt = [Parking.Line(1), Parking.Line(0)];

    readonly TrafficCar _van;
    readonly SceneCharacter[] _workers;
    readonly SceneCharacter[] _mechanics;
    readonly BrokenCharger[] _chargers;
    readonly Node _phone = new("phone") { new MeshRenderer { Mesh = BrokenCharger.Phone, Material = SignPainter.Material, Moves = true } };

    public FakeWorkersTutorialContainer(Studio studio, Site site, TrafficCar van) : base(studio, site)
    {
        _van = van;
        _workers = [Add(SceneCharacter.Make<SceneCharacter>(DialoguePlayerType.FakeWorker)), Add(SceneCharacter.Extra(Players.RealColleague))];
        _mechanics = [Add(SceneCharacter.Extra(Cast.Gus)), Add(SceneCharacter.Extra(Cast.Wren))];
        _chargers = [.. ChargersAt.Select(x => Add(BrokenCharger.Make(site.At(x, BrokenCharger.Z))))];
        Girl = Add(Girl.Make());
        VanPoint = Point(van.MovableTransform.Position + Vector3.UnitY);
        CameraPoint = Point(site.At(3, 5.4f, 1.9f));
        ChargerPoint = Point(site.At(1.6f, BrokenCharger.Z + .5f, 1.5f));
        Node.Add(_phone);
        _phone.ActiveSelf = false;
    }

    public Girl Girl { get; }
    public SceneCharacter Talker => _workers[0];
    public Transform VanPoint { get; }
    public Transform CameraPoint { get; }
    public Transform ChargerPoint { get; }

    Pose HerosPlace => Mark(3.6f, 5.6f, 6.4f, 8.2f);
    Pose GirlsPlace => Mark(3.2f, 7.8f, 6.4f, 7.2f);
    Pose PhonesPlace => Mark(4.6f, 6.6f, 9, 9.6f);
    Vector3 VanDoor(int side) => _van.MovableTransform.ToWorld(new(side * 1.5f, 0, .9f));

    /// <summary>From across the road: to the south, the neighbor's roof is in the way.</summary>
    public SceneShot Shot(float distance, float pitch) => new(distance, pitch, -68 * Site.ToRoad);

    public async Task WorkersFromTruck(CancellationToken token)
    {
        Sounds.Play(Effects.Door, VanPoint.Position);
        await Task.WhenAll(_workers.Select(async (worker, number) =>
        {
            worker.TeleportTo(Pose.Facing(VanDoor(number * 2 - 1), VanPoint.Position));
            worker.Act("ExitingCar");
            await Wait.Seconds(1 + number * .3, token);
            await worker.WalkTo(Mark(3.9f - number * .9f, 7.6f + number * .5f, 6.2f, 6.2f), token);
            worker.Act(HandWavingShort);
        }));
    }

    public Task HeroFromStation(CancellationToken token) => Hero.RunFromTo(Door, HerosPlace, token);

    public async Task WorkersToStation(CancellationToken token)
    {
        await Task.WhenAll(_workers.Zip(ChargersAt, (worker, x) => worker.WalkTo(Mark(x - .15f, BrokenCharger.Z + 1.25f, x, BrokenCharger.Z), token)));
        Hero.RotateToPoint(Site.At(ChargersAt[0], BrokenCharger.Z));
    }

    /// <summary>With great care, and in turns.</summary>
    public async Task BreakStation(CancellationToken token)
    {
        foreach (var worker in _workers)
            worker.Act("Kick");
        for (var blow = 0; blow < 3; blow++)
        {
            await Wait.Seconds(Swing, token);
            foreach (var charger in _chargers)
                charger.Hit(isBroken: blow > 0);
            Sounds.Play(Effects.RockBreaks, VanPoint.Position);
            if (blow == 0)
                Hero.Act(Surprising1);
        }
        foreach (var worker in _workers)
            worker.SetIdle();
        Talker.RotateToPoint(HerosPlace.Position);
    }

    /// <summary>They wave. It's such a nice day.</summary>
    public async Task WorkersToTruckAndDropPhone(CancellationToken token)
    {
        foreach (var worker in _workers)
            worker.RotateToPoint(HerosPlace.Position);
        await Wait.Seconds(.5, token);
        foreach (var worker in _workers)
            worker.Act(Waving);
        await Wait.Seconds(1.8, token);
        await Talker.RunTo(PhonesPlace, token);
        _phone.Transform.SetPose(PhonesPlace.Position, Rotations.Yaw(25));
        _phone.ActiveSelf = true;
        _ = _phone.ScaleTo(1, .3f).From(Vector3.Zero).Ease(Ease.OutBack).Link(_phone);
        Sounds.Play(Effects.Tap, PhonesPlace.Position);
        await Task.WhenAll(_workers.Select(async (worker, number) =>
        {
            await worker.RunTo(Pose.Facing(VanDoor(number * 2 - 1), VanPoint.Position), token);
            await worker.Vanish(token);
        }));
        Sounds.Play(Effects.Horn, VanPoint.Position);
    }

    public async Task RepairStation(CancellationToken token) => await Task.WhenAll(_mechanics.Select(async (mechanic, number) =>
    {
        await Wait.Seconds(number * .4, token);
        await mechanic.RunFromTo(Door, Mark(ChargersAt[number] - .15f, BrokenCharger.Z + 1.2f, ChargersAt[number], BrokenCharger.Z), token);
        mechanic.Act("Hammer");
        await Wait.Seconds(2, token);
        _chargers[number].Mend();
        Sounds.Play(Effects.Find, VanPoint.Position);
        await mechanic.RunTo(Door, token);
        await mechanic.Vanish(token);
    }));

    public async Task PickUpPhone(CancellationToken token)
    {
        await Hero.WalkTo(PhonesPlace, token);
        Hero.Act("PickUp");
        await Wait.Seconds(1, token);
        _phone.ActiveSelf = false;
        Hero.PickUpPhone(true);
        await Wait.Seconds(1, token);
    }

    public Task GirlFromStation(CancellationToken token) => Girl.RunFromTo(Door, GirlsPlace, token);
}
