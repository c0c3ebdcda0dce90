namespace Game;

/// <summary>Runs the quests of one feature, and keeps them saved.</summary>
public sealed class MQuest(QuestKeys keys, IReadOnlyList<QuestDefinition> definitions, QuestData data)
{
    readonly QuestSaveController _saves = new(keys);
    bool _isBigBoss;

    /// <summary>New ones at each enabling; none before the first.</summary>
    public IReadOnlyList<Quest> CurrentQuests { get; private set; } = [];

    /// <summary>Goes on where the save ends. A quest that waits to be seen is started by whoever shows it.</summary>
    public void Enable()
    {
        Disable();
        _saves.Load();
        CurrentQuests = [.. definitions.Select(definition => Quest.Create(definition, data))];
        if (_isBigBoss)
            SetBigBossForAdQuests();
        foreach (var quest in CurrentQuests)
        {
            quest.ApplySavedProgress(_saves.GetData(quest.PrefsKey));
            quest.Updated += _saves.Save;
            quest.RewardGot += _saves.Save;
            if (!quest.Definition.StartWhenVisible)
                quest.StartQuest();
        }

        _saves.SaveAll();
    }

    public void Disable()
    {
        foreach (var quest in CurrentQuests)
        {
            quest.StopQuest();
            quest.Updated -= _saves.Save;
            quest.RewardGot -= _saves.Save;
        }
    }

    /// <summary>The next enabling begins from nothing.</summary>
    public void ClearSaves() => _saves.ClearData();

    /// <summary>For good.</summary>
    public void LockSaving() => _saves.LockSaving();

    /// <summary>From now on the player has fewer ads to watch.</summary>
    public void SetBigBossForAdQuests()
    {
        _isBigBoss = true;
        foreach (var quest in CurrentQuests.OfType<WatchAdQuest>())
            quest.SetBigBossMode();
    }
}
