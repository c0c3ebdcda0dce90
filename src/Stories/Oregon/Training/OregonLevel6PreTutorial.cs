using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Two lumberjacks, combed, ask nicely for the hat. From above, Larry reads what the stumps say.</summary>
public sealed class OregonLevel6PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel6PreTutorialEnded, new(StateName.Oregon, Level: 5, Business: 0, BusinessLevel: 30))
{
    static readonly PlayerDialogueConfig Polite = Jack with { Look = Combed(0) }, Politer = SecondJack with { Look = Combed(1) };
    static readonly PlayerDialogueConfig OnThePhone = PlayerDialogueConfig.HeroRight, OnTheAir = Larry with { Align = DialogueAlign.Left };

    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, jack, second, truck) = (stage.Hero, stage.Girl, stage.Add(Polite), stage.Add(Politer), stage.AddJacksTruck());
        ClearRoad();
        var lawn = new Vista(stage, stage.Site.At(1, Lot.Front + 3.2f), yaw: -6);
        var arrival = truck.ArriveAt(stage.Road.Kerb(6, flow: -1), from: 42, token);
        Film(truck.Transform, lawn.Shot(30, 20), seconds: 0);
        await arrival;
        Film(lawn.Point(0, 0, 1.8f), lawn.Shot(25, 16));
        await stage.GetOut(truck.Transform, token, jack, second);
        await Task.WhenAll(jack.WalkTo(lawn.Mark(-.9f, .1f, 150), token), second.WalkTo(lawn.Mark(-2.2f, -.4f, 150), token));
        await Talk("oregon_6_pre_1", token, new DialogueLine(Polite, "OL6_LumberjackText0", Mood.Smile));
        await Task.WhenAll(june.RunFromTo(stage.Door, lawn.Mark(1.1f, .1f, 215), token), lily.RunFromTo(stage.Door, lawn.Mark(2.3f, -.4f, 220), token));
        june.Act(CoolPose);
        await Talk("oregon_6_pre_2", token,
            new(June, "OL6_HeroText0", Mood.Grumpy, CoolPose),
            new(Polite, "OL6_LumberjackText1", Mood.Smile, HandsUp));

        using (new Ringing(Studio, jack))
            await Wait.Seconds(2, token);
        jack.Act("TalkOnPhone");
        await Say(jack, "OL6_LumberjackBubbleText0", token);
        await Wait.Seconds(.6, token);
        await Say(jack, "OL6_LumberjackBubbleText1", token);
        jack.Act(Idle);
        await Talk("oregon_6_pre_3", token,
            new(Polite, "OL6_LumberjackText2", Mood.Happy),
            new(Politer, "OL6_LumberjackText3", Mood.Smile, HandsUp) { Emoji = Icon.Heart });
        await stage.GetIn(truck.Transform, WalkStyle.Walk, token, jack, second);
        truck.DriveOff(to: -60, token).Detach();

        await Ring(june, token);
        // What only a man in a balloon can read.
        var word = stage.Put(StumpWord.Sold.Standing(), new(stage.Site.At(-34, 0, .4f), Rotations.Yaw(0)), .5f);
        Film(stage.Point(word.Transform.ToWorld(new(0, 0, 6.6f))), new(31, 82, 0), seconds: 0);
        await Talk(Model("oregon_6_pre_4",
            new(OnTheAir, "OL6_LarryText0", Mood.Surprised, PointigUp),
            new(OnThePhone, "OL6_HeroText1", Mood.Worried, UsePhone),
            new(OnTheAir, "OL6_LarryText1", Mood.Worried),
            new(OnTheAir, "OL6_LarryText2", Mood.Calm, HandsUp)) with { Blur = 0, ShowVignette = false }, token);
    }

    /// <summary>For the occasion.</summary>
    static PersonLook Combed(int number) => Cast.Jack(number) with { Name = $"Jack-combed-{number}", Hat = null, Hair = Hair.Slick, Neckwear = Neckwear.BowTie };
}
