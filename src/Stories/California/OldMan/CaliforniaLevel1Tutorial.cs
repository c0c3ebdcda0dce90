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
        var (june, conrad, pickup) = (stage.Hero, stage.Add(Conrad), stage.AddConradsCar());
        var (guest, next) = (stage.Add(new(Cars.Convertible), CarPaint.All[2]), stage.Add(new(Cars.Convertible), CarPaint.All[5]));
        ClearRoad();
        HideCrew();
        // Brings light to faces under hats.
        Run.Hold(new SceneLight(Studio, noon => noon with { ToSun = new(.85f, .8f, .1f) }));

        // June serves two customers at the pump, one after the other, with the ocean behind it that they ask about.
        guest.Park(stage.Site.PlaceOf(0));
        var pumps = new Vista(stage, guest.Transform.Position, yaw: 245);
        june.TeleportTo(pumps.Mark(-1.4f, -1.9f, 165));
        june.Act("ProcessGas");
        Film(pumps.Point(0, 0, 1.7f), pumps.Shot(15, 14), seconds: 0);
        await Wait.Seconds(1, token);
        await Studio.Bubbles.SayAsync(guest.Driver(), "CL_VisitorBubbleText0", token);
        await Say(june, "CL_HeroBubbleText0", token);
        await Wait.Seconds(.4, token);
        guest.Node.ActiveSelf = false;
        next.Park(stage.Site.PlaceOf(0));
        Film(pumps.Point(-.5f, 0, 1.7f), pumps.Shot(12, 10, aside: -9), seconds: 0);
        await Wait.Seconds(.6, token);
        await Studio.Bubbles.SayAsync(next.Driver(), "CL_VisitorBubbleText1", token);
        await Say(june, "CL_HeroBubbleText1", token);

        // South of the lot, with the sea behind them.
        var kerb = stage.Vista(6.4f, 26, yaw: -52);
        Film(kerb.Point(0, 0, 1.9f), kerb.Shot(15, 12), seconds: 0);
        june.TeleportTo(kerb.Mark(2.5f, .4f, 270));
        await pickup.ArriveAt(stage.Road.Kerb(11.5f, flow: -1), from: 15.5f, token, speed: 6);
        await Task.WhenAll(GetOut(), Wipe());
        await Talk("california_1_1", token,
            new(Conrad, "CL_ConradText0", Mood.Happy, HandsUp),
            new(June, "CL_HeroText0", Mood.Surprised, Surprising1) { Emoji = Emoji.Wow },
            new(Conrad, "CL_ConradText1", Mood.Smile, PointigUp),
            new(June, "CL_HeroText29", Mood.Happy, Thinking));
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
        await Wait.Seconds(.5, token);
        stage.Leave(june);

        async Task GetOut()
        {
            await stage.GetOut(pickup.Transform, token, conrad);
            await conrad.WalkTo(kerb.Mark(-1, .3f, 140), token);
        }

        // June wipes his windows: full service, also for villains.
        async Task Wipe()
        {
            await june.WalkTo(Pose.Facing(pickup.Transform.ToWorld(new(1.5f, 0, -1.1f)), pickup.Transform.ToWorld(new(0, 0, -.9f))), token);
            june.Act("ProcessWash");
            await Wait.Seconds(.9, token);
            await june.WalkTo(kerb.Mark(.85f, .3f, 220), token);
        }
    }

    /// <summary>The old man whistles four notes, over and over. The player has heard them before; June hasn't noticed.</summary>
    IDisposable Whistle(SceneCar car)
    {
        Studio.Sounds.Play(Effects.NobodyCalls, car.Transform.Position);
        return Studio.Bubbles.Show(car.Driver(), new(Icon: Icon.Music)) ?? R3.Disposable.Empty;
    }
}
