namespace Features;

/// <summary>Leads to any place of the road.</summary>
sealed class CampaignPage(LevelUpPresenter levelUp, GameStats stats, RootReloadService game) : IDebugPage
{
    public string Name => "Campaign";

    [DebugAction("Go to level", "Counted from 1, through all rounds. What belongs to this level is left behind.")]
    void GoTo(int level) => Load(Math.Max(level, 1) - 1);

    [DebugAction("Next level", "As if this one were done, with its rewards.")]
    Task Next() => levelUp.LevelUp();

    [DebugAction("Level before")]
    void Before() => Load(Math.Max(stats.LevelNumber - 1, 0));

    [DebugAction("Begin the whole game anew", "Nothing of the player is left, and there is no way back.")]
    void BeginAnew()
    {
        PrefsManager.BlockWriting = true;
        foreach (var key in PrefKeys.All)
            PrefsManager.Device.Delete(key.Name);
        PrefsManager.ForceSave();
        game.Reload();
    }

    void Load(int number) => levelUp.LoadNewLevel(number, Campaign.State(number));
}
