namespace Features;

/// <summary>Advises the player once to write down his spare key, as soon as he has something to lose.</summary>
sealed class SpareKeyAdvice(LiveOpsService online, CarefulGift gift, GameStats stats, MUI ui) : IGameStartEvent
{
    const int FirstLevel = 2;

    public GameStartEventType EventType => GameStartEventType.SpareKey;

    public Task TryShow(GameStart start, CancellationToken token)
    {
        if (!online.IsActive || !online.IsHosted || gift.IsGiven || stats.OverallLevelNumber < FirstLevel || PrefsManager.GetBool(ProfileKeys.SpareKeyAdvised))
            return Task.CompletedTask;
        PrefsManager.SetBool(ProfileKeys.SpareKeyAdvised, true);
        return ui.ShowWindowByFade<SpareKeyPopup>(WindowOpenSource.AutoStart).WaitClosed(token);
    }
}
