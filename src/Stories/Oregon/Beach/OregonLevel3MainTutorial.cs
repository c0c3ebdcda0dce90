using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Two lumberjacks fall in love with a hat that swims. Lily bills them, June has soap, and a map stays behind.</summary>
public sealed class OregonLevel3MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel3MainTutorialEnded, new(StateName.Oregon, Level: 2, Business: 4, BusinessLevel: 20) { SeenFrom = 1 })
{
    static readonly PlayerDialogueConfig Bather = PlayerDialogueConfig.GirlNaked;

    Node _hat;

    protected override SoundRecipe Theme => Songs.Girl;

    protected override void Linger(Stage stage) => _hat = Sunbather.Settle(stage);

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, jack, second, beach) = (stage.Hero, stage.Girl, stage.Add(Jack), stage.Add(SecondJack), stage.Beach());
        ClearRoad();
        Clear(Sunbather.IsInTheWay);
        Film(beach.Point(.4f, 1.8f, .9f), beach.Shot(18, 17), seconds: 0);
        lily.StandUpBeachAnimation();
        await Wait.Seconds(1.6, token);
        lily.ChangeToSwimSuit();
        await Wait.Seconds(.8, token);
        await lily.GirlDive(beach.At(-.8f, 3.9f), token);
        _ = _hat.MoveTo(beach.At(1.1f, 3.7f, .02f), 2).Ease(Ease.OutSine).Link(_hat);
        beach.Put(HatAtSea.Ripple.Standing(), -.8f, 3.9f, size: 1.1f, height: .03f);
        beach.Put(HatAtSea.Ripple.Standing(), 1.1f, 3.7f, size: 1.1f, height: .03f);

        await Task.WhenAll(jack.WalkFromTo(beach.Mark(6.4f, 0), beach.Mark(.4f, .5f, 172), token), second.WalkFromTo(beach.Mark(7.6f, .3f), beach.Mark(1.9f, .6f, 190), token));
        jack.Feel(Mood.InLove);
        second.Feel(Mood.InLove);
        using (stage.Emote(jack, Icon.Heart))
        {
            await second.TakePhoto(token);
            await Talk("oregon_3_main_1", token,
                new(Jack, "OL3_LumberjackText0", Mood.InLove, HandsUp) { Emoji = Emoji.InLove },
                new(SecondJack, "OL3_LumberjackText1", Mood.InLove));
            await second.TakePhoto(token);
        }
        await Talk(Model("oregon_3_main_2", new DialogueLine(Bather, "OL3_GirlText4", Mood.Grin, PointigUp) { Object = Icon.Money }) with { Blur = .2f }, token);

        await june.RunFromTo(beach.Mark(-6.4f, -.2f), beach.Mark(-1.6f, .2f, 130), token);
        await Talk("oregon_3_main_3", token, new DialogueLine(June, "OL3_HeroText3", Mood.Angry, FistShake));
        jack.RotateToPoint(june.Transform.Position);
        second.RotateToPoint(june.Transform.Position);
        await Talk("oregon_3_main_4", token, new DialogueLine(Jack, "OL3_LumberjackText2", Mood.Starry) { Emoji = Emoji.Wow });
        june.ActivateShotGun(true);
        await Wait.Seconds(1.2, token);
        await Talk(Model("oregon_3_main_5",
            new(June, "OL3_HeroText4", Mood.Grumpy, CoolPose) { ApplyToScene = false },
            new(Jack, "OL3_LumberjackText3", Mood.Surprised, Surprising1) { Emoji = Emoji.Wow },
            new(SecondJack, "OL3_LumberjackText4", Mood.Worried, HandsUp)) with { Blur = .2f }, token);
        Fx.Play(stage.Node, Fx.Bubbles(new(2.6f, 1.2f, 1)), beach.At(.2f, 1, 1.4f));
        jack.Act("Scared");
        second.Act("Scared");
        await Talk("oregon_3_main_6", token,
            new(June, "OL3_HeroText5", Mood.Smirk) { ApplyToScene = false },
            new(Jack, "OL3_LumberjackText5", Mood.Worried, HandsUp) { Object = Icon.Map });

        await Task.WhenAll(jack.RunTo(beach.Mark(7, 0, 90), token), second.RunTo(beach.Mark(8, .3f, 90), token));
        jack.Hide();
        second.Hide();
        june.ActivateShotGun(false);
        await june.WalkTo(beach.Mark(.2f, .3f, 172), token);
        june.ActivateMap(true);
        await Talk("oregon_3_main_7", token, new DialogueLine(June, "OL3_HeroText6", Mood.Surprised) { Object = Icon.Map, ApplyToScene = false });
        lily.TeleportTo(beach.Mark(3.4f, .4f, 270));
        lily.ChangeToNormal();
        await lily.WalkTo(beach.Mark(1.2f, .4f, 250), token);
        lily.Act(BlowKiss);
        await Talk("oregon_3_main_8", token, new DialogueLine(Lily, "OL3_GirlText5", Mood.Kiss, BlowKiss) { Emoji = Emoji.BlowingKiss });
        await Talk("oregon_3_main_9", token,
            new(June, "OL3_HeroText7", Mood.Happy) { Object = Icon.Map, ApplyToScene = false },
            new(June, "OL3_HeroText8", Mood.Worried) { ApplyToScene = false });
    }
}
