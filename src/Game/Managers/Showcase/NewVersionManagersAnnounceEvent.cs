namespace Game;

/// <summary>Announces the legends who were added later, once, to players who began before that.</summary>
sealed class NewVersionManagersAnnounceEvent(MUI ui, GameStats stats, PlayerVersionRecorder versions) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.NewVersionManagersAnnounce;

    static bool Ended => PrefsManager.GetBool(PrefKeys.NewVersionLegendaryManagersAnnounce);

    /// <summary>Players who began with these legends need no announcement.</summary>
    public void OnAwake()
    {
        if (MLevelStats.IsNewPlayer || !versions.PlayedEarlierVersion)
            End();
    }

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (!start.IsInvokedFromAwake || Ended)
            return;
        ManagerCardConfig[] cards = [.. ManagersConfig.NewLegendaryManagers.Select(id => ManagersConfig.GetCardConfig(id)!)];
        if (!ManagersActivator.Activated)
            End();
        else if (stats.LevelNumber >= cards.Max(card => card.UnlockLevel))
        {
            End();
            await ui.ShowModeledWindowByFade<NewVersionManagersAnnounceScreen, IReadOnlyList<ManagerCardConfig>>(cards, WindowOpenSource.AutoStart)
                .WaitClosed(token);
        }
    }

    static void End() => PrefsManager.SetBool(PrefKeys.NewVersionLegendaryManagersAnnounce, true);
}
