using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Two lumberjacks fall in love with a hat that swims. Lily bills them, June has soap, and a map stays behind.</summary>
public sealed class OregonLevel3MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel3MainTutorialEnded, new(StateName.Oregon, Level: 2, Business: 4, BusinessLevel: 20))
{
    static readonly PlayerDialogueConfig Bather = Lily with { Look = Cast.LilyAtTheBeach };

    Node _hat;

    protected override SoundRecipe Theme => Songs.Sabrina;

    /// <summary>Lily waits for this scene from her day off on.</summary>
    protected override int? SeenFrom => PrefsManager.GetBool(PrefKeys.OregonLevel3PreTutorialEnded) ? 0 : null;

    /// <summary>Lets Lily lie down on the beach, where she waits for this scene.</summary>
    internal void Settle()
    {
        if (IsNotEnded)
            Enter();
    }

    protected override void Linger(Stage stage) => _hat = Sunbather.Settle(stage);

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, beach, truck) = (stage.Hero, stage.Girl, stage.Beach(), stage.AddJacksTruck());
        var (jack, second) = (stage.Add(Jack), stage.Add(SecondJack));
        ClearRoad();
        // Takes away a cabin, so that one sees who comes.
        Clear(thing => Sunbather.IsInTheWay(thing) || thing.Name == "cabin" && Vector3.Distance(thing.Transform.Position, beach.At(.9f, -3)) < 2);
        Film(beach.Point(.2f, 1.6f, 1), beach.Shot(15.5f, 17), seconds: 0);
        var arrival = Arrive();
        lily.StandUpBeachAnimation();
        await Wait.Seconds(1.1, token);
        lily.ChangeToSwimSuit();
        await Wait.Seconds(.5, token);
        await lily.GirlDive(beach.At(-.9f, 3.2f), token);
        _ = _hat.MoveTo(beach.At(.9f, 3, .02f), 1.2f).Ease(Ease.OutSine).Link(_hat);
        beach.Put(HatAtSea.Ripple.Standing(), -.9f, 3.2f, size: 1.1f, height: .03f);
        beach.Put(HatAtSea.Ripple.Standing(), .9f, 3, size: 1.1f, height: .03f);
        await arrival;

        jack.Feel(Mood.InLove);
        second.Feel(Mood.InLove);
        using (stage.Emote(Icon.Heart, jack))
        {
            await Talk("oregon_3_main_1", token,
                new(Jack, "OL3_LumberjackText0", Mood.InLove, HandsUp) { Emoji = Emoji.InLove },
                new(SecondJack, "OL3_LumberjackText1", Mood.InLove));
            await second.TakePhoto(token);
        }
        await Talk(Model("oregon_3_main_2", new DialogueLine(Bather, "OL3_GirlText4", Mood.Grin, PointigUp) { Object = Icon.Money, ApplyToScene = false }) with { Blur = .2f }, token);

        await june.RunFromTo(beach.Offstage(-4.4f, -.2f), beach.Mark(-1.5f, .2f, 150), token);
        await Talk("oregon_3_main_3", token, new DialogueLine(June, "OL3_HeroText3", Mood.Angry, FistShake));
        jack.RotateToPoint(june.Transform.Position);
        second.RotateToPoint(june.Transform.Position);
        await Talk("oregon_3_main_4", token, new DialogueLine(Jack, "OL3_LumberjackText2", Mood.Starry) { Emoji = Emoji.Wow });
        june.ActivateShotGun(true);
        await Wait.Seconds(1.2, token);
        await Talk(Model("oregon_3_main_5",
            new(June, "OL3_HeroText4", Mood.Grumpy, ShotGunOut) { ApplyToScene = false },
            new(Jack, "OL3_LumberjackText3", Mood.Surprised, Surprising1) { Emoji = Emoji.Wow },
            new(SecondJack, "OL3_LumberjackText4", Mood.Worried, HandsUp)) with { Blur = .2f }, token);

        // June shoots soap at the lumberjacks.
        Film(beach.Point(.15f, 0, 2.3f), beach.Shot(14, 4), seconds: .5f);
        var soap = beach.Put(Fx.Bubbles(new(2.4f, 1.4f, 1), large: 1.7f).Always(), .8f, .9f, height: 1);
        stage.Sounds.Play(Effects.Water, soap.Transform.Position);
        await Wait.Seconds(.7, token);
        jack.CoverInFoam();
        second.CoverInFoam();
        jack.Act("Scared");
        second.Act("Scared");
        await Wait.Seconds(2.2, token);
        soap.Destroy();
        await Talk(Model("oregon_3_main_6",
            new(June, "OL3_HeroText5", Mood.Smirk, ShotGunOut) { ApplyToScene = false },
            new(Jack with { Look = jack.Look }, "OL3_LumberjackText5", Mood.Worried, HandsUp) { ApplyToScene = false }) with { Blur = .2f }, token);

        // The map falls from their hands.
        var map = beach.Put(Clues.TreasureMap.ToModel(), .5f, 1.1f, size: .6f, height: 1.6f);
        _ = map.MoveTo(beach.At(.45f, 1, .45f), .9f).Ease(Ease.OutBounce).Link(map);
        _ = map.RotateTo(map.Transform.Rotation * Rotations.Euler(38, 14, 12), .9f).Ease(Ease.InOutSine).Link(map);
        Film(beach.Point(.3f, .4f, 1.5f), beach.Shot(15, 14), seconds: 1);
        Flee().Detach();
        await Wait.Seconds(1.1, token);
        june.ActivateShotGun(false);
        await june.WalkTo(beach.Mark(-.3f, .4f, 172), token);
        map.Destroy();
        june.ActivateMap(true);
        var question = Talk("oregon_3_main_7", token, new DialogueLine(June, "OL3_HeroText6", Mood.Surprised) { Object = Icon.Map, ApplyToScene = false });
        // Lily leaves the water while the talk lies over the picture.
        await Wait.Seconds(.6, token);
        lily.TeleportTo(beach.Offstage(3.2f, .4f, 270));
        lily.ChangeToNormal();
        await question;
        await lily.RunTo(beach.Mark(1.1f, .4f, 230), token);
        lily.Act(BlowKiss);
        await Talk("oregon_3_main_8", token, new DialogueLine(Lily, "OL3_GirlText5", Mood.Kiss, BlowKiss) { Emoji = Emoji.BlowingKiss });
        Film(beach.Point(.3f, .4f, 2.2f), beach.Shot(15, 14), seconds: 1);
        await lily.WalkTo(beach.Mark(.65f, .45f, 250), token);
        lily.Act(BlowKiss);
        await stage.ShowFeeling(Emoji.BlowingKiss, token, lily);
        lily.WalkTo(beach.Mark(1.1f, .4f, 230), token).Detach();
        await Talk(Model("oregon_3_main_9", new DialogueLine(June, "OL3_HeroText7", Mood.Happy) { ApplyToScene = false }) with { Blur = 0 }, token);
        await ShowMap();
        // The log counts both lines as one talk.
        await Talk("", token, new DialogueLine(June, "OL3_HeroText8", Mood.Worried) { Object = Picture(Clues.TreasureMap), ApplyToScene = false });

        async Task Arrive()
        {
            await truck.ArriveAt(stage.Road.Kerb(-36.5f, flow: 1), from: -43, token);
            await stage.GetOut(truck.Transform, token, jack, second);
            await Task.WhenAll(jack.RunTo(beach.Mark(.5f, .4f, 172), token), second.RunTo(beach.Mark(1.75f, .5f, 190), token));
        }

        async Task Flee()
        {
            await stage.GetIn(truck.Transform, WalkStyle.Run, token, jack, second);
            await truck.DriveOff(to: 40, token);
        }

        // Shows the map to the player, too: a dotted line, a palm tree, and a small June.
        async Task ShowMap()
        {
            june.Act("Hold");
            var shown = beach.Put(Clues.TreasureMap.ToModel(), -.3f, 1.15f, size: .5f, height: .95f);
            // It vanishes with her while she talks.
            shown.SetParent(june.Node);
            Film(beach.Point(-.47f, .4f, 1.5f), beach.Shot(7, 3), seconds: .7f);
            await Wait.Seconds(2.6, token);
            Film(beach.Point(.3f, .4f, 2.2f), beach.Shot(15, 14), seconds: .7f);
        }
    }
}
