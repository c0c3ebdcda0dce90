using Shared;
using Engine;
using Game;
using Stories;

namespace Robot;

/// <summary>A game in which one scene of the story is about to come, at a business in full swing and with no lesson in its way.</summary>
public sealed class Screening : IDisposable
{
    /// <summary>The names of the scenes on the command line.</summary>
    public static readonly IReadOnlyDictionary<string, (int Level, string Key)> Scenes = new Dictionary<string, (int, string)>
    {
        ["victor"] = (0, PrefKeys.StartTutorial1Ended), ["garbage"] = (0, PrefKeys.VaultTutorial0Ended),
        ["girl"] = (1, PrefKeys.GirlTutorialEnded), ["bad-fuel"] = (2, PrefKeys.BadFuelTutorialEnded),
        ["agents"] = (3, PrefKeys.AgentsTutorialEnded), ["fake-workers"] = (4, PrefKeys.FakeWorkersTutorialEnded),
        ["pre-arrest"] = (5, PrefKeys.PreArrestTutorialEnded), ["arrest"] = (5, PrefKeys.ArrestTutorialEnded),
        ["nobody-calls"] = (5, PrefKeys.OregonTransitionTutorialEnded), ["wrong-turn"] = (0, WrongTurn.Ended),
        ["sunny-side"] = (6, PrefKeys.OregonLevel1TutorialEnded), ["rest-of-the-fish"] = (7, PrefKeys.OregonLevel2DumpTutorialEnded),
        ["sold"] = (7, PrefKeys.OregonLevel2BannerTutorialEnded), ["june-thinks"] = (8, PrefKeys.OregonLevel3PreTutorialEnded),
        ["say-cheese"] = (8, PrefKeys.OregonLevel3MainTutorialEnded), ["stop-rustling"] = (9, PrefKeys.OregonLevel4PreTutorialEnded),
        ["bring-your-own-tree"] = (9, PrefKeys.OregonLevel4MainTutorialEnded), ["four-ounces"] = (10, PrefKeys.OregonLevel5PreTutorialEnded),
        ["the-forest-leaves"] = (10, PrefKeys.OregonLevel5MainTutorialEnded), ["we-have-had-training"] = (11, PrefKeys.OregonLevel6PreTutorialEnded),
        ["it-was-his-name"] = (11, PrefKeys.OregonLevel6MiddleTutorialEnded), ["the-bill"] = (11, PrefKeys.OregonLevel6MainTutorialEnded),
        ["a-dear-old-man"] = (12, PrefKeys.CaliforniaLevel1TutorialEnded), ["the-trailer-leaves"] = (13, PrefKeys.CaliforniaLevel2PreTutorialEnded),
        ["the-hole-is-whistling"] = (13, PrefKeys.CaliforniaLevel2MainTutorialEnded), ["a-letter-from-above"] = (14, PrefKeys.CaliforniaLevel3PreTutorialEnded),
        ["hello-hat"] = (14, PrefKeys.CaliforniaLevel3MainTutorialEnded), ["dusty-drips"] = (15, PrefKeys.CaliforniaLevel4PreTutorialEnded),
        ["thursday"] = (15, PrefKeys.CaliforniaLevel4MainTutorialEnded), ["eleven-miles"] = (16, PrefKeys.CaliforniaLevel5PreTutorialEnded),
        ["torches"] = (16, PrefKeys.CaliforniaLevel5MainTutorialEnded), ["grease"] = (17, PrefKeys.CaliforniaLevel6PreTutorialEnded),
        ["in-the-lining"] = (17, PrefKeys.CaliforniaLevel6MainTutorialEnded),
    };

    readonly string _key;

    /// <param name="isReplay">Whether the player has seen the state before, and so may skip.</param>
    public Screening(string scene, bool isReplay = false, bool isWatched = false, int seed = 1, IKeyValueStore? save = null)
    {
        save ??= new MemoryStore();
        _key = Scenes[scene].Key;
        var level = Scenes[scene].Level;
        var state = (int)Campaign.State(level);
        save.SetInt(PrefKeys.LevelNumber, level);
        save.SetInt(PrefKeys.StateNumber, state);
        save.SetBool(PrefKeys.HasSceneReplay, true);
        save.SetInt(PrefKeys.LastFinishedStateIndex, isReplay ? state + 1 : state);
        foreach (var (_, key) in Scenes.Values.Where(other => other.Key != _key))
            save.SetBool(key, true);
        Game = new(save, seed: seed,
            modules: [.. GameModules.In().Where(module => module is not ITutorialModule or StoryModule), .. _key == WrongTurn.Ended ? [new WrongTurn.Module()] : Array.Empty<IGameModule>()],
            isWatched: isWatched, withTutorials: true);
        Pupil = new(Game);
        Game.EnterLevel();
    }

