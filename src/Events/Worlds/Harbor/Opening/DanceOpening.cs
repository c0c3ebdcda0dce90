using System.Numerics;
using static Game.DialogueAlign;
using static Game.PlayerDialogueAnimation;

namespace Events;

/// <summary>Two gentlemen come off the ferry. One shows the other a dance step; the jetty is one step too short. The harbor stays as that has left it.</summary>
sealed class DanceOpening(Studio studio, LevelEvents events) : WorldOpening(studio, events, Harbor.Plan, "MafiaStartTutorialEnded")
{
    public static readonly PlayerDialogueConfig Joey = new(Left, DialoguePlayerType.Joey), Leo = new(Right, DialoguePlayerType.Leo);

    /// <summary>Metres around the jetty without a lamp.</summary>
    const float LampRoom = 9;

    Node _jetty, _afterwards;

    /// <summary>Where June stands, on the quay.</summary>
    Vector3 June => On(-.4f, 1.5f);

    /// <summary>Metres to the south from the first lot to the jetty.</summary>
    float Side(Stage stage) => On(0, 0).Z - stage.Site.Center.Z;

    protected override void SetStage(Stage stage)
    {
        (_jetty, _afterwards) = (Find(JoeyAndLeo.Jetty.Name), Find(JoeyAndLeo.Afterwards));
        Run.Take(() => _afterwards.ActiveSelf = false, () => _afterwards.ActiveSelf = true);
        // A lamp would stand right before the dancers.
        Clear(thing => thing.Name == Quay.Lamps.Name && Vector3.Distance(thing.Transform.Position, _jetty.Transform.Position) < LampRoom);
        Film(stage.Point(stage.Road.At(0, Side(stage) - 40) with { Y = 4 }), new(46, 8, -3), seconds: 0);
    }

    protected override async Task Arrive(Stage stage, CancellationToken token)
    {
        var (joey, leo) = (stage.Add(Joey), stage.Add(Leo));
        await Approach(stage, joey, leo, token);
        await Talk(token, Line(1, Joey, Mood.Happy, CoolPose));
        await Dance(stage, joey, leo, token);
        Film(stage.Point(On(JoeyAndLeo.Bath - .6f, 0, .7f)), new(20, 14, 9), seconds: 1);
        await Studio.Camera.WaitForBlend(token);
        await Talk(token,
            Line(2, Leo, Mood.Grumpy, HandsUp, then: stop => ShowFirstBusiness(stage, stop)),
            Line(3, Joey, Mood.Grin, PointigUp));
    }

    /// <summary>Off the ferry, and onto the jetty. June has shared their car, and keeps to the land.</summary>
    async Task Approach(Stage stage, SceneCharacter joey, SceneCharacter leo, CancellationToken token)
    {
        const float lane = 2;
        var (side, car) = (Side(stage), stage.Add(new(new Limousine()), CarPaint.All[0]));
        stage.Sounds.Play(Effects.Foghorn, stage.Road.At(0, side - 40));
        await Wait.Seconds(.7, token);
        var ride = car.ArriveAt(stage.Road.Mark(lane, side, lane, side + 5), side - 46, token, speed: 14, lane: lane);
        await Wait.Seconds(.8, token);
        Film(car.Transform, new(28, 13, 4), seconds: .8f);
        await Wait.Seconds(1, token);
        Film(stage.Point(On(3.3f, 0, 1.2f)), new(34, 15, 9), seconds: 1.4f);
        await ride;

        stage.Sounds.Play(Effects.Door, car.Transform.Position);
        foreach (var (person, seat) in new[] { (joey, -.3f), (leo, 1.1f), (stage.Hero, 2.2f) })
        {
            person.TeleportTo(Pose.Facing(car.Transform.ToWorld(new(-1.6f, 0, seat)), On(3, 0)));
            person.Act("ExitingCar");
        }
        await Wait.Seconds(.8, token);
        await Task.WhenAll(Come(joey, On(1.5f, .7f), 1.3f, On(3, 9)), Come(leo, On(2.5f, -.5f), 1.5f, On(3, 9)), Come(stage.Hero, June, 1.2f, On(4, 1)));
        joey.Act(CoolPose);

        async Task Come(SceneCharacter person, Vector3 to, float seconds, Vector3 looksAt)
        {
            await Step(person, to, seconds, token);
            person.Act("Idle");
            person.RotateToPoint(looksAt);
        }
    }

    /// <summary>Left, right, and turn.</summary>
    async Task Dance(Stage stage, SceneCharacter joey, SceneCharacter leo, CancellationToken token)
    {
        joey.Act("Dance");
        await Wait.Seconds(.8, token);
        leo.Act("Dance");
        leo.Feel(Mood.Happy);
        await leo.MoveTo(On(3.9f, -.2f), 1.5f).Ease(Ease.Linear).Link(leo.Node).Wait(token);
        leo.Feel(Mood.Surprised);
        leo.Act(HandsUp);
        var (edge, water) = (leo.Transform.Position, On(JoeyAndLeo.Bath, .2f, -1.7f));
        await Tween.Between(0, 1, .7f, share => leo.Transform.Position = Vector3.Lerp(edge, water, share) + Vector3.UnitY * (4.4f * share * (1 - share)), leo)
            .Ease(Ease.Linear).Link(leo.Node).Wait(token);
        token.ThrowIfCancellationRequested();

        leo.Hide();
        var place = water with { Y = 0 };
        stage.Sounds.Play(Effects.Splash, place);
        Fx.Play(stage.Node, Splash(), place);
        stage.Hero.Act(Surprising1);
        stage.Hero.Feel(Mood.Surprised);
        await Wait.Seconds(1.1, token);
        joey.Act("LookAround");
        joey.Feel(Mood.Surprised);
        await Wait.Seconds(.6, token);
        // The starfish comes up first.
        if (_afterwards.Children.FirstOrDefault() is { } later)
            Run.Take(() => later.ActiveSelf = false, () => later.ActiveSelf = true);
        _afterwards.ActiveSelf = true;
        await Wait.Seconds(1, token);
    }

    /// <summary>The splash of a large man in a lot of suit.</summary>
    static ParticleSystem Splash() => new()
    {
        Mesh = Fx.Drop, Duration = .3f, Bursts = [new(0, 46), new(.14f, 24)], Lifetime = (.8f, 1.4f), StartSpeed = (4, 10.5f), StartSize = (.3f, .85f), SizeOverLife = Fx.Shrink,
        Gravity = new(0, -13, 0), Shape = new(EmitterKind.Cone) { Radius = .7f, Angle = 26 },
    };

    /// <summary>A place on the jetty, from its landward end.</summary>
    Vector3 On(float east, float south, float height = .14f) => _jetty.Transform.ToWorld(new(east, height, south));
}
