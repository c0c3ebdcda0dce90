namespace Game;

/// <summary>
/// The opening: the hero arrives, and the player builds her gas station, takes its first money, upgrades it and hires a worker.
/// It is told once. Players who leave in the middle come back to an ordinary level.
/// </summary>
public sealed partial class StartTutorial(
    BaseTutorialService tutorials, PendingOpening opening, MLevelStats levelStats, ICurrentLevel current, MUI ui, MCamera camera,
    StartScreenPresenter welcome, DialogueService dialogues, DialogueBubbleController bubbles, SCarsSpawner cars, SStationIncome income,
    UpgradeMenuButton upgradesTab, SUnpackingV1 boxes, LessonQuests quests, QueuedUIMediator windows, MAnalytics analytics)
    : QueuedTutorial(tutorials, PrefKeys.StartTutorial0Ended, Urgency.FirstScene)
{
    /// <summary>How far out the view stands during the lessons and after them, from 0 to 1.</summary>
    const float Zoom = .05f, PlayingZoom = .4f;

    /// <summary>Views from low beside the road, on the ride and on the hero.</summary>
    static readonly SceneShot Ride = new(52, 21, -20), Portrait = new SceneShot(24, 10).AboveTalk;

    BuildingComponent _station;
    StartTutorialContainer _container;
    IDisposable _hiddenScreen, _settings;
    Guide _guide;

    protected override bool KeepsScreen => true;

    Hero Hero => _container.Hero;

    public override void Subscribe()
    {
        if (opening.IsPending)
            SetStage();
        else
            End();
    }

    public override void DebugForcePlay() => SetStage();

    /// <summary>Sets the stage at once, behind the loading screen. The script follows when its turn has come.</summary>
    void SetStage()
    {
        _station = current.Level.BuildingOf(current.Level.Sites[0].Plot.Business);
        Run.Undo(() => levelStats.Stats.CheckForTutorial(false));
        Run.Take(() => _station.OnlyStep = BuildingUIType.None, () => _station.OnlyStep = null);
        Run.Hold(_container = new(current.Level, _station.Business));
        Run.LockCamera();
        Run.HideInvestor();
        _hiddenScreen = Run.HideGameScreen(immediate: true);
        camera.CameraMover.SetTo(_container.CameraTarget, Zoom);
        Run.Take(() => camera.SetSceneCamera(_container.Lift, Ride, seconds: 0), () => camera.SetMainCamera());
        CreateEvent();
    }

    protected override async Task Play(CancellationToken token)
    {
        End();
        Run.LockInterstitials();
        _guide = Run.Guide(typeof(UIBuildingWindow), typeof(LevelUpgradeScreen));
        var screen = ui.GetWindow<GameScreen>();
        var hiddenBar = Run.Hold(screen.HideBottomPanel());

        await Arrive(token);
        await Build();
        Report(TutorialKey.FirstStationUnlocked);

        await Wait.Seconds(1.5, token);
        cars.SpawnCar();
        camera.SetSceneCamera(_container.BesideBetsy, Portrait, seconds: 0);
        await dialogues.PlayAsync(new("start_tutor_1", new DialogueLine(PlayerDialogueConfig.HeroLeft, "HeroDialogueText0", Mood.Happy, PlayerDialogueAnimation.Waving))
            { Blur = 0 }, token, Hero);
        camera.SetMainCamera(seconds: 1);
        _hiddenScreen.Dispose();
        _settings = _guide.Allow(screen.SettingsButton.Node);
        Run.Hold(windows.LetPass(typeof(SettingsPopup)));
        await ServeFirstVisitor(token);
        await PresentQuests();
        await CollectIncome();
        await quests.LeadToClaim(_guide, "hint_first_quest");
        Report(TutorialKey.FirstQuestClaimed);

        // Time for the reward to fly, and for the next quest to come.
        await Wait.Seconds(2.5, token);
        await Upgrade();
        Report(TutorialKey.FirstStationUpgraded);
        await quests.LeadToClaim(_guide, "hint_second_quest");
        Report(TutorialKey.SecondQuestClaimed);

        bubbles.SayAsync(Hero.DialoguePoint, "HeroBubbleText2", 5, token).Detach();
        await Wait.Seconds(3, token);
        hiddenBar.Dispose();
        await Hire();
        await Unpack();
        await HandOver(token);
    }

    async Task Arrive(CancellationToken token)
    {
        var ride = _container.LaunchHeroCar(token);
        await welcome.PlayAsync(token);
        await ride;
        await _container.ShowHero(token);
        var thanks = bubbles.SayAsync(Hero.DialoguePoint, "HeroBubbleText0", 3, token);
        await Wait.Seconds(1.5, token);
        camera.SetMainCamera();
        _container.MoveHeroCarAway(token).Detach();
        await thanks;
    }

    async Task ServeFirstVisitor(CancellationToken token)
    {
        Greet().Detach();
        using (Run.Hold(_container.PutHeroToWork()))
            await _guide.Expect(() => income.CanCollectSafe(_station.Station.Type), seconds: 60);

        async Task Greet()
        {
            await Wait.Seconds(2, token);
            await bubbles.SayAsync(Hero.DialoguePoint, "HeroBubbleText1", 4, token);
        }
    }

    /// <summary>For the event log this is a talk, although June stays small beside the quest.</summary>
    async Task PresentQuests()
    {
        var start = Runtime.Current.Clock.Time;
        await _guide.Explain(quests.ActivePanel!, "HeroDialogueText9");
        analytics.OnDialogueCompleted("start_tutor_2", lines: 1, taps: 1, Runtime.Current.Clock.Time - start);
    }

    /// <summary>The worker takes over, and the traffic begins.</summary>
    async Task HandOver(CancellationToken token)
    {
        // Nothing is left to learn, and the reward for hiring him is due.
        _guide.Allow(quests.ActivePanel!);
        levelStats.Stats.CheckForTutorial(false);
        var worker = _station.Business.UniqueEmployees[0].CharacterInfo;
        await Task.WhenAll(_container.HideHero(token), bubbles.SayAsync(worker.DialoguePoint, "WorkerBubbleText0", 4, token));
        await camera.CameraMover.AnimateToT(_container.CameraTarget, PlayingZoom, 1);
    }
}
