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
        _pondering = stage.Emote(Icon.Question, stage.Hero);
    }

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, beach) = (stage.Hero, stage.Girl, stage.Beach());
        ClearRoad();
        Clear(Sunbather.IsInTheWay);
        beach.Put(Sunbather.Sand.Standing(), -.1f, -.1f);
        Film(beach.Point(.55f, 0, 1.9f), beach.Shot(13.5f, 13), seconds: 0);
        await Wait.Seconds(1, token);
        await lily.RunFromTo(beach.Offstage(4, -.4f), beach.Mark(1.4f, .1f, 200), token);
        _pondering.Dispose();
        await Talk("oregon_3_pre_1", token,
            new(Lily, "OL3_GirlText0", Mood.Worried),
            new(June, "OL3_HeroText0", Mood.Worried, Thinking),
            new(Lily, "OL3_GirlText1", Mood.Calm, PointigUp),
            new(June, "OL3_HeroText1", Mood.Surprised, HandsUp) { Emoji = Emoji.Wow },
            new(Lily, "OL3_GirlText2", Mood.Smile, TakeNotes),
            new(June, "OL3_HeroText2", Mood.Starry, SurprisingIdle),
            new(Lily, "OL3_GirlText3", Mood.Smirk, CoolPose) { Emoji = Emoji.Satisfied });

        // Lily rests, while June looks for cars.
        june.TeleportTo(beach.Mark(-4, -1.4f, 172));
        june.Act("LookAround");
        Film(beach.Point(-4, -1.4f, 1.6f), beach.Shot(11, 8), seconds: 0);
        foreach (var sand in stage.Node.Children.Where(thing => thing.Name == Sunbather.Sand.Name).ToArray())
            sand.Destroy();
        var dry = beach.Put(Sunbather.Sand.Standing(), -4, -1.4f, height: -.01f);
        await Wait.Seconds(1.7, token);
        dry.Destroy();
        Sunbather.Settle(stage);
        june.Hide();
        Film(beach.Point(.1f, .3f, .45f), beach.Shot(11.5f, 24), seconds: 0);
        await Wait.Seconds(3.8, token);
    }

    /// <summary>Lily goes on resting until the next scene on this beach.</summary>
    protected override Task Curtain(CancellationToken token)
    {
        Enter().Dispose();
        Tutorials.Tutorials.OfType<OregonLevel3MainTutorial>().Single().Settle();
        return Task.CompletedTask;
    }
}
