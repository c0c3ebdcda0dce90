namespace Features;

/// <summary>Asks once for a rating, of a player who has finished two levels, and only where there is a page for it.</summary>
sealed class RatingRequest(MRemoteConfig remote, GameStats stats, MUI ui) : IGameStartEvent
{
    const int FirstLevel = 2;

    public GameStartEventType EventType => GameStartEventType.RateUs;

    public Task TryShow(GameStart start, CancellationToken token)
    {
        // Not to a player who has just moved on: the new level has enough to show him.
        if (start.IsInvokedFromAwake && start.IsAwakenOnce || stats.LevelNumber < FirstLevel || PrefsManager.HasKey(ProfileKeys.RatingAsked)
            || remote.GetStringValue(RemoteConfigNames.StoreUrl).Length == 0)
            return Task.CompletedTask;
        PrefsManager.SetInt(ProfileKeys.RatingAsked, 1);
        return ui.ShowWindowByFade<RateUsPopup>(WindowOpenSource.AutoStart).WaitClosed(token);
    }
}
