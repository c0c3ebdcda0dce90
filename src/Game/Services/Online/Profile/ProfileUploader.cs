using LiveOps;

namespace Game;

/// <summary>Sends the player's progress to the backend: soon after the start, every minute, after a purchase or a letter, and when he leaves.</summary>
sealed class ProfileUploader(PrefComposer profiles, SentGame sent, Runtime game, Linker run) : IDisposable
{
    static readonly Logger Log = Logger.For<ProfileUploader>();

    const double FirstDelay = 5, Interval = 60;

    LiveOpsProvider? _client;
    Dictionary<string, string> _accepted = [];

    public async Task RunAsync(LiveOpsProvider client)
    {
        run.Token.ThrowIfCancellationRequested();
        _client = client;
        // After all that listens to the pause: else the game could end before a player's last points in a race are sent.
        game.Application.Save = OnPaused + game.Application.Save;
        // A game that was sent before must not pass for one that holds the gift of a letter claimed meanwhile.
        client.Mailbox.Changed += UploadSoon;
        for (var delay = FirstDelay; ; delay = Interval)
        {
            await Wait.RealSeconds(delay, run.Token);
            Upload(client.Profile.SaveUserProfileAsync).Detach();
        }
    }

    /// <summary>Sends the progress a frame later, when all that belongs to the current moment has been saved.</summary>
    public void UploadSoon() => UploadNextFrame().Detach();

    public void Dispose()
    {
        game.Application.Save -= OnPaused;
        _client?.Mailbox.Changed -= UploadSoon;
        // Windows that end with the game may still give their rewards. The backend's save has the promise of these, so they aren't progress.
        if (game.Application.IsPaused && sent.IsResting && !PrefsManager.BlockWriting)
            sent.Note(profiles.GetAllSavedData(), sent.Now);
    }

    async Task UploadNextFrame()
    {
        await Wait.NextFrame(run.Token);
        if (_client is not null)
            await Upload(_client.Profile.SaveUserProfileAsync);
    }

    void OnPaused()
    {
        // The times of play are written only with a batch.
        PrefsManager.ForceSave();
        (game.Application.Farewell = Upload(_client!.Profile.SaveUserProfileNowAsync, withClocks: true)).Detach();
    }

    /// <summary>
    /// Sends the game, unless the backend has it already or another one is about to replace it. One that has just come isn't sent before it has opened
    /// a level: the backend would take it for this machine's, and let the former game replace it unasked.
    /// </summary>
    async Task Upload(Func<byte[], Task<bool>> send, bool withClocks = false)
    {
        if (PrefsManager.BlockWriting || FormerGame.IsKept)
            return;
        try
        {
            _client!.Trigger.SaveState();
        }
        catch (Exception error)
        {
            // Offers and events are the backend's own; the player's progress doesn't wait for them.
            Log.Error(error, "The state of offers and events can't be saved");
        }
        var (saved, moment) = (profiles.GetAllSavedData(), sent.Now);
        var changed = saved.Except(_accepted).Concat(_accepted.Except(saved));
        if (!changed.Any(value => withClocks || !SentGame.Clocks.Contains(value.Key)))
            return;

        // Until the answer, nobody knows what the backend has.
        _accepted = [];
        if (!await send(profiles.MakeProfile()))
            return;
        _accepted = saved;
        PrefsManager.Device.SetString(PrefKeys.LastCloudTimestamp, game.Clock.UtcNow.ParseForSaves());
        sent.Note(saved, moment);
    }
}
