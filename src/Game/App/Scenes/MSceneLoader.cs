namespace Game;

/// <summary>Lets one level take the place of another, behind a loading screen.</summary>
public sealed class MSceneLoader(
    Runtime game, Scope root, IReadOnlyList<IGameModule> modules, Whereabouts player, MPrefabLoader levels, RootReloadService reload,
    TransSceneData sceneChange) : IDisposable
{
    static readonly Logger Log = Logger.For<MSceneLoader>();

    /// <summary>The new level is awake, but still covered.</summary>
    public event Action? SceneLoaded;

    public GameplayEntryPoint? Gameplay { get; private set; }
    public bool IsSceneLoading { get; private set; }

    /// <summary>While set, no switch begins. Only a restart lifts it.</summary>
    public bool IsLocked { get; set; }

    /// <summary>To the level that the player has reached.</summary>
    public void LoadNextCoreLevel() => Load(new LevelLoadingFader(root.Get<GameStats>(), root.Get<SoundLibrary>(), root.Find<IRewardLog>())).Detach();

    /// <summary>Takes the player into the level of an event.</summary>
    public void LoadLevelEventLevel(IEventLevel level)
    {
        if (IsSceneLoading)
            return;
        player.Enter(level);
        Load(new LevelEventLoadingFader(level, isReturning: false)).Detach();
    }

    /// <summary>Home to the campaign's level, which is as the player has left it.</summary>
    public void ReturnFromLevelEventLevel()
    {
        if (IsSceneLoading || player.Event is not { } level)
            return;
        player.ComeHome();
        Load(new LevelEventLoadingFader(level, isReturning: true)).Detach();
    }

    /// <summary>The same level again, in another language or with other settings.</summary>
    public void ReloadLevel() => Load(new FadedScreenshotLoadingFader()).Detach();

    internal Task LoadFirstLevel(SceneFader screen) => Load(screen);

    public void Dispose() => Gameplay?.Dispose();

    async Task Load(SceneFader screen)
    {
        if (IsSceneLoading)
            return;
        IsSceneLoading = true;
        var token = root.Linker.Token;
        try
        {
            await WaitWhileLocked(token);
            Gameplay?.PreDispose();
            if (!screen.IsRunning)
            {
                await screen.FadeIn(token);
                // The switch holds up the next picture. Without one more before, the screen would stand half faded until then.
                await Wait.NextFrame(token);
            }
            EndLevel();
            player.Arrive();

            // Nobody sees portraits yet, and drawing each would hold up a frame of the loading level.
            var portraits = root.Get<Portraits>();
            portraits.Enabled = false;

            screen.OnProgressUpdated(.6f);
            await WakeOrder.Run<SwitchStep>(root, token);
            // The level is built on another processor while this one makes the services.
            var level = levels.PreLoadCurrentLevel(token);
            screen.OnProgressUpdated(.9f);
            Gameplay = new(game, root, modules, player);
            await level;
            await Gameplay.Awake();
            // The first picture of a level takes longest, and the player still has something else to look at.
            Gameplay.Services.Get<MCamera>().SwitchWorldCameraTo(this, true);
            await Wait.Frames(1, token);
            game.Scenes.FreeUnused();
            SceneLoaded?.Invoke();
            // The managers over the businesses have their faces when the screen goes.
            portraits.Enabled = true;

            await screen.AnimateLeftParts(token);
            var session = await Greet(Gameplay, token);
            await screen.FadeOut(token);
            Log.Info("The player is in the level");
            await (session ?? Gameplay.Start());
            sceneChange.Reset();
            reload.OnGameplayBooted();
        }
        // A step that is cancelled while the run goes on has failed: nobody else would finish the level.
        catch (Exception exception) when (!root.HasEnded)
        {
            reload.Fail(exception);
        }
        finally
        {
            screen.Clear();
            IsSceneLoading = false;
        }
    }

    /// <summary>Lets the first window take the place of the loading screen, if there is one. The road would flash up between them.</summary>
    /// <returns>The beginning of the session; null if it is still to begin.</returns>
    static async Task<Task?> Greet(GameplayEntryPoint level, CancellationToken token)
    {
        const double patience = .2;
        if (!level.Services.Get<GameStartEventController>().OpensAtOnce)
            return null;
        var (session, ui) = (level.Start(), level.Services.Get<MUI>());
        await Flow.Race(token, isOver => Wait.Until(() => ui.IsRoadLeft, isOver), isOver => Wait.UnscaledSeconds(patience, isOver));
        return session;
    }

    Task WaitWhileLocked(CancellationToken token) => IsLocked ? Wait.Until(() => !IsLocked, token) : Task.CompletedTask;

    void EndLevel()
    {
        if (Gameplay is null)
            return;
        Gameplay.Dispose();
        Gameplay = null;
        Prop.ReleaseUnused();
        // What still moves belonged to the old level.
        game.Tweens.KillAll();
    }
}
