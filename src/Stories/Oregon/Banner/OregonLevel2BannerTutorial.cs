using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Two lumberjacks put up a banner in June's forecourt: her gas station is sold. June buys the banner.</summary>
public sealed class OregonLevel2BannerTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel2BannerTutorialEnded, new(StateName.Oregon, Level: 1, Business: 0, BusinessLevel: 80))
{
    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        // It is for sale from the same moment on from which the scene counts as seen.
        var banner = SabrinasBanner.On(Studio.Current.Level)!;
        banner.Activate();
        var hidden = Run.Take(() => banner.Look.ActiveSelf = false, () => banner.Look.ActiveSelf = true);

        var stage = Enter();
        var (june, lily, jack, second, truck) = (stage.Hero, stage.Girl, stage.Add(Jack), stage.Add(SecondJack), stage.AddJacksTruck());
        ClearRoad();
        var front = stage.Vista(-12.6f, 30.8f, yaw: -6);
        var arrival = truck.ArriveAt(stage.Road.Kerb(15, flow: 1), from: -35, token);
        Film(truck.Transform, front.Shot(34, 19), seconds: 0);
        await arrival;
        Film(front.Point(.3f, 0, 2.1f), front.Shot(29, 15));
        await stage.GetOut(truck.Transform, token, jack, second);
        await Task.WhenAll(jack.WalkTo(front.Mark(-.7f, .1f, 165), token), second.WalkTo(front.Mark(-2.2f, -.3f, 160), token),
            june.RunFromTo(front.Mark(8, 1.2f), front.Mark(2.5f, .5f, 220), token));
        await Talk("oregon_2_banner_1", token,
            new(Jack, "OL2_LumberJackText0", Mood.Happy),
            new(SecondJack, "OL2_LumberJackText1", Mood.Grumpy) { Emoji = Emoji.AngryLow });

        jack.Act("Hammer");
        second.Act("Hammer");
        await Wait.Seconds(1, token);
        hidden.Dispose();
        stage.Sounds.Play(Effects.Build, banner.Transform.Position);
        _ = banner.Look.ScaleTo(1, .8f).From(new System.Numerics.Vector3(1, .05f, 1)).Ease(Ease.OutBack).Link(banner.Look);
        june.Feel(Mood.Surprised);
        june.RotateToPoint(banner.Transform.Position);
        await lily.RunFromTo(front.Mark(8, 1.6f), front.Mark(1.2f, 1.1f, 170), token);
        june.RotateToPoint(lily.Transform.Position);
        await Talk(Model("oregon_2_banner_2",
            new(Lily, "OL2_GirlText1", Mood.Surprised, TakeNotes),
            new(June, "OL2_HeroText2", Mood.Smirk, CoolPose) { Object = Icon.Money }) with { Blur = .3f }, token);
        await stage.GetIn(truck.Transform, WalkStyle.Walk, token, jack, second);
        truck.DriveOff(to: 70, token).Detach();
        await Wait.Seconds(1, token);
    }
}
