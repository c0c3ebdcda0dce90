using static Game.PrefKeys;

namespace Game;

/// <summary>What the player has seen of each state's story. When the campaign comes round to a state again, its story is told anew.</summary>
public static class StateTutorials
{
    /// <summary>For each state, the story that is cleared when the player leaves it: that of the state before, which comes round again after the next.</summary>
    static readonly string[][] ClearedOnLeaving =
    [
        [
            CaliforniaLevel1TutorialEnded, CaliforniaLevel2PreTutorialEnded, CaliforniaLevel2MainTutorialEnded,
            CaliforniaLevel3PreTutorialEnded, CaliforniaLevel3MainTutorialEnded, CaliforniaLevel4PreTutorialEnded,
            CaliforniaLevel4MainTutorialEnded, CaliforniaLevel5PreTutorialEnded, CaliforniaLevel5MainTutorialEnded,
            CaliforniaLevel6PreTutorialEnded, CaliforniaLevel6MainTutorialEnded,
            CaliforniaMapBattlePassRewardsKey, CaliforniaMapBattlePassEliteRewardsKey, CaliforniaMapCollectedRewards,
        ],
        [
            StartTutorial1Ended, VaultTutorial0Ended, GirlTutorialEnded, BadFuelTutorialEnded, AgentsTutorialEnded,
            FakeWorkersTutorialEnded, PreArrestTutorialEnded, ArrestTutorialEnded, OregonTransitionTutorialEnded,
            NevadaMapBattlePassRewardsKey, NevadaMapBattlePassEliteRewardsKey, EvidenceCollectedRewards, OpenedEvidence,
        ],
        [
            OregonLevel1TutorialEnded, OregonLevel2DumpTutorialEnded, OregonLevel2BannerTutorialEnded,
            OregonLevel3PreTutorialEnded, OregonLevel3MainTutorialEnded, OregonLevel4PreTutorialEnded,
            OregonLevel4MainTutorialEnded, OregonLevel5PreTutorialEnded, OregonLevel5MainTutorialEnded,
            OregonLevel6PreTutorialEnded, OregonLevel6MiddleTutorialEnded, OregonLevel6MainTutorialEnded,
            OregonMapBattlePassRewardsKey, OregonMapBattlePassEliteRewardsKey, OregonMapCollectedRewards,
        ],
    ];

    /// <summary>The player has met Lily, in this round or an earlier one.</summary>
    public static bool KnowsLily => PrefsManager.GetBool(GirlTutorialEnded) || PrefsManager.GetInt(LastFinishedStateIndex) > 0;

    /// <summary>The card of whoever keeps the books and minds the till: Lily, or Winston until she has come to town.</summary>
    public static string Bookkeeper => KnowsLily ? ManagersConfig.LilyCardID : ManagersConfig.WinstonCardID;

    /// <param name="state">The state that the player leaves.</param>
    public static void ResetTutorialPrefs(int state)
    {
        foreach (var key in ClearedOnLeaving.ElementAtOrDefault(state) ?? [])
            PrefsManager.DeleteKey(key);
    }

    /// <param name="state">The state that the player enters. Its story begins, whichever way has led him there.</param>
    public static void BeginStory(int state) => ResetTutorialPrefs((state + 1) % ClearedOnLeaving.Length);

    public static void ResetAllTutorialPrefs()
    {
        for (var state = 0; state < ClearedOnLeaving.Length; state++)
            ResetTutorialPrefs(state);
    }
}