    public GameHost Game { get; }
    public Pupil Pupil { get; }
    public StoryScene Scene => Get<BaseTutorialService>().Tutorials.OfType<StoryScene>().Single(scene => scene.TutorialKeyString == _key);

    /// <summary>The business at which the scene plays.</summary>
    public WaystallBuilding Business => BusinessAt(Scene.Place);

    /// <summary>The button that skips the scene. None while it can't be pressed.</summary>
    public Button? SkipButton =>
        Get<MUI>().OpenedWindows.OfType<SkipTutorialWindow>().FirstOrDefault()?.Node.All<Button>().FirstOrDefault(button => button.CanClick);

    public T Get<T>() where T : notnull => Game.Level!.Get<T>();

    /// <summary>Hires, upgrades and collects until the scene begins.</summary>
    /// <param name="meanwhile">What the player does when the scene is due.</param>
    public void PlayUpToIt(int workers = 3, Action? meanwhile = null)
    {
        var (stats, awaited) = (Get<MLevelStats>().Stats, BusinessAt(Scene.TutorialStationIndex).Station);
        if (Scene.TutorialStationLevel < 2)
        {
            // Some scenes come by themselves, before there is any business or with the first.
            if (Scene.TutorialStationLevel == 1)
                Open(workers);
            Work(() => !Scene.IsNotEnded);
            return;
        }
        Pupil.Attend();
        // Somebody may be watching, and then the neighbours are built, too.
        for (var earlier = 0; Game.Runtime.Display.IsWatched && earlier < Scene.TutorialStationIndex; earlier++)
            stats.SetStationLevel(BusinessAt(earlier).Station, 10);
        if (Scene is not OregonTransitionTutorial)
            stats.SetStationLevel(awaited, Scene.TutorialStationLevel - 1);
        Open(workers);
        Work(() => Game.Runtime.Clock.RealTime > 18);
        if (Scene is OregonTransitionTutorial)
            Finish();
        else
            stats.SetStationLevel(awaited, Scene.TutorialStationLevel);
        if (Scene is GirlTutorial)
            stats.SetStarsLevelIndex(stats.StarsLevelIndex.CurrentValue + 1);
        meanwhile?.Invoke();
        Work(() => !Scene.IsNotEnded);
    }

    /// <summary>Opens the scene's business, with a crew and room for guests.</summary>
    public void Open(int workers = 3)
    {
        if (!Business.Building.IsOpen)
            Get<MLevelStats>().Stats.SetStationLevel(Business.Station, 1);
        Get<MLevelStats>().Stats.AddVisitors(2);
        Hire(workers);
    }

    /// <summary>Builds and collects everything on the level, with money that the player is given.</summary>
    public void Finish()
    {
        foreach (var business in Get<Infos>().All<WaystallBuilding>())
        {
            Get<MLevelStats>().Stats.SetStationLevel(business.Station, Get<LevelBalanceService>().BalanceConfig.MaxBuildingsLevel);
            Hire(business, business.Building.OpenStations);
        }
        var quests = Get<MLevelQuest>();
        Work(() =>
        {
            foreach (var quest in quests.QuestPresenter.ShownQuests.ToArray())
            {
                quest.ForceComplete();
                quests.QuestPresenter.Claim(quest);
            }
            return Get<LevelExit>().IsDone.CurrentValue;
        });
    }

    /// <summary>Adds workers who weren't bought, and so aren't saved.</summary>
    public void Hire(int workers) => Hire(Business, workers);

    void Hire(WaystallBuilding business, int workers)
    {
        for (var i = 0; i < workers; i++)
            Get<MLevelStats>().Stats.AddEmployee(business.Station, i);
        foreach (var box in business.Node.All<BuildingBoxUI>().ToArray())
            box.ForceClick();
    }

    /// <summary>Collects money and closes windows until something is done, for two minutes at most.</summary>
    public void Work(Func<bool> isDone)
    {
        for (var end = Game.Runtime.Clock.RealTime + 120; !isDone();)
        {
            if (Game.Runtime.Clock.RealTime > end)
                throw new TimeoutException($"The player waits in vain at level {Business.Building.ReactiveCurrentLvl.CurrentValue}, with {Business.Visitors} cars. "
                    + $"Open: {string.Join(", ", Get<MUI>().OpenedWindows.Select(window => window.GetType().Name))}");
            foreach (var business in Get<Infos>().All<WaystallBuilding>())
                Get<SStationIncome>().ForceHandCollect(business);
            Pupil.Step();
        }
    }

    public void Dispose() => Game.Dispose();

    WaystallBuilding BusinessAt(int number) => Get<Infos>().All<WaystallBuilding>().Single(business => business.Site.Number == number);
}
