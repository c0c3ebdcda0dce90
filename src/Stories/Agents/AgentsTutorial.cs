using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>Two gentlemen, paid to be independent, inspect June's hat and fine her for wearing it. Nobody mentions the spaceship.</summary>
public sealed class AgentsTutorial(Studio studio, Forecourt forecourt, SCarsSpawner spawner)
    : Episode(studio, PrefKeys.AgentsTutorialEnded, new(55), new(StateName.Nevada, Level: 3, Business: 0, BusinessLevel: 5))
{
    static readonly CarKind Car = new(Cars.Sedan) { Colors = [CarSubtype.Black] };
    static readonly SceneShot Arriving = new(40, 24, -12), Meeting = new(25, 18, -8);

    static readonly PlayerDialogueConfig Salt = new(DialogueAlign.Left, DialoguePlayerType.Agents);
    static readonly PlayerDialogueConfig Pepper = new(DialogueAlign.Right, DialoguePlayerType.Agents) { Look = Players.Pepper };
    static readonly PlayerDialogueConfig June = new(DialogueAlign.Middle, DialoguePlayerType.Hero) { Look = Players.MeasuredJune };

    static readonly DialogueLine[] Call =
    [
        new(BadGuy, "BadGuyText0", Mood.Grin, UsePhone),
        new(BadGuy, "BadGuyText1", Mood.Smirk, UsePhone),
    ];

    static readonly DialogueLine[] Inspection =
    [
        new(Salt, "AgentsText0", Mood.Surprised, Inspect) { Emoji = Emoji.Wow },
        new(Salt, "AgentsText1", Mood.Calm, Inspect),
        new(June, "HeroAgentText1", Mood.Worried, HandsUp) { Emoji = Emoji.AngryLow },
        new(Salt, "AgentsText2", Mood.Calm, Inspect),
        new(Salt, "AgentsText3", Mood.Smile, Inspect),
    ];

    static readonly DialogueLine[] Verdict =
    [
        new(HeroLeft, "HeroText2", Mood.Angry, Thinking),
        new(HeroLeft, "HeroText3", Mood.Grumpy, FistShake) { Object = Icon.Money },
    ];

    TrafficCar _car;

    protected override SoundRecipe Theme => Songs.BadGuy;

    /// <summary>They fill up first. It's on the state.</summary>
    protected override async Task Prepare(CancellationToken token)
    {
        Run.Hold(forecourt.Close(Business));
        _car = spawner.SpawnOrderCar(Car, Business.Station.Type)!;
        Run.Take(_car.LockMotionFromStation, _car.UnlockMotionFromStation);
        await _car.OnServedAsync(token);
        await forecourt.Empty(Business, guests: 1, token);
    }

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter(new AgentsTutorialContainer(Studio, Business.Site, _car));
        Run.Hold(forecourt.BreakWork(Business, out _));
        Film(SceneCameraType.AgentsScene, stage.CarPoint, Arriving);
        await Wait.Seconds(1.5, token);
        await stage.ShowAgents(token);
        Film(SceneCameraType.AgentsScene1, stage.CameraPoint, Meeting);
        await stage.ShowHero(token);
        await Ring(stage.Hero, token);
        await Talk("agents_1", Call, token, stage.Hero);

        stage.CloseTheGap();
        using (Run.Hold(forecourt.HideTraffic()))
        using (FilmTheBalloon(stage))
            await Talk(Model("agents_2", Inspection) with
            {
                Blur = .17f, Bystanders = [new(June, Mood.Worried), new(Salt, Mood.Surprised, Inspect), new(Pepper, Mood.Calm, Underline)],
            }, token, stage.Hero, stage.Salt);

        await stage.DepartAgents(token);
        forecourt.Release(Business, _car);
        await Wait.Seconds(1.5, token);
        await Talk("agents_3", Verdict, token, stage.Hero);
        stage.Leave(stage.Hero);
    }

    /// <summary>Behind those who talk about hats.</summary>
    IDisposable FilmTheBalloon(AgentsTutorialContainer stage)
    {
        Run.Hold(Studio.Camera.SetCustomBlendTime(0, SceneCameraType.AgentsScene1, SceneCameraType.AgentsScene));
        Run.Hold(Studio.Camera.SetCustomBlendTime(0, SceneCameraType.AgentsScene, SceneCameraType.AgentsScene1));
        Film(SceneCameraType.AgentsScene, stage.BalloonPoint, AgentsTutorialContainer.Backdrop);
        return R3.Disposable.Create(() =>
        {
            if (!Run.Token.IsCancellationRequested)
                Film(SceneCameraType.AgentsScene1, stage.CameraPoint, Meeting);
        });
    }
}
