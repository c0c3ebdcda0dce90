namespace Features;

/// <summary>Shows the daily reward whenever the game is opened, until the player has taken it.</summary>
sealed class DailyRewardStartEvent(DailyRewardService daily, MUI ui) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.DailyReward;
    public bool IsSure(GameStart start) => start is { IsInvokedFromAwake: true, IsAwakenOnce: false } && daily.CanClaim;

    public Task TryShow(GameStart start, CancellationToken token) => IsSure(start)
        ? ui.ShowWindowByFade<DailyRewardScreenV2>(WindowOpenSource.AutoStart).WaitClosed(token) : Task.CompletedTask;
}

/// <summary>A module of its own, so that games in which a level is played at once can leave it out.</summary>
sealed class DailyRewardStartModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Single<DailyRewardStartEvent>(typeof(IGameStartEvent));
}
