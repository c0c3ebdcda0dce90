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
        // The level's own banner can be bought as soon as the scene counts as seen. It is hidden meanwhile, and the scene plays with another one.
        var offered = SabrinasBanner.On(Studio.Current.Level)!;
        offered.Activate();
        Run.Take(() => offered.Look.ActiveSelf = false, () => offered.Look.ActiveSelf = true);

        var stage = Enter();
        var (june, lily, jack, second) = (stage.Hero, stage.Girl, stage.Add(Jack), stage.Add(SecondJack));
        ClearRoad();
        Clear(thing => thing.Name is "junk" or "cubes" || thing.Get<BuildingView>()?.Site.Number == 1);
        var front = stage.Vista(-12.6f, 30.8f, yaw: -6);
        var banner = front.Put(Banner.Sold.Moving(), 0, -2.6f);
        banner.ActiveSelf = false;
        jack.TeleportTo(front.Mark(-1.45f, 0, 168));
        second.TeleportTo(front.Mark(0, -.2f, 178));
        jack.Act("Hammer");
        second.Act("Hammer");
        Film(front.Point(.05f, 0, 2.1f), front.Shot(16, 9), seconds: 0);
        await june.RunFromTo(front.Mark(6, .8f), front.Mark(1.5f, .2f, 200), token);
        await Talk("oregon_2_banner_1", token,
            new(Jack, "OL2_LumberJackText0", Mood.Happy),
            new(SecondJack, "OL2_LumberJackText1", Mood.Grumpy) { Emoji = Emoji.AngryLow });

        Film(front.Point(.1f, 0, 3), front.Shot(22.5f, 18), seconds: .7f);
        banner.ActiveSelf = true;
        stage.Sounds.Play(Effects.Build, banner.Transform.Position);
        _ = banner.ScaleTo(1, .8f).From(new System.Numerics.Vector3(1, .05f, 1)).Ease(Ease.OutBack).Link(banner);
        june.Feel(Mood.Surprised);
        june.Act(Surprising1);
        await lily.RunFromTo(front.Offstage(7, .9f), front.Mark(2.7f, .3f, 196), token);
        // Shows the banner over the heads of those who talk about it.
        Film(front.Point(.1f, -2.6f, 2.9f), front.Shot(22.5f, 19).AboveTalk, seconds: .6f);
        await Talk(Model("oregon_2_banner_2",
            new(Lily, "OL2_GirlText1", Mood.Surprised, TakeNotes),
            new(June, "OL2_HeroText2", Mood.Smirk, CoolPose) { Object = Icon.Money }) with { Blur = 0 }, token);

        // The banner hops before June, and is a little larger than she is.
        second.Hide();
        jack.TeleportTo(front.Mark(-2.2f, -.6f, 165));
        lily.TeleportTo(front.Mark(2.1f, -.6f, 195));
        lily.Act(TakeNotes);
        june.TeleportTo(front.Mark(0, -1.9f));
        june.Feel(Mood.Grin);
        june.Act("Cheer");
        _ = banner.MoveTo(front.At(0, -2.5f, .55f), .4f).Ease(Ease.OutQuad).Forever(Loop.BackAndForth).Link(banner);
        _ = banner.RotateTo(banner.Transform.Rotation * Rotations.Euler(0, 0, 4), .8f).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Link(banner);
        Film(front.Point(.1f, 0, 2.8f), front.Shot(21.5f, 10), seconds: 0);
        await Wait.Seconds(3, token);
    }
}
