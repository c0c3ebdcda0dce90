using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Lily's pedometer goes up the hill without her. It stops at a number that she has met before, on her knees.</summary>
public sealed class CaliforniaLevel5PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel5PreTutorialEnded, new(StateName.California, Level: 4, Business: 0, BusinessLevel: 15))
{
    const int Goal = 23_408;

    protected override SoundRecipe Theme => Songs.Cult;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily) = (stage.Hero, stage.Girl);
        ClearRoad();
        HideCrew();
        // Near a doormat that is as wide as the road.
        var mat = stage.Vista(0, 22, yaw: 16);
        Film(mat.Point(0, -1, .5f), mat.Shot(29, 32), seconds: 0);
        lily.Carry(TinyPhone.Mesh);
        lily.TeleportTo(mat.Mark(-1.8f, -3.2f));
        await Task.WhenAll(june.WalkFromTo(mat.Mark(.2f, -2.8f), mat.Mark(.5f, -6), token), lily.GoTo(mat.Mark(-1.3f, -6, 0), WalkStyle.Carry, token));

        var road = stage.Vista(-.6f, 13, yaw: 16);
        lily.TeleportTo(road.Mark(-1.15f, 0, 135));
        june.TeleportTo(road.Mark(1.1f, 0, 225));
        Film(road.Point(0, 0, 1.85f), road.Shot(14.5f, 11), seconds: 0);
        await Talk("california_5_pre_1", token, new DialogueLine(Lily, "CL_GirlText14", Mood.Starry, PointigUp) { Emoji = Emoji.Happy, ApplyToScene = false });
        lily.Act("Hold");
        using (var display = Studio.Bubbles.Show(stage.Point(road.At(-.47f, .3f, 1.42f)), new($"{Goal:N0}")))
        {
            var counting = Count(stage, display, token);
            await Say(lily, "CL_GirlBubbleText3", token);
            await Wait.Seconds(.6, token);
            june.Act(HandsUp);
            june.Feel(Mood.Happy);
            await Wait.Seconds(.5, token);
            await Say(lily, "CL_GirlBubbleText3", token);
            june.Feel(Mood.Worried);
            await counting;
            await Wait.Seconds(1, token);
            stage.Sounds.Play(Effects.Notice, lily.Transform.Position);
            lily.Feel(Mood.Surprised);
            await Say(june, "CL_HeroBubbleText5", token);
        }
        await Wait.Seconds(.5, token);
        await Talk(Model("california_5_pre_2",
            new(Lily, "CL_GirlText15", Mood.Surprised, UsePhone) { ApplyToScene = false },
            new(June, "CL_HeroText19", Mood.Worried, Thinking),
            new(Lily, "CL_GirlText16", Mood.Calm, TakeNotes) { ApplyToScene = false },
            new(June, "CL_HeroText20", Mood.Surprised, PointigUp) { Emoji = Emoji.Wow }) with { Blur = .2f }, token);
        lily.Act("Hold");
        lily.Feel(Mood.Sad);
        lily.RotateToPoint(road.At(-1, 10));
        Film(road.Point(-.8f, 0, 1.75f), road.Shot(12.5f, 13), seconds: 1);
        await Wait.Seconds(1, token);
        await Say(lily, "CL_GirlBubbleText4", token);
        await Wait.Seconds(.6, token);
    }

    /// <summary>Counts the steps on the display, ever slower as the hill gets steeper.</summary>
    static async Task Count(Stage stage, DialogueBubble? display, CancellationToken token)
    {
        for (var left = 17; left >= 0; left--)
        {
            display?.ChangeText($"{Goal - left:N0}");
            stage.Sounds.Play(Effects.Tick, stage.Girl.Transform.Position);
            await Wait.Seconds(1.9 / (left + 1), token);
        }
    }
}
