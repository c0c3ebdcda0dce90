namespace Game;

/// <summary>All that is saved of a level's quests besides their progress.</summary>
public sealed class LevelQuestSaves(LevelQuestKeys keys, LevelBalanceService balance)
{
    LevelQuestRewardData _rewards = new();
    bool _isLocked;

    public LevelQuestPersistentState State { get; private set; } = new();

    /// <summary>Null when there is none.</summary>
    internal LevelQuestProgressSnapshot? Snapshot =>
        PrefsManager.GetString(keys.Snapshot).Length > 0 ? PrefsManager.GetRecord<LevelQuestProgressSnapshot>(keys.Snapshot) : null;

    internal void Load()
    {
        State = PrefsManager.GetRecord<LevelQuestPersistentState>(keys.State);
        var saved = PrefsManager.GetRecord<LevelQuestRewardData>(keys.Rewards).ChaptersData;
        SetClaimed((chapter, reward) => saved.ElementAtOrDefault(chapter)?.RewardSavedData.ElementAtOrDefault(reward) ?? false);
    }

    public bool IsClaimed(int chapter, int reward) => _rewards.ChaptersData[chapter].RewardSavedData[reward];

    internal void SetClaimed(int chapter, int reward)
    {
        _rewards.ChaptersData[chapter].RewardSavedData[reward] = true;
        Write(keys.Rewards, _rewards);
    }

    /// <summary>Sets it for all chapter rewards of the level.</summary>
    internal void SetClaimed(Func<int, int, bool> isClaimed)
    {
        _rewards = new()
        {
            ChaptersData = [.. balance.BalanceConfig.LevelQuestConfig.Chapters.Select((chapter, index) => new LevelQuestRewardChapterData
            {
                MaxQuestAmount = chapter.Quests.Count, RewardSavedData = [.. chapter.Rewards.Select((_, reward) => isClaimed(index, reward))],
            })],
        };
        Write(keys.Rewards, _rewards);
    }

    internal void SaveState() => Write(keys.State, State);

    /// <summary>Begins a chapter, with no quest in any panel.</summary>
    internal void BeginAt(int chapter)
    {
        State = new() { CurrentChapterIndex = chapter };
        SaveState();
    }

    internal void SaveSnapshot(int got) =>
        Write(keys.Snapshot,
            new LevelQuestProgressSnapshot { TotalQuestAmount = balance.BalanceConfig.LevelQuestConfig.AllQuests.Count, CompletedQuestAmount = got });

    internal void SetLastCompleted(int index)
    {
        if (!_isLocked)
            PrefsManager.SetInt(keys.LastCompleted, index);
    }

    internal void LockSaving() => _isLocked = true;

    internal void Clear()
    {
        foreach (var key in new[] { keys.State, keys.Rewards, keys.Snapshot })
            PrefsManager.DeleteKey(key);
        PrefsManager.SetInt(keys.LastCompleted, -1);
    }

    void Write(string key, object record)
    {
        if (!_isLocked)
            PrefsManager.SetRecord(key, record);
    }
}

sealed class LevelQuestProgressSnapshot
{
    public int TotalQuestAmount;
    public int CompletedQuestAmount;
}

sealed class LevelQuestRewardData
{
    public List<LevelQuestRewardChapterData> ChaptersData = [];
}

sealed class LevelQuestRewardChapterData
{
    public int MaxQuestAmount;
    public List<bool> RewardSavedData = [];
}
