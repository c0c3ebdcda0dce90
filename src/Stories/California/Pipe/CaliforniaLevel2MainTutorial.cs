using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Where the trailer stood lies a pipe, and it is in tune. What's under a road belongs to whoever owns the road.</summary>
public sealed class CaliforniaLevel2MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel2MainTutorialEnded, new(StateName.California, Level: 1, Business: 2, BusinessLevel: 70))
{
    protected override SoundRecipe Theme => Songs.Conrad;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily) = (stage.Hero, stage.Girl);
        var door = new Vista(stage, stage.Site.At(.6f, Lot.Front + 2.2f), yaw: 8);
        Film(door.Point(0, 0, 1.7f), door.Shot(19, 12), seconds: 0);
        ClearRoad();
        HideCrew();
        june.TeleportTo(door.Mark(1, 0, 215));
        june.Act("Sweep");
        await lily.RunFromTo(door.Mark(-7, .6f), door.Mark(-.8f, .2f, 140), token);
        june.RotateToPoint(lily.Transform.Position);
        june.Act(Surprising1);
        await Talk("california_2_main_1", token, new DialogueLine(Lily, "CL_GirlText3", Mood.Surprised, Stress) { Emoji = Emoji.Wow });

        // From above: the door leads nowhere, and the hole leads everywhere.
        Clear(CliffTop.IsInTheWay);
        var cliff = stage.Cliff();
        cliff.PutWhatStays();
        var hole = new Vista(stage, cliff.At(.4f, -1.2f), yaw: -112);
        Run.Hold(stage.Whistle(hole.At(-1.5f, .6f, .7f)));
        Film(hole.Point(0, -.2f, .8f), hole.Shot(15, 33), seconds: 0);
        await Task.WhenAll(june.RunFromTo(hole.Mark(6, -2.6f), hole.Mark(.5f, -.9f, 186), token), lily.RunFromTo(hole.Mark(7, -3), hole.Mark(-1.1f, -1.2f, 170), token));
        june.Act("Kneel");
        june.Feel(Mood.Surprised);
        await Wait.Seconds(2.2, token);
        await Talk(Model("california_2_main_2",
            new(Lily, "CL_GirlText4", Mood.Calm, Inspect),
            new(June, "CL_HeroText4", Mood.Surprised, Thinking) { ApplyToScene = false, Object = Icon.Phone },
            new(Lily, "CL_GirlText5", Mood.Smile, TakeNotes),
            new(Lily, "CL_GirlText6", Mood.Smirk, PointigUp),
            new(June, "CL_HeroText5", Mood.Worried, Thinking) { ApplyToScene = false }) with { Blur = .2f }, token);

        // It knows the answer.
        june.Act("LookAround");
        june.RotateToPoint(hole.At(1, 12));
        Film(stage.Point(june.DialoguePoint.Position), new(16, 16, -112), seconds: 1.4f);
        stage.Sounds.Play(Effects.Card, june.DialoguePoint.Position);
        Fx.Play(stage.Node, Fx.Glitter(new(.8f, .3f, .8f)), june.DialoguePoint.Position);
        await Wait.Seconds(2.6, token);
    }
}
