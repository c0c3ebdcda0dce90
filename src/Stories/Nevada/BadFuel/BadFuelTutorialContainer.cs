using System.Numerics;

namespace Stories;

/// <summary>The stage of the burning car: the way out of the lot, and the piece of road behind it that the wreck keeps clear.</summary>
sealed class BadFuelTutorialContainer : Stage
{
    const float RepairingTime = 1.8f;

    /// <summary>How far south of the lot people talk, where no car comes.</summary>
    const float Ground = Lot.Front + 2.6f;

    /// <summary>Where the mechanics stand, measured from the car.</summary>
    static readonly Vector3[] RepairPoints = [new(-1.9f, 0, -.2f), new(1.9f, 0, -1)];

    readonly BadFuelTutorialCar _wreck;
    readonly SceneCharacter[] _mechanics;
    readonly ParticleSystem _bustle, _sparks;
    readonly CancellationTokenSource _wayHome;

    public BadFuelTutorialContainer(Studio studio, Site site, BadFuelTutorialCar wreck) : base(studio, site)
    {
        _wreck = wreck;
        (_mechanics, Visitor) = ([Add(Cast.Gus), Add(Cast.Wren)], Add(PlayerDialogueConfig.Visitor));
        (_bustle, _sparks) = (Add(Fx.Bustle(new(2.6f, 1, 4.6f)), site.Center), Add(Fx.Sparks(), site.Center));
        _wayHome = CancellationTokenSource.CreateLinkedTokenSource(Hero.Token);
        CameraPoint = Point(Out(8.6f, 1.2f) + Vector3.UnitY * 2.2f);
        Pumps = Point(.3f, Ground - .6f, 2.7f);
    }

    public SceneCharacter Visitor { get; }
    public Transform CameraPoint { get; }
    public Transform Pumps { get; }

    Transform Car => _wreck.Car.MovableTransform;
    Pose CarDoor => Pose.Facing(MVisitorPool.Door(_wreck.Car, Site), Car.Position);
    /// <summary>The owner of the car turns away from it.</summary>
    Pose VisitorsPlace => Pose.Facing(Out(9.6f, -.5f), Out(9.8f, -4));
    public Pose HerosPlace => Pose.Facing(Out(7, -.1f), Out(10, -3));
    public Pose GirlsPlace => Mark(2, Ground - .5f, .2f, Ground + 3);

    /// <summary>Seen from across the road, with the business behind.</summary>
    public SceneShot Shot(float distance, float pitch) => new(distance, pitch, -22 * Site.ToRoad);

    public void Explode()
    {
        _wreck.Explode();
        Sounds.Play(Effects.Boom, Car.Position);
        _ = CameraPoint.ShakePosition(new(.35f), 1.1f, 22).Link(Node);
    }

    public async Task ShowVisitor(CancellationToken token)
    {
        Visitor.TeleportTo(CarDoor);
        Visitor.Feel(Mood.Surprised);
        await Visitor.RunTo(VisitorsPlace, token);
        Visitor.Act(PlayerDialogueAnimation.Stress);
    }

    public void ShowCharactersImmediate()
    {
        Visitor.TeleportTo(VisitorsPlace);
        Hero.TeleportTo(HerosPlace);
    }

    /// <summary>The mechanics put out the fire first, then they mend the dents.</summary>
    public async Task RepairCar(CancellationToken token)
    {
        await Task.WhenAll(_mechanics.Select(async (mechanic, number) =>
        {
            await Wait.Seconds(number * .4, token);
            await mechanic.RunFromTo(Door, Pose.Facing(Car.ToWorld(RepairPoints[number]), Car.ToWorld(new(0, 0, -1))), token);
            mechanic.Act("Extinguish");
        }));
        _bustle.Transform.SetPose(Car.Position + Vector3.UnitY * 1.5f, Car.Rotation);
        _sparks.Transform.Position = Car.Position + Vector3.UnitY * 1.6f;
        await Wait.Seconds(.4, token);
        _bustle.Play();
        _wreck.DisableFire();
        await Wait.Seconds(.6, token);
        _sparks.Play();
        foreach (var mechanic in _mechanics)
            mechanic.Act("Hammer");
        await Wait.Seconds(RepairingTime, token);
        EndWork();
        Fx.Play(Node, Fx.Fountain(Icon.Star, 10, .8f), Car.Position + Vector3.UnitY * 1.6f);
        Sounds.Play(Effects.Find, Car.Position);
        foreach (var mechanic in _mechanics)
            Send(mechanic).Detach();
    }

    public async Task SeeVisitorToCar(CancellationToken token)
    {
        Visitor.Feel(Mood.Happy);
        Visitor.Act("Cheer");
        await Wait.Seconds(1.2, token);
        await Visitor.RunTo(CarDoor, token);
    }

    /// <summary>The mechanics are gone at once, even if they were on their way home already.</summary>
    public void ForceEndRepairing()
    {
        EndWork();
        _wayHome.Cancel();
        foreach (var mechanic in _mechanics)
            mechanic.Hide();
    }

    public void LetVisitorGo()
    {
        Visitor.Hide();
        Sounds.Play(Effects.Horn, Car.Position);
        _wreck.Dispose();
    }

    /// <summary>Puts June and Lily in front of the pumps that they talk about.</summary>
    public void MeetImmediate()
    {
        Hero.TeleportTo(Mark(-1.1f, Ground, .6f, Ground + 2));
        Girl.TeleportTo(GirlsPlace);
    }

    public void ShowWitness(CharacterInfo worker)
    {
        var place = Mark(.5f, Ground, -.6f, Ground + 1.8f);
        worker.TeleportTo(place.Position, place.Rotation);
        worker.Gesture("Explain");
    }

    void EndWork()
    {
        _wreck.DisableFire();
        _wreck.Mend();
        _bustle.Stop();
        _sparks.Stop();
    }

    async Task Send(SceneCharacter mechanic)
    {
        await mechanic.RunTo(Door, _wayHome.Token);
        await mechanic.Vanish(_wayHome.Token);
    }

    /// <summary>A place measured from the middle of the lot towards the road, and from the way out in the direction of the traffic.</summary>
    Vector3 Out(float x, float ahead) => Site.At(x, Site.WayOut + ahead * Site.Flow, x > Lot.Width / 2 + 1.3f ? .06f : Lot.Floor);
}
