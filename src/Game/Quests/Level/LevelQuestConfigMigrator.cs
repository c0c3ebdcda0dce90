namespace Game;

/// <summary>When an update changes the quests of a level that has begun, the player keeps the share of them that he had done.</summary>
sealed class LevelQuestConfigMigrator(LevelQuestConfig config, LevelQuestKeys keys, LevelQuestSaves saves)
{
    public void Run()
    {
        var quests = new QuestSaveController(keys.Quests);
        quests.Load();
        var (total, snapshot) = (config.AllQuests.Count, saves.Snapshot);
        var hasChanged = quests.AllKeys.Except(config.AllQuests.Select(quest => quest.PrefsKey)).Any()
            || snapshot is not null && snapshot.TotalQuestAmount != total;
        var isLost = snapshot is { CompletedQuestAmount: > 0 } && quests.CompletedCount == 0;
        if (!quests.HasSave || !hasChanged && !isLost)
        {
            saves.SaveSnapshot(quests.CompletedCount);
            return;
        }

        var (before, got) = snapshot is null ? (total, quests.CompletedCount) : (snapshot.TotalQuestAmount, snapshot.CompletedQuestAmount);
        var migrated = before < 1 ? 0 : Math.Clamp((int)MathF.Round((float)got / before * total), 0, total);
        PrefsManager.Together(() =>
        {
            quests.SaveAsGot(config.AllQuests.Take(migrated).Select(quest => quest.PrefsKey));
            saves.BeginAt(Enumerable.Range(0, config.Chapters.Count).Count(chapter => QuestsBefore(chapter + 1) <= migrated));
            saves.SetClaimed((chapter, reward) => migrated - QuestsBefore(chapter) >= config.Chapters[chapter].GetRequired(reward));
            saves.SetLastCompleted(migrated - 1);
            saves.SaveSnapshot(migrated);
        });
    }

    int QuestsBefore(int chapter) => config.Chapters.Take(chapter).Sum(before => before.Quests.Count);
}
