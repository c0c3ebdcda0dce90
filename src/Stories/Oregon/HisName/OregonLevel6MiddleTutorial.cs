using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Larry sees a man in a phone booth. June sums up who did it all, and Lily hears what she has said.</summary>
public sealed class OregonLevel6MiddleTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel6MiddleTutorialEnded, new(StateName.Oregon, Level: 5, Business: 4, BusinessLevel: 70))
{
    static readonly PlayerDialogueConfig OnThePhone = PlayerDialogueConfig.HeroRight, OnTheAir = Larry with { Align = DialogueAlign.Left };

    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, nobody, sabrina) = (stage.Hero, stage.Girl, stage.Add(Nobody), stage.Add(Sabrina));
        await Meet(stage, token);
        await Ring(june, token);

        // Seen from a balloon: a booth, a straw hat, and on the other side of the hedge somebody who jumps.
        using (Run.Hold(Forecourt.HideTraffic()))
        {
            var meadow = stage.Vista(20, -44, yaw: -20);
            meadow.Put(PhoneBooth.Street.Standing(), -1.5f, 0, 196);
            nobody.TeleportTo(meadow.Mark(-1.5f, 0, 196));
            nobody.Act("TalkOnPhone");
            meadow.Put(PriceOnRequestSights.Topiary(0).Standing(), .4f, 0, size: .8f);
            sabrina.TeleportTo(meadow.Mark(2, .2f, 200));
            sabrina.Act("TalkOnPhone");
            Film(meadow.Point(.2f, .8f, .5f), meadow.Shot(18, 27), seconds: 0);
            using (Startle(sabrina))
            {
                await Wait.Seconds(1.6, token);
                await Talk(Model("oregon_6_middle_1",
                    new(OnTheAir, "OL6_LarryText3", Mood.Surprised, PointigUp),
                    new(OnTheAir, "OL6_LarryText4", Mood.Grin),
                    new(OnTheAir, "OL6_LarryText5", Mood.Happy, HandsUp),
                    new(OnThePhone, "OL6_HeroText2", Mood.Worried, UsePhone),
                    new(OnTheAir, "OL6_LarryText6", Mood.Calm, Thinking),
                    new(OnTheAir, "OL6_LarryText7", Mood.Happy, PointigUp)) with { Blur = .1f }, token);
            }
            sabrina.Hide();
            nobody.Hide();
            Film(stage.Point(.1f, Lot.Front + 2, 2.2f), new(25, 17, -5), seconds: 0);
        }
        june.PickUpPhone(false);
        await Wait.Seconds(.8, token);
        await Talk("oregon_6_middle_2", token,
            new(June, "OL6_HeroText3", Mood.Grumpy, FistShake),
            new(Lily, "OL6_GirlText0", Mood.Surprised, Idle) { Interlude = phase => Sink(stage, phase) },
            new(June, "OL6_HeroText4", Mood.Surprised, Stress) { Emoji = Emoji.Wow });

        await Ring(june, token);
        await Talk("oregon_6_middle_3", token,
            new(Sabrina, "OL6_SabrinaText0", Mood.Smirk, UsePhone),
            new(June, "OL6_HeroText5", Mood.Cool, UsePhone),
            new(Sabrina, "OL6_SabrinaText1", Mood.Smile, UsePhone) { Object = Icon.Money },
            new(June, "OL6_HeroText6", Mood.Smirk, UsePhone),
            new(June, "OL6_HeroText7", Mood.Cool, UsePhone));
        june.PickUpPhone(false);
        await Talk("oregon_6_middle_4", token,
            new(Lily, "OL6_GirlText1", Mood.Worried, TakeNotes),
            new(June, "OL6_HeroText8", Mood.Grin, PointigUp));
        stage.Leave(june, lily);
    }

    /// <summary>Two states' worth of answers pass before their eyes. Nobody says a word.</summary>
    static async Task Sink(Stage stage, CancellationToken token)
    {
        stage.Hero.RotateToPoint(stage.Girl.Transform.Position);
        stage.Girl.RotateToPoint(stage.Hero.Transform.Position);
        stage.Hero.Feel(Mood.Surprised);
        using (stage.Emote(stage.Hero, Icon.Question))
        using (stage.Emote(stage.Girl, Icon.Exclamation))
            await Wait.Seconds(3.2, token);
    }

    /// <summary>Whenever he speaks.</summary>
    static IDisposable Startle(SceneCharacter sabrina)
    {
        var jumps = new Sequence().Link(sabrina.Node).Forever().Interval(1.7f).Call(() => sabrina.Act(Surprising1));
        return R3.Disposable.Create(() => jumps.Kill());
    }
}
