using System.Numerics;
using Events;
using Robot;

namespace Game.Tests;

/// <summary>Plays the whole game as a new player would: with a finger, on what can be seen.</summary>
sealed class Newcomer : IDisposable
{
    readonly Hand _hand = new();
    readonly RemoteServer _server = new();
    readonly ErrorLog _log = new();

    /// <param name="features">Modules that are added to the game's own. An <see cref="IStandIn"/> replaces one of them.</param>
    public Newcomer(IKeyValueStore? save = null, params IGameModule[] features)
    {
        save ??= new MemoryStore();
        // A player on a later level already knows the managers there.
        if (!save.Has(PrefKeys.NewCardsShownLevel))
            save.SetInt(PrefKeys.NewCardsShownLevel, save.GetInt(PrefKeys.LevelNumber));
        var modules = GameModules.In().Where(module => !features.OfType<IStandIn>().Any(feature => feature.Module == module.GetType().Name));
        Game = new(save, seed: 1, modules: [.. modules, _server, .. features], isWatched: false);
        Game.Runtime.Input.Source = _hand;
        Game.EnterLevel();
        Game.Play(1);
    }

    /// <summary>The save of a player who has reached this level.</summary>
    public static MemoryStore SaveOn(int level)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, level);
        return save;
    }

    public GameHost Game { get; }
    public MUI Ui => Get<MUI>();
    public LevelStats Level => Get<MLevelStats>().Stats;

    /// <summary>The text of the tip on the screen.</summary>
    public string Tip => Ui.Overlay.All<SpammedTip>(includeInactive: false).Single().Node.All<Label>().Single().Text;

    public T Get<T>() where T : notnull => Game.Level!.Get<T>();

    public BuildingComponent Business(int number) =>
        Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().Single(building => building.Building.StationIndex == number);

    /// <inheritdoc cref="OwnBackend.Begin"/>
    public LiveEvent Begin(string kind) => OwnBackend.Begin(Game, kind);

    public T? Open<T>() where T : Window => Ui.OpenedWindows.OfType<T>().SingleOrDefault();

    /// <summary>Taps a place in the world, after moving the camera there.</summary>
    public void Tap(Vector3 place)
    {
        var camera = Get<MCamera>();
        camera.CameraMover.SetTo(place);
        Game.Play(.1);
        var pixel = camera.WorldCamera.WorldToScreen(place);
        Touch(new(pixel.X, pixel.Y), 0);
    }

    public void Tap(string text) => Hold(text, 0);
    public void Tap(Node node) => Touch(Hand.PlaceOf(node.Rect), 0);

    /// <summary>Taps twice, so quickly that nobody could have read what has opened.</summary>
    public void TapTwice(Node node)
    {
        var place = Hand.PlaceOf(node.Rect);
        for (var tap = 0; tap < 2; tap++)
        {
            _hand.Press(place);
            Game.Runtime.Step();
            _hand.Release();
            Game.Play(.12);
        }
    }

    public void Press(Key key)
    {
        _hand.State.Keys[key] = true;
        Game.Runtime.Step();
        _hand.State.Keys[key] = false;
        Game.Play(1);
    }

    /// <summary>Waits until a window opens. Announcements of events and offers that come before it are closed.</summary>
    public T WaitFor<T>() where T : Window
    {
        for (var second = 0; second < 60 && Open<T>() is null; second++)
        {
            if (Ui.OpenedWindows is [.., AnnouncePopup { IsClosing: false } or { IsClosing: false, Queue.Urgency: Urgency.Offer }])
                Ui.OpenedWindows[^1].CloseByFade();
            Game.Play(1);
        }
        Game.Play(3);
        return Open<T>() ?? throw new InvalidOperationException($"{typeof(T).Name} doesn't open, but {string.Join(", ", Ui.OpenedWindows.Select(window => window.GetType().Name))}.");
    }

    /// <summary>Keeps a finger on the button with this text.</summary>
    public void Hold(string text, double seconds)
    {
        var button = Ui.Canvas.Node.All<Button>().LastOrDefault(button => button.IsRunning && button.Node.All<Label>().Any(label => label.Text == text))
            ?? throw new InvalidOperationException(
                $"Nothing on the screen says {text}. Open: {string.Join(", ", Ui.OpenedWindows.Select(window => window.GetType().Name))}");
        Touch(Hand.PlaceOf(button.Rect), seconds);
    }

    /// <summary>Taps through everything that the game shows by itself.</summary>
    public void HearTheNews()
    {
        new Pupil(Game).Attend();
        Game.Runtime.Input.Source = _hand;
        Game.Play(1);
    }

    /// <summary>Taps on until no chest is left on the screen.</summary>
    public void OpenChests()
    {
        // At the start of a visit, the first chest waits until what came while the player was away has landed.
        Patience.Until(() => Open<WhileAway>() is null && !Get<RewardAnimator>().IsFlying, () => Game.Play(.1), 60);
        Game.Play(.5);
        Patience.Until(() => Next() is null, () => Tap(Next()!), 200);

        Button? Next() => Open<ManagerChestOpenScreen>()?.OpenButton ?? Open<LootBoxScreen>()?.ClickHandler;
    }

    /// <summary>Completes and collects all quests of the level.</summary>
    public void CollectQuests()
    {
        var quests = Get<MLevelQuest>();
        for (var round = 0; !quests.Chapters.MaxChapterReached; round++)
        {
            Assert.True(round < 60, "The quests don't come to an end.");
            Patience.Until(() => quests.QuestPresenter.ShownQuests is [], () =>
            {
                var quest = quests.QuestPresenter.ShownQuests[0];
                quest.ForceComplete();
                quests.QuestPresenter.Claim(quest);
            }, quests.Quests.Count);

            Game.Play(2);
            if (!Get<LootBoxOpener>().IsFree)
                OpenChests();
        }
    }

    /// <summary>The clock jumps, also backwards, while the game stays open.</summary>
    public void Pass(TimeSpan time) => ((SimulatedTime)Game.Runtime.Clock.Provider).Advance(time);

    /// <summary>Puts the game aside and comes back later.</summary>
    public void GoAway(double hours)
    {
        Game.Runtime.Application.Pause();
        Pass(TimeSpan.FromHours(hours));
        Game.Runtime.Application.Resume();
    }

    /// <summary>Changes remote values, and loads the level again, so that it uses them.</summary>
    public void Serve(params (string Key, object Value)[] values)
    {
        foreach (var (key, value) in values)
            _server.Values[key] = value;
        Get<MRemoteConfig>().RefreshAsync();
        Reload();
    }

    public void Reload()
    {
        Get<MSceneLoader>().ReloadLevel();
        Game.EnterLevel();
        Game.Play(.2);
    }

    /// <summary>Closes a window with its close button.</summary>
    public void Close<T>() where T : Window => Tap(Open<T>()!.Node.All<WindowFrame>().Single().CloseButton);

    /// <summary>If the test has failed, it also shows which errors the game has logged.</summary>
    public void Dispose()
    {
        Game.Dispose();
        _log.Dispose();
        foreach (var error in _log.Errors)
            TestContext.Current.TestOutputHelper?.WriteLine(error);
    }

    void Touch(Vector2 pixels, double seconds)
    {
        _hand.Press(pixels);
        Game.Runtime.Step();
        Game.Play(seconds);
        _hand.Release();
        Game.Play(.7);
    }
}

/// <summary>A module of the test that replaces one of the game's.</summary>
interface IStandIn : IGameModule
{
    /// <summary>The name of the replaced module.</summary>
    string Module { get; }
}
