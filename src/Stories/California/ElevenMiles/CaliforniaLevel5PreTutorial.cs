using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Lily's pedometer goes up the hill without her. It stops at a number that she has met before, on her knees.</summary>
public sealed class CaliforniaLevel5PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel5PreTutorialEnded, new(StateName.California, Level: 4, Business: 0, BusinessLevel: 15))
{
    protected override SoundRecipe Theme => Songs.Cult;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily) = (stage.Hero, stage.Girl);
        ClearRoad();
        // On the doormat, which is as wide as the road.
        var mat = stage.Vista(0, 22, yaw: 16);
        Film(mat.Point(.5f, -1, 1.5f), mat.Shot(21, 23), seconds: 0);
        var follows = june.WalkFromTo(mat.Mark(-6.4f, -2.2f), mat.Mark(1.4f, -2.2f, 290), token);
        await Task.WhenAll(lily.WalkFromTo(mat.Mark(-5, -2.4f), mat.Mark(-.6f, -2.3f, 170), token), follows);
        await Talk("california_5_pre_1", token, new DialogueLine(Lily, "CL_GirlText14", Mood.Starry, PointigUp) { Emoji = Emoji.Happy });
        lily.UseDevice(true);
        await Say(lily, "CL_GirlBubbleText3", token);
        await Wait.Seconds(1.2, token);
        june.Act(HandsUp);
        june.Feel(Mood.Happy);
        await Wait.Seconds(.7, token);
        await Say(lily, "CL_GirlBubbleText3", token);
        june.Feel(Mood.Worried);
        await Wait.Seconds(1, token);
        stage.Sounds.Play(Effects.Notice, lily.Transform.Position);
        await Say(june, "CL_HeroBubbleText5", token);
        await Talk(Model("california_5_pre_2",
            new(Lily, "CL_GirlText15", Mood.Surprised, UsePhone) { ApplyToScene = false },
            new(June, "CL_HeroText19", Mood.Worried, Thinking),
            new(Lily, "CL_GirlText16", Mood.Calm, TakeNotes),
            new(June, "CL_HeroText20", Mood.Surprised, PointigUp) { Emoji = Emoji.Wow }) with { Blur = .2f }, token);
        lily.UseDevice(false);
        lily.Feel(Mood.Sad);
        Film(stage.Point(lily.Transform.Position + System.Numerics.Vector3.UnitY * 1.3f), mat.Shot(17, 15), seconds: 1.4f);
        await Wait.Seconds(1.2, token);
        await Say(lily, "CL_GirlBubbleText4", token);
    }
}
