using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>The same man, washed and pink, on his way up. While June admires his truck, Lily gives it the thing that she loves most.</summary>
public sealed class CaliforniaLevel4MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel4MainTutorialEnded, new(StateName.California, Level: 3, Business: 4, BusinessLevel: 60))
{
    protected override SoundRecipe Theme => Songs.Cult;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, dusty, truck) = (stage.Hero, stage.Girl, stage.Add(CleanDusty), stage.AddDustysTruck(isWashed: true));
        ClearRoad();
        // The truck is seen from behind, as Lily sees it.
        var rear = stage.Vista(-1.4f, 22, yaw: -14);
        truck.Body.Add(Fx.Glitter(new(2.4f, 2, 4)).Always().At(0, 1.4f));
        june.TeleportTo(rear.Mark(-1.75f, .1f, 120));
        lily.TeleportTo(rear.Mark(2.5f, .8f, 250));
        Film(rear.Point(0, -.4f, 1.9f), rear.Shot(16, 13), seconds: 0);
        var ahead = rear.At(0, -1) - rear.At(0, 0);
        await truck.Drive(new PathPen(rear.At(.75f, 3, .06f), ahead).To(rear.At(.75f, -3, .06f), ahead).Done(), 5, Ease.OutQuad, token);
        dusty.TeleportTo(rear.Mark(-1, -3));
        await dusty.WalkTo(rear.Mark(-.55f, -.1f, 215), token);
        await Talk(Model("california_4_main_1",
            new(CleanDusty, "CL_TruckerText4", Mood.Happy, HandsUp),
            new(June, "CL_HeroText15", Mood.Starry, Surprising1) { Emoji = Emoji.InLove }) with { Blur = .2f }, token);

        // June and Dusty go to its front, and see how short it is.
        june.WalkTo(rear.Mark(-2, -2.2f, 120), token).Detach();
        await dusty.WalkTo(rear.Mark(-1.15f, -2.8f, 200), token);
        Say(dusty, "CL_TruckerBubble2", token).Detach();
        june.Act(Inspect);
        await lily.RunTo(rear.Mark(1.5f, -.6f, 290), token);
        lily.SetKneel();
        await Wait.Seconds(1, token);
        Fx.Play(stage.Node, Fx.Puff(), rear.At(.4f, -1.2f, 1.2f));
        stage.Sounds.Play(Effects.Puff, lily.Transform.Position);
        truck.Body.Add(Tracker.Make().At(-.35f, 1.55f, 1.53f));
        await Wait.Seconds(.5, token);
        await lily.WalkTo(rear.Mark(1.7f, .4f, 200), token);
        lily.Act("OneLeg");
        lily.Feel(Mood.Happy);
        await dusty.Vanish(token);
        june.WalkTo(rear.Mark(-1.4f, .2f, 110), token).Detach();
        truck.DriveOff(to: -90, token, speed: 9).Detach();
        await Wait.Seconds(2.6, token);
        await Talk(Model("california_4_main_2",
            new(June, "CL_HeroText16", Mood.Worried, Thinking),
            new(Lily, "CL_GirlText12", Mood.Calm, PointigUp) { ApplyToScene = false },
            new(June, "CL_HeroText17", Mood.Surprised, Surprising1),
            new(Lily, "CL_GirlText13", Mood.Smile) { ApplyToScene = false }) with { Blur = .15f }, token);
        // Her pedometer blinks on the truck's wheel.
        Film(rear.Point(.9f, .4f, 1.3f), rear.Shot(12, 13), seconds: 1);
        await Wait.Seconds(2.4, token);
        await Talk(Model("california_4_main_3", new DialogueLine(June, "CL_HeroText18", Mood.Worried, HandsUp)) with { Blur = 0 }, token);
    }
}
