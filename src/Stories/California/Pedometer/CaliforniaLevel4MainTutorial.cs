using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>The same man, washed and pink, on his way up. While June admires his truck, Lily gives it the thing that she loves most.</summary>
public sealed class CaliforniaLevel4MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel4MainTutorialEnded, new(StateName.California, Level: 3, Business: 4, BusinessLevel: 60))
{
    static readonly Prop Device = new("pedometer", mesh => mesh.Box(default, new(.5f, .34f, .12f), Finish.Satin(0xFF6AA8), .06f).Box(new(0, .12f, .065f), new(.34f, .16f, .02f), Finish.Lamp(0xC8F0A8), .02f));

    protected override SoundRecipe Theme => Songs.Girl;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, dusty, truck) = (stage.Hero, stage.Girl, stage.Add(CleanDusty), stage.AddDustysTruck(isWashed: true));
        ClearRoad();
        // From behind, as Lily sees it.
        var rear = stage.Vista(-1.4f, 22, yaw: -14);
        truck.Park(new(rear.At(.6f, -2.6f, .06f), rear.Mark(0, 0, 0).Rotation));
        truck.Body.Add(Fx.Glitter(new(2.4f, 2, 4)).Always().At(0, 1.4f));
        june.TeleportTo(rear.Mark(-2.9f, -3.6f, 100));
        lily.TeleportTo(rear.Mark(-2.7f, -1.2f, 90));
        Film(rear.Point(0, -.8f, 1.5f), rear.Shot(22, 15), seconds: 0);
        await stage.GetOut(truck.Transform, token, dusty);
        await dusty.WalkTo(rear.Mark(-1.5f, -3.4f, 250), token);
        await Talk(Model("california_4_main_1",
            new(CleanDusty, "CL_TruckerText4", Mood.Happy, HandsUp),
            new(June, "CL_HeroText15", Mood.Starry, Surprising1) { Emoji = Emoji.InLove }) with { Blur = .2f }, token);

        Say(dusty, "CL_TruckerBubble2", token).Detach();
        june.Act(Inspect);
        await lily.WalkTo(rear.Mark(.6f, .6f, 0), token);
        lily.SetKneel();
        await Wait.Seconds(1.4, token);
        Fx.Play(stage.Node, Fx.Puff(), rear.At(.6f, 0, .6f));
        stage.Sounds.Play(Effects.Puff, lily.Transform.Position);
        truck.Body.Add(Device.Standing().At(.5f, 1.2f, 1.46f));
        await Wait.Seconds(.9, token);
        lily.Act("OneLeg");
        await stage.GetIn(truck.Transform, WalkStyle.Walk, token, dusty);
        truck.DriveOff(to: -90, token).Detach();
        await june.WalkTo(rear.Mark(-1, .2f, 110), token);
        lily.RotateToPoint(rear.At(-.4f, 12));
        await Talk(Model("california_4_main_2",
            new(June, "CL_HeroText16", Mood.Worried, Thinking),
            new(Lily, "CL_GirlText12", Mood.Calm, PointigUp) { ApplyToScene = false },
            new(June, "CL_HeroText17", Mood.Surprised, Surprising1),
            new(Lily, "CL_GirlText13", Mood.Smile) { ApplyToScene = false, Interlude = phase => Balance(stage, phase) },
            new(June, "CL_HeroText18", Mood.Worried, HandsUp)) with { Blur = .15f }, token);
        stage.Leave(june, lily);
    }

    /// <summary>She is counting on it.</summary>
    async Task Balance(Stage stage, CancellationToken token)
    {
        Film(stage.Point(stage.Girl.Transform.Position + System.Numerics.Vector3.UnitY), new(18, 14, -14), seconds: 1);
        await Wait.Seconds(2.6, token);
    }
}
