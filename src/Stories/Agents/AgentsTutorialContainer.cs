using System.Numerics;

namespace Stories;

/// <summary>The stage of the hat inspection: the front of the lot, and the crashed saucer that belongs to the level. The cow is new.</summary>
sealed class AgentsTutorialContainer : TutorialContainer
{
    /// <summary>From across the road, between the lots.</summary>
    public static readonly SceneShot Backdrop = new(40, 15, 46);

    readonly TrafficCar _car;

    public AgentsTutorialContainer(Studio studio, Site site, TrafficCar car) : base(studio, site)
    {
        _car = car;
        (Salt, Pepper) = (Add(SceneCharacter.Make<SceneCharacter>(DialoguePlayerType.Agents)), Add(SceneCharacter.Extra(Players.Pepper)));
        CarPoint = Point(car.MovableTransform.Position + Vector3.UnitY);
        CameraPoint = Point(site.At(.4f, 7.2f, 2.1f));
        var balloon = studio.Current.Level.Plan.Attractions[0].Before.PlaceOn(studio.Current.Level.Map);
        BalloonPoint = Point(balloon + new Vector3(0, -4.8f, .3f));
        Node.Add(Animals.Cow.Standing().At(balloon.X + 1.5f, balloon.Y, balloon.Z + 4.2f).Turned(-60).Scaled(1.2f));
    }

    public SceneCharacter Salt { get; }
    public SceneCharacter Pepper { get; }
    public Transform CarPoint { get; }
    public Transform CameraPoint { get; }
    public Transform BalloonPoint { get; }

    Pose HerosPlace => Mark(-1.3f, 7.2f, -.4f, 12);
    Pose SaltsPlace => Mark(.7f, 7.7f, -1.3f, 8.6f);
    Pose PeppersPlace => Mark(2, 7.1f, -1.3f, 8.4f);
    Vector3 CarDoor(int side) => _car.MovableTransform.ToWorld(new(side * 1.38f, 0, -.1f));

    /// <summary>They get out at the same moment, and button their jackets.</summary>
    public async Task ShowAgents(CancellationToken token)
    {
        Sounds.Play(Effects.Door, CarPoint.Position);
        foreach (var (agent, side) in new[] { (Salt, -1), (Pepper, 1) })
        {
            agent.TeleportTo(Pose.Facing(CarDoor(side), SaltsPlace.Position));
            agent.Act("ExitingCar");
        }
        await Wait.Seconds(1.2, token);
        await Task.WhenAll(Salt.WalkTo(SaltsPlace, token), Pepper.WalkTo(PeppersPlace, token));
        Salt.Act(PlayerDialogueAnimation.CoolPose);
        Pepper.Act(PlayerDialogueAnimation.Underline);
    }

    public Task ShowHero(CancellationToken token) => Hero.RunFromTo(Door, HerosPlace, token);

    /// <summary>Behind the dialogue.</summary>
    public void CloseTheGap()
    {
        Hero.RotateToPoint(SaltsPlace.Position);
        Salt.Act(PlayerDialogueAnimation.Inspect);
    }

    public async Task DepartAgents(CancellationToken token)
    {
        await Task.WhenAll(Salt.WalkTo(Pose.Facing(CarDoor(-1), CarPoint.Position), token), Pepper.WalkTo(Pose.Facing(CarDoor(1), CarPoint.Position), token));
        Sounds.Play(Effects.Door, CarPoint.Position);
        await Task.WhenAll(Salt.Vanish(token), Pepper.Vanish(token));
    }
}
