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
        HideCrew();
        var lawn = stage.Foreground();
        truck.Park(stage.Road.Kerb(7, flow: -1));
        jack.TeleportTo(lawn.Mark(-.5f, .1f, 160));
        second.TeleportTo(lawn.Mark(-1.75f, -.2f, 155));
        jack.Act(CoolPose);
        Film(lawn.Point(.12f, 0, 1.9f), lawn.Shot(16.6f, 8), seconds: 0);
        await ComeOut(stage, lawn.Mark(.95f, .1f, 200), lawn.Mark(2.05f, -.1f, 205), token);
        await Talk("oregon_6_pre_1", token, new DialogueLine(Polite, "OL6_LumberjackText0", Mood.Smile));
        june.Act(CoolPose);
        await Talk("oregon_6_pre_2", token,
            new(June, "OL6_HeroText0", Mood.Grumpy, CoolPose),
            new(Polite, "OL6_LumberjackText1", Mood.Smile, HandsUp));

        using (new Ringing(Studio, jack))
            await Wait.Seconds(1.6, token);
        jack.Act("TalkOnPhone");
        await Say(jack, "OL6_LumberjackBubbleText0", token);
        await Wait.Seconds(.6, token);
        await Say(jack, "OL6_LumberjackBubbleText1", token);
        await Wait.Seconds(.5, token);
        jack.Act(Idle);
        await Talk("oregon_6_pre_3", token,
            new(Polite, "OL6_LumberjackText2", Mood.Happy),
            new(Politer, "OL6_LumberjackText3", Mood.Smile, HandsUp) { Object = Picture(Clues.ThankYouCard) });
        Leave().Detach();
        Film(lawn.Point(1.4f, 0, 1.9f), lawn.Shot(13, 8), seconds: 1);
        await Ring(june, token);
        await Look(stage, token);

        async Task Leave()
        {
            await stage.GetIn(truck.Transform, WalkStyle.Walk, token, jack, second);
            await truck.DriveOff(to: -60, token);
        }
    }

    /// <summary>Shows the words that only a man in a balloon can read, one after the other.</summary>
    async Task Look(Stage stage, CancellationToken token)
    {
        Clear(thing => thing.Name == PriceOnRequestSights.Chair.Name || thing.Name.EndsWith("fountain") || thing.Get<BuildingView>() is not null);
        var sky = stage.Vista(-15, -10, yaw: -8);
        var balloon = NewsBalloon.Fly(stage, sky.At(0, 0, 12));
        var (word, thanks) = (Lay(StumpWord.Sold), Lay(StumpWord.Thanks));
        thanks.ActiveSelf = false;
        Film(stage.Point(balloon.Transform.Position + System.Numerics.Vector3.UnitY * 4.6f), sky.Shot(17, 8).AboveTalk, seconds: 0);
        await Wait.Seconds(1, token);
        await Talk(Model("oregon_6_pre_4",
            new(OnTheAir, "OL6_LarryText0", Mood.Surprised, PointigUp),
            new(OnThePhone, "OL6_HeroText1", Mood.Worried, UsePhone) { Interlude = phase => Read(0, phase) },
            new(OnTheAir, "OL6_LarryText1", Mood.Worried) { Interlude = phase => Read(.7f, phase) },
            new(OnTheAir, "OL6_LarryText2", Mood.Calm, HandsUp)) with { Blur = 0, ShowVignette = false }, token);

        Node Lay(Prop print) => stage.Put(print.Standing(), new(stage.Site.At(-34, 0, .4f), Rotations.Yaw(0)), .5f);

        async Task Read(float lower, CancellationToken phase)
        {
            thanks.ActiveSelf = lower > 0;
            var (middle, shot) = (stage.Point(word.Transform.ToWorld(new(0, 0, -4.4f + lower))), new SceneShot(33, 82, 0) { IsBroad = true });
            Film(middle, shot, seconds: lower > 0 ? .8f : 0);
            await Wait.Seconds(1.6, phase);
            Film(middle, shot.AboveTalk, seconds: .6f);
        }
    }

    /// <summary>A lumberjack with combed hair and a bow tie.</summary>
    static PersonLook Combed(int number) => Cast.Jack(number) with { Name = $"Jack-combed-{number}", Hat = null, Hair = Hair.Slick, Neckwear = Neckwear.BowTie };
}
