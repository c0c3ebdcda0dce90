using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>June serves alone, at the end of the road. A dear old man asks her to mind the paint: he built it.</summary>
public sealed class CaliforniaLevel1Tutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel1TutorialEnded, new(StateName.California, Level: 0, Business: 0, BusinessLevel: 1), Urgency.FirstScene)
{
    protected override SoundRecipe Theme => Songs.Conrad;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (site, june, conrad) = (stage.Site, stage.Hero, stage.Add(Conrad));
        var (first, second, pickup) = (stage.Add(new(Cars.Hatchback), CarPaint.All[1]), stage.Add(new(Cars.Convertible), CarPaint.All[2]), stage.AddConradsCar());
        ClearRoad();
        HideCrew();

        var pumps = new Vista(stage, site.At(1, 4.6f), yaw: -24);
        Film(pumps.Point(.2f, 0, 2.3f), pumps.Shot(27, 22), seconds: 0);
        june.TeleportTo(stage.Mark(-.35f, 4.6f, 1.3f, 4.6f));
        await Serve(first, "CL_VisitorBubbleText0", "CL_HeroBubbleText0");
        first.GoOut(site, 0, token).Detach();
        await Serve(second, "CL_VisitorBubbleText1", "CL_HeroBubbleText1");
        second.GoOut(site, 0, token).Detach();

        // South of the lot, with the sea behind them.
        var kerb = stage.Vista(6.4f, 26, yaw: -52);
        await pickup.ArriveAt(stage.Road.Kerb(13, flow: -1), from: 60, token);
        Film(kerb.Point(.2f, 0, 1.9f), kerb.Shot(19, 12));
        await stage.GetOut(pickup.Transform, token, conrad);
        await Task.WhenAll(conrad.WalkTo(kerb.Mark(-.2f, .3f, 130), token), Wipe());
        await Talk("california_1_1", token,
            new(Conrad, "CL_ConradText0", Mood.Happy, HandsUp),
            new(June, "CL_HeroText0", Mood.Surprised, Surprising1) { Emoji = Emoji.Wow },
            new(Conrad, "CL_ConradText1", Mood.Smile, PointigUp));
        await Say(conrad, "CL_ConradBubbleText0", token);

        await stage.GetIn(pickup.Transform, WalkStyle.Walk, token, conrad);
        using (Whistle(pickup))
        {
            pickup.DriveOff(to: -60, token).Detach();
            june.RotateToPoint(stage.Road.At(0, -20));
            await Wait.Seconds(2.2, token);
        }
        june.RotateToPoint(kerb.At(.4f, 12));
        june.Act(Thinking);
        june.Feel(Mood.Worried);
        await Say(june, "CL_HeroBubbleText2", token);
        stage.Leave(june);

        // Full service, also for villains.
        async Task Wipe()
        {
            await june.WalkTo(Pose.Facing(pickup.Transform.ToWorld(new(1.5f, 0, -1.1f)), pickup.Transform.ToWorld(new(0, 0, -.9f))), token);
            june.Act("ProcessWash");
            await Wait.Seconds(1.6, token);
            await june.WalkTo(kerb.Mark(1.5f, .3f, 230), token);
        }

        async Task Serve(SceneCar car, string question, string answer)
        {
            await car.ComeIn(site, 0, token);
            june.RotateToPoint(car.Transform.Position);
            june.Act("ProcessGas");
            await Wait.Seconds(1.4, token);
            await Studio.Bubbles.SayAsync(car.Driver(), question, token);
            await Say(june, answer, token);
            june.Act(HandWavingShort);
        }
    }

    /// <summary>Four notes, over and over. The player is ahead of June now.</summary>
    IDisposable Whistle(SceneCar car)
    {
        Studio.Sounds.Play(Effects.NobodyCalls, car.Transform.Position);
        return Studio.Bubbles.Show(car.Driver(), new(Icon: Icon.Music)) ?? R3.Disposable.Empty;
    }
}
