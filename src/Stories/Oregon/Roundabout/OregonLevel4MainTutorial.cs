using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>The lumberjacks have run out of trees, so they bring one. It stands in June's driveway, and Turner is delighted.</summary>
public sealed class OregonLevel4MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel4MainTutorialEnded, new(StateName.Oregon, Level: 3, Business: 4, BusinessLevel: 80))
{
    /// <summary>How much is blurred behind a dialogue: little, so that the tree is still seen.</summary>
    const float Blur = .25f;

    static readonly PlayerDialogueConfig Officer = Turner;

    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, jack, second, turner) = (stage.Hero, stage.Girl, stage.Add(Jack), stage.Add(SecondJack), stage.Add(Officer));
        var (truck, first, next) = (stage.AddJacksTruck(), stage.Add(new(Cars.Hatchback), CarPaint.All[2]), stage.Add(new(Cars.Sedan), CarPaint.All[1]));
        ClearRoad();
        HideCrew();

        var driveway = new Vista(stage, stage.Site.At(0, 4.6f), yaw: -6);
        truck.Park(stage.Road.Kerb(14, flow: 1));
        var tree = driveway.Put(WhisperingPinesSights.PottedPine.Moving(), 5.2f, 4.4f, size: .74f);
        Film(driveway.Point(.2f, 2, 1.4f), driveway.Shot(24, 21), seconds: 0);
        jack.TeleportTo(driveway.Mark(5.2f, 5.4f, -60));
        second.TeleportTo(driveway.Mark(6, 3.6f, -60));
        _ = tree.MoveTo(driveway.At(0, 0), 3.6f).Ease(Ease.InOutSine).Link(tree);
        await Task.WhenAll(jack.WalkTo(driveway.Mark(-.9f, 5, 176), token), second.WalkTo(driveway.Mark(.9f, 4.9f, 190), token));
        stage.Sounds.Play(Effects.Boom, tree.Transform.Position);
        await Talk(Model("oregon_4_main_1",
            new(Jack, "OL4_LumberjackText0", Mood.Happy),
            new(SecondJack, "OL4_LumberjackText1", Mood.Smile, HandsUp)) with { Blur = Blur }, token);

        await june.RunFromTo(stage.Door, driveway.Mark(-2.5f, 4.7f, 130), token);
        june.Act("Sweep");
        jack.RotateToPoint(june.Transform.Position);
        await Talk("oregon_4_main_2", token,
            new(June, "OL4_HeroText4", Mood.Grumpy, CoolPose) { ApplyToScene = false, Object = Picture(Broom.Ready) },
            new(Jack, "OL4_LumberjackText2", Mood.Sad, HandsUp),
            new(June, "OL4_HeroText5", Mood.Angry, FistShake) { Emoji = Emoji.AngryLow });

        // Two cars drive around one tree: a roundabout.
        Roundabout.Circle(first, driveway.At(0, 0), 0, token).Detach();
        Roundabout.Circle(next, driveway.At(0, 0), 180, token).Detach();
        var (patrol, colleague) = (stage.AddPatrol(Studio.Camera.WorldCamera), stage.Add(Players.Officer(2)));
        stage.Sounds.Play(Effects.Siren, driveway.At(7, 5));
        Film(driveway.Point(7.6f, -.6f, 2), driveway.Shot(19, 15), seconds: 0);
        await patrol.ArriveAt(stage.Road.Kerb(4.5f, flow: 1), from: -14, token);
        await stage.GetOut(patrol.Transform, token, turner, colleague);
        Film(driveway.Point(.6f, 2, 1.4f), driveway.Shot(Lying.IsNow ? 25.5f : 29, 21));
        await Task.WhenAll(turner.WalkTo(driveway.Mark(2.8f, 4.6f, 200), token), colleague.WalkTo(driveway.Mark(4, 5, 195), token));
        driveway.Put(Roundabout.Sign.Standing(), 1.9f, 4.3f, -4, .8f);
        turner.Act(TakeNotes);
        await Talk(Model("oregon_4_main_3",
            new(Officer, "OL4_OfficerText0", Mood.Smile, TakeNotes),
            new(June, "OL4_HeroText6", Mood.Surprised, HandsUp) { Emoji = Emoji.Wow },
            new(Officer, "OL4_OfficerText1", Mood.Happy, TakeNotes)) with { Blur = Blur }, token);
        jack.RotateToPoint(turner.Transform.Position);
        await Talk("oregon_4_main_4", token,
            new(Officer, "OL4_OfficerText2", Mood.Grumpy, TakeNotes),
            new(SecondJack, "OL4_LumberjackText3", Mood.Smile),
            new(Officer, "OL4_OfficerText3", Mood.Calm, CoolPose),
            new(SecondJack, "OL4_LumberjackText4", Mood.Worried, Thinking));

        await stage.GetIn(truck.Transform, WalkStyle.Walk, token, jack, second);
        truck.DriveOff(to: 70, token).Detach();
        await Wait.Seconds(1.2, token);
        await Talk(Model("oregon_4_main_5",
            new(June, "OL4_HeroText7", Mood.Worried, PointigUp),
            new(Officer, "OL4_OfficerText4", Mood.Smile, TakeNotes)) with { Blur = Blur }, token);
        Patrol().Detach();
        await lily.RunFromTo(driveway.Offstage(-6.5f, 5.4f), driveway.Mark(-1.2f, 4.9f, 220), token);
        await Talk(Model("oregon_4_main_6",
            new(Lily, "OL4_GirlText2", Mood.Worried, Thinking),
            new(June, "OL4_HeroText8", Mood.Smirk, CoolPose)) with { Blur = Blur }, token);

        async Task Patrol()
        {
            await stage.GetIn(patrol.Transform, WalkStyle.Walk, token, turner, colleague);
            await patrol.DriveOff(to: 70, token);
        }
    }
}
