namespace Features;

/// <summary>Leads to any place of the road.</summary>
sealed class CampaignPage(LevelUpPresenter levelUp, QueuedEventsController queue, GameStats stats, PrefComposer composer, RootReloadService game) : IDebugPage
{
    public string Name => "Campaign";

    [DebugAction("Go to level", "Counted from 1, through all rounds. What belongs to this level is left behind.")]
    void GoTo(int level) => Load(Math.Max(level, 1) - 1);

    [DebugAction("Next level", "As if this one were done, with its rewards. As soon as the screen is free.")]
    void Next() => queue.AddEvent(new(Urgency.Page, _ => levelUp.LevelUp()));

    [DebugAction("Level before")]
    void Before()
    {
        if (stats.LevelNumber > 0)
            Load(stats.LevelNumber - 1);
    }

    /// <summary>Keeps the account: the backend would take a new one for that of a player who has lost his save, and give the old game back.</summary>
    [DebugAction("Begin the whole game anew", "Only the player's account is left, and there is no way back.")]
    void BeginAnew()
    {
        PrefsManager.BlockWriting = true;
        foreach (var key in composer.AllKeys.Keys.Where(key => key != PrefKeys.Guid))
            PrefsManager.Device.Delete(key);
        PrefsManager.ForceSave();
        game.Reload();
    }

    void Load(int number) => levelUp.LoadNewLevel(number, Campaign.State(number));
}
