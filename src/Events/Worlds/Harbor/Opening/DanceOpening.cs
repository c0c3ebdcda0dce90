using System.Numerics;
using static Game.DialogueAlign;
using static Game.PlayerDialogueAnimation;

namespace Events;

/// <summary>Two gentlemen come off the ferry. One shows the other a dance step; the jetty is one step too short. It stays so.</summary>
sealed class DanceOpening(Studio studio, LevelEvents events) : WorldOpening(studio, events, LevelEventType.EmpireOfCrime)
{
    static readonly PlayerDialogueConfig Joey = new(Left, DialoguePlayerType.Joey), Leo = new(Right, DialoguePlayerType.Leo);

    Node _jetty, _afterwards;

    protected override void SetStage()
    {
        (_jetty, _afterwards) = (Find(JoeyAndLeo.Jetty.Name), Find(JoeyAndLeo.Afterwards));
        Run.Take(() => _afterwards.ActiveSelf = false, () => _afterwards.ActiveSelf = true);
    }

    protected override async Task Arrive(Stage stage, CancellationToken token)
    {
        const float lane = 2;
        var (joey, leo, car) = (stage.Add(Joey), stage.Add(Leo), stage.Add(new(new Limousine()), CarPaint.All[0]));
        var side = On(0, 0).Z - stage.Site.Center.Z;

        Film(stage.Point(stage.Road.At(0, side - 40) with { Y = 4 }), new(46, 8, -3), seconds: 0);
        stage.Sounds.Play(Effects.Horn, stage.Road.At(0, side - 40));
        await Wait.Seconds(.7, token);
        var ride = car.ArriveAt(stage.Road.Mark(lane, side, lane, side + 5), side - 46, token, speed: 14, lane: lane);
        await Wait.Seconds(.8, token);
        Film(car.Transform, new(28, 13, 4), seconds: .8f);
        await Wait.Seconds(1, token);
        Film(stage.Point(On(4, 0, 1.2f)), new(28, 15, 9), seconds: 1.4f);
        await ride;

        stage.Sounds.Play(Effects.Door, car.Transform.Position);
        foreach (var (person, seat) in new[] { (joey, -.3f), (leo, 1.1f) })
        {
            person.TeleportTo(Pose.Facing(car.Transform.ToWorld(new(-1.6f, 0, seat)), On(3, 0)));
            person.Act("ExitingCar");
        }
        await Wait.Seconds(.8, token);
        await Task.WhenAll(Step(joey, On(1.5f, .7f), 1.3f, token), Step(leo, On(2.5f, -.5f), 1.5f, token));
        await Dance(stage, joey, leo, token);
        await Talk(token,
            Line(1, Joey, Mood.Happy, CoolPose, then: async stop =>
            {
                Film(stage.Point(On(JoeyAndLeo.Bath - .6f, 0, .7f)), new(20, 14, 9), seconds: 1);
                await Studio.Camera.WaitForBlend(stop);
            }),
            Line(2, Leo, Mood.Grumpy, HandsUp, then: stop => ShowFirstBusiness(stage, stop)),
            Line(3, Joey, Mood.Grin, PointigUp));
    }

    /// <summary>Left, right, and turn.</summary>
    async Task Dance(Stage stage, SceneCharacter joey, SceneCharacter leo, CancellationToken token)
    {
        joey.TeleportTo(Pose.Facing(On(1.5f, .7f), On(3, 9)));
        leo.TeleportTo(Pose.Facing(On(2.5f, -.5f), On(3, 9)));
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
        stage.Sounds.Play(Effects.Water, place);
        Fx.Play(stage.Node, Fx.Dust(new(2.2f, 2.4f, 2.2f), Color.Hex(0xDCF0F8)), place);
        var splash = stage.Add(Fx.Splashes(new(1.6f, .1f, 1.6f)), place);
        splash.Play();
        await Wait.Seconds(.7, token);
        splash.Stop();
        joey.Act("LookAround");
        joey.Feel(Mood.Surprised);
        await Wait.Seconds(.6, token);
        // The starfish comes up first.
        if (_afterwards.Children.FirstOrDefault() is { } later)
            Run.Take(() => later.ActiveSelf = false, () => later.ActiveSelf = true);
        _afterwards.ActiveSelf = true;
        await Wait.Seconds(1, token);
    }

    /// <summary>A place on the jetty, from its landward end.</summary>
    Vector3 On(float east, float south, float height = .14f) => _jetty.Transform.ToWorld(new(east, height, south));
}
