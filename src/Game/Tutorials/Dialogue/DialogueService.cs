namespace Game;

/// <summary>Plays talks for tutorials and scenes. It first waits for stars that fly and chests that open.</summary>
public sealed class DialogueService(MUI ui, IEnumerable<StarsUIAnimator> flights, LootBoxOpener chests)
{
    /// <summary>Null on the level of an event.</summary>
    readonly StarsUIAnimator? _stars = flights.Only();

    /// <summary>Ends when the player has read it all. Cancelling closes the screen.</summary>
    /// <param name="actors">Those of the speakers who also stand in the level.</param>
    public async Task PlayAsync(PlayerDialogueScreenModel talk, CancellationToken token, params SceneCharacter[] actors)
    {
        if (_stars is { HasPendingStarFlights: true })
            await _stars.WaitForStarFlightsAsync(token);
        while (chests.IsActive)
            await Wait.NextFrame(token);
        var screen = ui.GetWindow<PlayerDialogueScreen>();
        await screen.WaitClosed(token);
        token.ThrowIfCancellationRequested();
        // The small windows beside the road would stand behind whoever speaks.
        foreach (var window in ui.OpenedWindows.OfType<PoolableWindow>().ToArray())
            window.CloseByFade();
        using var binder = new DialogueSceneBinder(screen, actors);
        using var stage = ui.GetWindow<GameScreen>().Hide();
        screen.OpenByFade(talk);
        try
        {
            await screen.WaitClosed(token);
        }
        catch (OperationCanceledException) when (screen.Exists())
        {
            screen.SkipAllDialogues();
            throw;
        }
    }

    /// <summary>The hero explains something, a line for each key. The first key names the talk.</summary>
    public Task HeroSaysAsync(CancellationToken token, params string[] keys) =>
        PlayAsync(new(keys[0], [.. keys.Select(key => new DialogueLine(PlayerDialogueConfig.HeroLeft, key))]), token);
}
