using System.Numerics;

namespace Game;

/// <summary>The stage of the opening: the hero, her lift, and their ways at the first lot. The tutorial says what comes when.</summary>
sealed class StartTutorialContainer : IDisposable
{
    /// <summary>Metres before the lot where the ride begins, and behind it where it ends.</summary>
    const float Start = -78, End = 48;

    readonly Node _stage;
    readonly WaystallBuilding _business;
    readonly SceneRoad _road;
    readonly SceneCar _heroCar;

    public StartTutorialContainer(Level level, WaystallBuilding business)
    {
        (_business, _road) = (business, new(level, business.Site.Center));
        _heroCar = SceneCar.Make(_road, new(Cars.Pickup), CarPaint.All[0]);
        var besideBetsy = new Node("beside betsy");
        level.Node.Add(_stage = new("opening") { _heroCar.Node, Hero.Node, besideBetsy });
        BesideBetsy = besideBetsy.Transform;
        BesideBetsy.Position = (level.Node.Find("betsy") is { } betsy ? betsy.Transform.Position : CameraTarget) + new Vector3(-1.9f, 3.5f, 0);
        _heroCar.Park(AtKerb(Start));
    }

    public Hero Hero { get; } = Hero.Make();

    /// <summary>What the camera follows in the beginning.</summary>
    public Transform Lift => _heroCar.Transform;

    /// <summary>The middle of the picture in which the hero presents Betsy, the pump.</summary>
    public Transform BesideBetsy { get; }

    /// <summary>The middle of the picture, once the hero is there.</summary>
    public Vector3 CameraTarget => Site.At(2, -1);

    Site Site => _business.Site;

    /// <summary>The hero's place beside Betsy, where neither hides the other, and with no bay to walk around.</summary>
    Pose Lookout => Pose.Facing(Site.At(4, 6.2f), Site.At(7, 20));

    public Task LaunchHeroCar(CancellationToken token) => _heroCar.ArriveAt(AtKerb(3), Start * Site.Flow, token);

    /// <summary>The hero hops out, and waves her lift goodbye.</summary>
    public async Task ShowHero(CancellationToken token)
    {
        var (seat, ground) = (Lift.ToWorld(new(.5f, .5f, -.3f)), Lift.ToWorld(new(2, 0, -.3f)));
        Hero.TeleportTo(Pose.Facing(seat, ground));
        _ = Hero.ScaleTo(Physique.Scale, .4f).From(new Vector3(Physique.Scale * .3f)).Link(Hero.Node);
        _ = Hero.MoveTo(ground, .4f).Link(Hero.Node);
        await Wait.Seconds(.4, token);
        await Hero.WalkTo(Lookout, token);
        Hero.Act(PlayerDialogueAnimation.Waving);
    }

    public Task MoveHeroCarAway(CancellationToken token) => _heroCar.DriveOff(End * Site.Flow, token);

    /// <summary>The hero stands in for the worker that the business hasn't got yet, until the result is disposed.</summary>
    public IDisposable PutHeroToWork()
    {
        Hero.CharacterInfo.Style = WalkStyle.Run;
        return EmployeeInfo.StandIn(Hero.CharacterInfo, _business, Site.Spots[1].ChillPoint);
    }

    /// <summary>The hero goes into her shop.</summary>
    public async Task HideHero(CancellationToken token)
    {
        var door = Site.At(-.9f, -3.4f);
        await Hero.RunTo(Pose.Facing(door, door - Vector3.UnitZ), token);
        await Hero.Vanish(token);
    }

    public void Dispose() => _stage.Destroy();

    /// <summary>A place at the kerb beside the lot, so many metres on.</summary>
    Pose AtKerb(float ahead) => _road.Kerb(ahead * Site.Flow, Site.Flow);
}
