namespace OldSaves;

/// <summary>Earlier versions saved all quests in one list. Today those that are over have one of their own.</summary>
static class OldQuestsMigrator
{
    /// <summary>The saved share of a quest whose reward was taken. One that still waits for that has "1.0000".</summary>
    const string Over = "1";

    static readonly string[] Sets =
    [
        PrefKeys.CoreLevelQuestAllQuestKey, PrefKeys.LevelEventQuestAllQuestKey, PrefKeys.DailyChallengeAllQuestKey,
        PrefKeys.VictorBackyardEventAllQuestKey, PrefKeys.CardMadnessEventAllQuestKey, PrefKeys.SpaceInvadersEventAllQuestKey,
    ];

    public static void TryMigrate()
    {
        foreach (var key in Sets)
        {
            var old = PrefsManager.GetRecord<OldQuests>(key)._data.ToLookup(quest => quest.Prc == Over);
            if (old.Count > 0)
                PrefsManager.SetRecord(key, new AllQuestsSavedDataOptimized { _cmp = [.. old[true].Select(quest => quest.Key)], _prg = [.. old[false]] });
        }
    }

    sealed class OldQuests
    {
        public List<SerializedQuestDataOptimizedNoRw> _data = [];
    }
}
