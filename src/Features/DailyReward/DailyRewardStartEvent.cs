namespace Features;

/// <summary>Shows the daily reward when the player comes to play, once a day, as long as he hasn't taken it.</summary>
sealed class DailyRewardStartEvent(DailyRewardService daily, Visits visits, MUI ui) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.DailyReward;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (!daily.CanClaim || PrefsManager.GetInt(DailyRewardKeys.DailyRewardShownOn) >= visits.Day)
            return;
        PrefsManager.SetInt(DailyRewardKeys.DailyRewardShownOn, visits.Day);
        await ui.ShowWindowByFade<DailyRewardScreenV2>(WindowOpenSource.AutoStart).WaitClosed(token);
    }
}
