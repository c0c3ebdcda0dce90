using System.Numerics;
using static Game.DialogueAlign;
using static Game.PlayerDialogueAnimation;

namespace Events;

/// <summary>Forty tons come down the slide at full speed, and stop for five ducks.</summary>
sealed class DucksFirstOpening(Studio studio, LevelEvents events) : WorldOpening(studio, events, Playground.Plan, "TankEventStartTutorialEnded")
{
    /// <summary>Metres before the crossing at which the tank stops.</summary>
    const float Respect = 5.5f;

    const float Lane = -RoadCourse.Lane;

    public static readonly PlayerDialogueConfig Dolly = new(Left, DialoguePlayerType.Dolly), Romano = new(Right, DialoguePlayerType.Romano);

    IDisposable _slideSign;

    /// <summary>Hides the sign on the slide, since the one with the name of the place hangs right before it.</summary>
    protected override void SetStage(Stage stage)
    {
        var sign = Find(EventPoster.NameBoard);
        _slideSign = Run.Take(() => sign.ActiveSelf = false, () => sign.ActiveSelf = true);
        Film(stage.Point(Studio.Current.Level.Map.Road.At(0, Slide.Foot - 7, 5)), new(42, 9, -5), seconds: 0);
    }

    protected override async Task Arrive(Stage stage, CancellationToken token)
    {
        var (road, crossing) = (Studio.Current.Level.Map.Road, Find(DuckCrossing.Model.Name));
        var (tank, ducks) = (stage.Add(ToyTanks.Customers.Pairs[0].Kind, CarPaint.All[0]), crossing.Transform.Position);

        _slideSign.Dispose();
        tank.Body.Add(Habit.Of(Cast.June, "HandsUp", 2).At(0, 1.15f, .15f));
        stage.Sounds.Play(Effects.TrafficWhistle, road.At(0, Slide.Foot));
        await Wait.Seconds(.4, token);
        var ride = tank.Drive(Way(road, ducks.Z - Respect), 15, Ease.InOutSine, token);
        await Wait.Seconds(1.3, token);
        Fx.Play(stage.Node, Fx.Dust(new(2, .2f, 1), Color.Hex(0xF0D8A0)), road.At(Lane, Slide.Foot));
        Film(tank.Transform, new(25, 17, -12), seconds: .9f);
        await Wait.Seconds(1.2, token);
        Film(stage.Point(ducks + Vector3.UnitY), new(31, 20, -9), seconds: 1.5f);
        await Wait.Seconds(1, token);
        crossing.All<DuckWalk>().FirstOrDefault()?.Cross();
        await ride;
        stage.Sounds.Play(Effects.TrafficWhistle, ducks);
        await Wait.Seconds(2.2, token);
        await Talk(token,
            Line(1, Dolly, Mood.Happy, HandWavingShort, then: async stop =>
            {
                Film(stage.Point(Find(Valet.Parked.Name).Transform.Position + new Vector3(1, 1, 0)), new(27, 22, 8), seconds: 1.3f);
                await Studio.Camera.WaitForBlend(stop);
                await Wait.Seconds(.5, stop);
            }),
            Line(2, Romano, Mood.Cool, CoolPose, then: stop => ShowFirstBusiness(stage, stop)),
            Line(3, Dolly, Mood.Grin, PointigUp));
    }

    /// <summary>The tank's way down the slide, and along the track.</summary>
    static BezierPath Way(RoadCourse road, float to)
    {
        const float step = 1.5f, top = Slide.Length + 1.5f;
        var pen = new PathPen(On(top), On(top - step) - On(top));
        for (var along = top - step; along > 0; along -= step)
            pen.To(On(along), On(along - step / 2) - On(along + step / 2));
        return pen.To(road.At(Lane, Slide.Foot + 1, .06f), road.Direction(Slide.Foot + 1)).Along(road, Lane, Slide.Foot + 1, to, .06f).Done();

        Vector3 On(float along) => new(road.X(Slide.Foot) + Lane, Slide.Height(along) + .1f, Slide.Foot - along);
    }
}
