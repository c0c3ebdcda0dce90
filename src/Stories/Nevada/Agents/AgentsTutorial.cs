using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;
using static Stories.Voices;

namespace Stories;

/// <summary>Two gentlemen, paid to be independent, inspect June's hat and fine her for wearing it. Nobody mentions the spaceship.</summary>
public sealed class AgentsTutorial(Studio studio)
    : Episode(studio, PrefKeys.AgentsTutorialEnded, new(StateName.Nevada, Level: 3, Business: 0, BusinessLevel: 5), Urgency.Introduction)
{
    static readonly CarKind Sedan = new(Cars.Sedan) { Colors = [CarSubtype.Black] };
    static readonly SceneShot Meeting = new(17, 12, -8), AcrossTheRoad = new(49, 14, 46);

    static readonly PlayerDialogueConfig Suspect = new(DialogueAlign.Middle, DialoguePlayerType.Hero) { Look = Players.MeasuredJune };

    TrafficCar _car;

    protected override SoundRecipe Theme => Songs.BadGuy;

    /// <summary>The two fill up first, and don't pay.</summary>
    protected override async Task Prepare(CancellationToken token) => _car = await Receive(Sedan, token);

    protected override async Task Act(CancellationToken token)
    {
        var (stage, car) = (Enter(), _car.MovableTransform);
        var (june, salt, pepper) = (stage.Hero, stage.Add(Salt), stage.Add(Pepper));
        Run.Hold(Forecourt.BreakWork(Business, out _));
        var pumps = stage.Point(.1f, 7.6f, 2.7f);
        Film(pumps, Meeting);
        var inspection = Sneak();
        await june.RunFromTo(stage.Door, stage.Mark(-.7f, 8.8f, -.4f, 14), token);
        await Ring(june, token, halfSeconds: 3);
        // The log counts the call and the inspection as one talk.
        await Talk(Model("",
            new(BadGuy, "BadGuyText0", Mood.Grin, UsePhone),
            new(BadGuy, "BadGuyText1", Mood.Smirk, UsePhone)) with { Blur = .2f }, token);

        // The agents have reached June by now.
        await inspection;
        june.Feel(Mood.Worried);
        june.Act(Surprising1);
        await Wait.Seconds(1.4, token);
        using (Run.Hold(Forecourt.HideTraffic()))
        using (Run.Hold(HideNextDoor()))
        {
            Film(Balloon(stage), AcrossTheRoad, seconds: 0);
            await Wait.Seconds(1.2, token);
            await Talk(Model("agents_1",
                new(Salt, "AgentsText0", Mood.Surprised, Inspect) { Emoji = Emoji.Wow },
                new(Salt, "AgentsText1", Mood.Calm, Inspect),
                new(Suspect, "HeroAgentText1", Mood.Worried, HandsUp) { Emoji = Emoji.AngryLow },
                new(Salt, "AgentsText2", Mood.Calm, Inspect),
                new(Salt, "AgentsText3", Mood.Smile, Inspect)) with
            {
                Blur = .17f, Bystanders = [new(Suspect, Mood.Worried), new(Salt, Mood.Surprised, Inspect), new(Pepper, Mood.Calm, Underline)],
            }, token);
            Film(pumps, Meeting, seconds: 0);
            june.Feel(Mood.Grumpy);
            june.Act(FistShake);
            foreach (var (agent, side) in new[] { (salt, -1), (pepper, 1) })
                agent.TeleportTo(Pose.Facing(car.ToWorld(new(side * 1.5f, 0, .9f)), car.Position));
        }
        await Wait.Seconds(.7, token);
        await stage.GetIn(car, WalkStyle.Walk, token, salt, pepper);
        Forecourt.Release(Business, _car);
        await Wait.Seconds(.6, token);
        await Talk("agents_2", token,
            new(June, "HeroText2", Mood.Angry, Thinking),
            new(June, "HeroText3", Mood.Grumpy, FistShake) { Object = Picture(Clues.HatFine) });
        stage.Leave(june);

        async Task Sneak()
        {
            await Wait.Seconds(1, token);
            await stage.GetOut(car, token, salt, pepper);
            await Task.WhenAll(salt.WalkTo(stage.Mark(-1.8f, 7.2f, -.8f, 8.9f), token), pepper.WalkTo(stage.Mark(.8f, 7.1f, -.6f, 9.4f), token));
            salt.Act(Inspect);
            pepper.Act(Underline);
        }
    }

    /// <summary>Takes away the lot that lies between the camera and the balloon.</summary>
    IDisposable HideNextDoor()
    {
        var lot = Studio.Current.Level.Node.Children.FirstOrDefault(thing => thing.Get<BuildingView>()?.Site.Plot.Business.Type == StationType.TireService);
        lot?.ActiveSelf = false;
        return R3.Disposable.Create(() => lot?.ActiveSelf = true);
    }

    /// <summary>
    /// Shows the balloon that has crashed behind them. It belongs to the level, as does the sign that denies it. Only the cow is put there for
    /// this scene.
    /// </summary>
    Transform Balloon(Stage stage)
    {
        var balloon = Studio.Current.Level.Plan.Attractions[0].Before.PlaceOn(Studio.Current.Level.Map);
        stage.Node.Add(Animals.Cow.Standing().At(balloon.X + .2f, balloon.Y, balloon.Z + 3.8f).Turned(-60).Scaled(1.2f));
        // Wide windows show less above people's heads, so that the camera looks higher there.
        return stage.Point(balloon + new Vector3(-1.7f, Lying.IsNow ? -1.5f : -4.5f, -1.4f));
    }
}
