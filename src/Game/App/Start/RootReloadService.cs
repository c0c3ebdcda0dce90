using LiveOps;

namespace Game;

/// <summary>Starts the game, and starts it anew in place, without closing the window.</summary>
public sealed class RootReloadService(Runtime game, Scope process, IReadOnlyList<IGameModule> modules, TransSceneData sceneChange)
{
    /// <summary>Failures in a row from which on the player is offered our support.</summary>
    const int RetryBeforeSupport = 3;

    static readonly Logger Log = Logger.For<RootReloadService>();

    readonly CancellationToken _end = process.Linker.Token;
    BootstrapScreen? _bootScreen;
    bool _isWanted;
    int _failures;

    /// <summary>The services of this run; none while it is being exchanged.</summary>
    public Scope? Root { get; private set; }

    /// <summary>From the wish to restart until the next run begins.</summary>
    public bool IsReloading { get; private set; }

    /// <summary>Why the game can't go on, while it waits for the player to try again.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>Ends the run and begins another. What the player owns is read again.</summary>
    public void Reload()
    {
        _isWanted = !IsReloading;
        ReloadAsync(null).Detach();
    }

    /// <summary>The game can't go on. What it knows by now may be wrong, so nothing is saved any more until it starts anew.</summary>
    public void Fail(Exception reason)
    {
        if (_isWanted)
        {
            // Another save has arrived while a level woke with the old one. The next run reads it from the start.
            Log.Info("What was loading gives way to the restart: " + reason.Message);
            return;
        }
        Log.Error(reason, $"The game can't go on. User {PrefsManager.UserId}");
        PrefsManager.BlockWriting = true;
        FormerGame.Blame(reason);
        _failures++;
        ReloadAsync(reason).Detach();
    }

    internal void OnGameplayBooted() => _failures = 0;

    /// <summary>Shows the boot screen and all that follows, up to the first level.</summary>
    internal async Task Boot()
    {
        Scope? root = null;
        try
        {
            FormerGame.ReturnIfNeeded();
            Texts.Language = LocalizationService.FindLanguage(game.Host);
            var screen = _bootScreen = new();
            await screen.FadeIn(_end);
            // Making the services takes a moment, in which the player should see something.
            await Wait.Frames(2, _end);
            Log.Info("The boot screen is up");
            screen.OnProgressUpdated(.3f);
            Root = root = process.Child(new(), services =>
            {
                foreach (var module in modules)
                    module.Root(services);
            });
            screen.OfferSupport(root.Get<SupportMail>().TryReport);
            var token = root.Linker.Token;
            await WakeOrder.Run<RootStep>(root, token);
            await WakeOrder.Run<BootStep>(root, token);
            screen.SetVersion(root.Get<FeatureStateRepository>().GetUserExperimentVersion(game.Host.AppVersion));
            await root.Get<MSceneLoader>().LoadFirstLevel(screen);
        }
        catch (Exception exception) when (!(root ?? process).HasEnded)
        {
            Fail(exception);
        }
    }

    async Task ReloadAsync(Exception? reason)
    {
        if (IsReloading)
            return;
        IsReloading = true;
        var cover = new DefaultLoadingFader(atOnce: reason is not null);
        try
        {
            Root?.Find<MSceneLoader>()?.Gameplay?.PreDispose();
            await cover.FadeIn(_end);
            Failure = reason;
            if (reason is not null)
                await cover.AskToRetry(reason, _failures >= RetryBeforeSupport && Root is not null ? Root.Get<SupportMail>().TryReport : null, _end);
            Failure = null;
            End();
            Boot().Detach();
            // From here on the new run may fail too.
            IsReloading = false;
            await cover.FadeOut(_end);
        }
        catch (Exception exception) when (!process.HasEnded)
        {
            Log.Error(exception, "Not even a message can be shown");
            game.Application.Breakdown = reason ?? exception;
        }
        finally
        {
            cover.Clear();
        }
    }

    void End()
    {
        _isWanted = false;
        Root?.Dispose();
        Root = null;
        _bootScreen?.Clear();
        game.Tweens.KillAll();
        sceneChange.Reset();
        PrefsManager.Dispose();
    }
}
