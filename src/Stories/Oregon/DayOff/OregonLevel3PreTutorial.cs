using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>June has been thinking since Tuesday: what do they all want? Lily prescribes a day off, and takes it.</summary>
public sealed class OregonLevel3PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel3PreTutorialEnded, new(StateName.Oregon, Level: 2, Business: 0, BusinessLevel: 15) { SeenFrom = 5 })
{
    IDisposable _pondering;

    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override void Linger(Stage stage)
    {
        stage.Hero.TeleportTo(stage.Beach().Mark(-.2f, 0, 172));
        stage.Hero.Act(Thinking);
        _pondering = stage.Emote(stage.Hero, Icon.Question);
    }

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, beach) = (stage.Hero, stage.Girl, stage.Beach());
        ClearRoad();
        Clear(Sunbather.IsInTheWay);
        Film(beach.Point(.3f, .2f, 1.6f), beach.Shot(19, 14), seconds: 0);
        await Wait.Seconds(1.8, token);
        await lily.WalkFromTo(beach.Mark(5.6f, -.6f), beach.Mark(1.3f, .1f, 200), token);
        _pondering.Dispose();
        await Talk("oregon_3_pre_1", token,
            new(Lily, "OL3_GirlText0", Mood.Worried),
            new(June, "OL3_HeroText0", Mood.Worried, Thinking),
            new(Lily, "OL3_GirlText1", Mood.Calm, PointigUp),
            new(June, "OL3_HeroText1", Mood.Surprised, HandsUp) { Emoji = Emoji.Wow },
            new(Lily, "OL3_GirlText2", Mood.Smile, TakeNotes),
            new(June, "OL3_HeroText2", Mood.Starry, SurprisingIdle),
            new(Lily, "OL3_GirlText3", Mood.Smirk, CoolPose) { Emoji = Emoji.Satisfied });

        // One of them rests.
        june.GoTo(beach.Mark(-7, -.4f, -90), WalkStyle.Run, token).Detach();
        await Wait.Seconds(1.2, token);
        Sunbather.Settle(stage);
        Film(beach.Point(.6f, .6f, .9f), beach.Shot(14, 20));
        await Wait.Seconds(3.4, token);
    }
}
