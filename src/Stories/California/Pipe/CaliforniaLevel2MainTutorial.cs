using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Where the trailer stood lies a pipe, and it is in tune. What's under a road belongs to whoever owns the road.</summary>
public sealed class CaliforniaLevel2MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel2MainTutorialEnded, new(StateName.California, Level: 1, Business: 2, BusinessLevel: 70))
{
    protected override SoundRecipe Theme => Songs.Cult;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily) = (stage.Hero, stage.Girl);
        var door = new Vista(stage, stage.Site.At(.6f, Lot.Front + 2.2f), yaw: 8);
        Film(door.Point(0, 0, 1.7f), door.Shot(14.5f, 11), seconds: 0);
        ClearRoad();
        HideCrew();
        june.TeleportTo(door.Mark(1, 0, 215));
        june.Act("Sweep");
        await lily.RunFromTo(door.Mark(-5, .6f), door.Mark(-.8f, .2f, 140), token);
        june.RotateToPoint(lily.Transform.Position);
        june.Act(Surprising1);
        await Talk("california_2_main_1", token, new DialogueLine(Lily, "CL_GirlText3", Mood.Surprised, Stress) { Emoji = Emoji.Wow });

        // The camera looks along the pipe, which runs under the road.
        Clear(CliffTop.IsInTheWay);
        var cliff = stage.Cliff();
        foreach (var part in new[] { RoadCompany.Patch, RoadCompany.Pipe })
            cliff.Put(part.Standing(), .7f, -1.4f, 4, height: .03f);
        var hole = new Vista(stage, cliff.At(.6f, -1.25f), yaw: -14);
        var whistling = Run.Hold(stage.Whistle(hole.At(.1f, 1.2f, .7f)));
        Film(hole.Point(0, 0, 1.5f), hole.Shot(14, 17), seconds: 0);
        lily.TeleportTo(hole.Mark(1.15f, -.2f, 230));
        await june.RunFromTo(hole.Mark(-3.5f, 1), hole.Mark(-1, .2f, 135), token);
        june.Act("Kneel");
        june.Feel(Mood.Surprised);
        await Wait.Seconds(2, token);
        await Talk(Model("california_2_main_2",
            new(Lily, "CL_GirlText4", Mood.Calm, Inspect),
            new(June, "CL_HeroText4", Mood.Surprised, Thinking) { ApplyToScene = false, Object = Icon.Phone },
            new(Lily, "CL_GirlText5", Mood.Smile, TakeNotes),
            new(Lily, "CL_GirlText6", Mood.Smirk, PointigUp),
            new(June, "CL_HeroText5", Mood.Worried, Thinking) { ApplyToScene = false }) with { Blur = .2f }, token);

        // June's hat crackles and glitters: it knows the answer.
        whistling.Dispose();
        june.TeleportTo(hole.Mark(-1, .2f));
        june.Feel(Mood.Worried);
        june.Act(Thinking);
        Film(hole.Point(-1, .2f, 2.1f), hole.Shot(12, 8), seconds: 1.2f);
        stage.Sounds.Play(Effects.Card, june.DialoguePoint.Position);
        var answer = Fx.Glitter(new(1.7f, .8f, .2f));
        (answer.StartSize, answer.StartColor, answer.Rate) = ((.3f, .6f), (Color.Hex(0xFFB81E), Color.Hex(0xFFE27A)), 11);
        hole.Put(answer.Always(), -1, .8f, height: 2.5f);
        await Wait.Seconds(2.6, token);
    }
}
