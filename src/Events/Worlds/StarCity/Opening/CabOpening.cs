using System.Numerics;
using static Game.DialogueAlign;
using static Game.PlayerDialogueAnimation;

namespace Events;

/// <summary>The whirl spits out Roxy's cab, with June in it. The fare is a form, and at its other end stands Donny, who came with the last comet.</summary>
sealed class CabOpening(Studio studio, LevelEvents events) : WorldOpening(studio, events, StarCity.Plan, "StarCityStartTutorialEnded")
{
    /// <summary>Metres to the south of the first lot: where the cab stops, and where the whirl lets it go.</summary>
    const float Stop = -12, Whirl = -43;

    public static readonly PlayerDialogueConfig Roxy = new(Left, DialoguePlayerType.Roxy), Donny = new(Right, DialoguePlayerType.Donny);

    protected override void SetStage(Stage stage) => Film(stage.Point(Gate(stage)), new(46, 8), seconds: 0);

    protected override async Task Arrive(Stage stage, CancellationToken token)
    {
        var (june, donny, cab) = (stage.Hero, stage.Add(Donny), stage.Add(new(new CabModel()), CarPaint.All[0]));
        // Apart from the cab, so that she isn't seen twice while she speaks.
        cab.Body.Add(Habit.Of(StarCityHosts.Roxy, "Ride").At(0, .47f, .3f));
        var waiting = Find("donny");
        Run.Take(() => waiting.ActiveSelf = false, () => waiting.ActiveSelf = true);
        donny.TeleportTo(stage.Road.Mark(2.9f, Stop + LongForm.Length - 1.8f, 1, Stop + LongForm.Length + 2));
        donny.Act(TakeNotes);

        await Wait.Seconds(.7, token);
        Fx.Play(stage.Node, Fx.Confetti(Color.Hex(0xFFF6C8), Color.Hex(0xFF7A4A), Color.Hex(0x6FF0FF)), Gate(stage));
        Sounds(Effects.Whoosh);
        _ = cab.ScaleTo(1, .9f).From(new Vector3(.12f)).Ease(Ease.OutBack).Link(cab.Node);
        var ride = cab.ArriveAt(stage.Road.Mark(-RoadCourse.Lane, Stop, -RoadCourse.Lane, Stop + 5), Whirl, token, speed: 11);
        await Wait.Seconds(.35, token);
        Film(cab.Transform, new(22, 17, -12), seconds: .9f);
        await ride;
        await stage.GetOut(cab.Transform, token, june);
        june.RotateToPoint(stage.Road.At(1.1f, Stop + 9));
        june.Act(HandsUp);
        june.Feel(Mood.Happy);

        var form = new LongForm();
        stage.Put(form.Node, stage.Road.Mark(1.1f, Stop - .8f, 1.1f, Stop + 9));
        Sounds(Effects.WheelSpin);
        Film(stage.Point(stage.Road.At(.7f, Stop + 5.4f)), new(32, 27, -9), seconds: 1.5f);
        var rolling = form.Unroll(token);
        await Wait.Seconds(.5, token);
        june.Act(Surprising1);
        june.Feel(Mood.Surprised);
        await rolling;
        await Talk(token,
            Line(1, Roxy, Mood.Happy, PointigUp, then: async stop =>
            {
                Film(stage.Point(stage.Road.At(1.5f, Stop + LongForm.Length - 3.4f) with { Y = 1.2f }), new(21, 17, -14), seconds: 1.4f);
                await Studio.Camera.WaitForBlend(stop);
                await Wait.Seconds(.7, stop);
            }),
            Line(2, Donny, Mood.Worried, TakeNotes, then: stop => ShowFirstBusiness(stage, stop)),
            Line(3, Roxy, Mood.Grin, HandWavingShort));

        void Sounds(SoundRecipe effect) => stage.Sounds.Play(effect, cab.Transform.Position);
    }

    static Vector3 Gate(Stage stage) => stage.Road.At(0, Whirl) with { Y = 4.2f };
}
