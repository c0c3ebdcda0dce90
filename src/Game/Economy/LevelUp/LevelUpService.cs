namespace Game;

/// <summary>Moves the player on to the next level. Whoever calls it loads that level then.</summary>
public sealed class LevelUpService(GameStats stats, TransSceneData sceneChange, Scope level)
{
    static readonly string[] OncePerLevel = [PrefKeys.MGameFirstSession, PrefKeys.SpaceInvadersZoomedOnLevel, PrefKeys.FlashTrapZoomedOnLevel];

    /// <summary>The current level is finished.</summary>
    public void LevelUp()
    {
        var next = stats.LevelNumber + 1;
        sceneChange.IsFromLevelUp = true;
        PrefsManager.Together(() =>
        {
            if (Campaign.State(next) != Campaign.State(next - 1))
                stats.SetNextStateNumber((int)Campaign.State(next));
            OnLevelUppedTo(next);
        });
    }

    /// <summary>Moves the player to any level. The state of the old one is deleted in the same save, so that a killed game is never between two levels.</summary>
    public void OnLevelUppedTo(int number) => PrefsManager.Together(() =>
    {
        stats.SetLevelNumber(number);
        PrefsManager.SetInt(PrefKeys.OverallLevelNumber, stats.OverallLevelNumber == 0 ? number : stats.OverallLevelNumber + 1);
        foreach (var key in OncePerLevel)
            PrefsManager.DeleteKey(key);
        WakeOrder.Run<LevelUpStep>(level, level.Linker.Token).Detach();
    });
}
