using R3;

namespace Game;

/// <summary>How far the player is in the level's quests, and which of them he is asked for now.</summary>
public sealed class LevelQuestChapters(LevelBalanceService balance, LevelQuestSaves saves, IEnumerable<IQuestRewards> features)
{
    /// <summary>Its first reward is the chest for the first promotion of a manager.</summary>
    public const int StagedChestChapter = 2;

    readonly ReactiveProperty<int> _gotQuestAmount = new(), _chapterGotQuestAmount = new(), _completedQuestAmount = new();
    readonly ReactiveProperty<bool> _allQuestGot = new();
    List<Quest> _all = [];
    ILookup<int, Quest> _byChapter;

    public LevelQuestConfig Config { get; } = With(features, ManagerOnboardingRewardOverride.TryGetStagedChapterChest(out var chest)
        ? balance.BalanceConfig.LevelQuestConfig.WithFirstReward(StagedChestChapter, chest)
        : balance.BalanceConfig.LevelQuestConfig);

    /// <summary>Of all chapters, in their order.</summary>
    public IReadOnlyList<Quest> Quests => _all;

    /// <summary>The number of chapters once all are done.</summary>
    public int CurrentChapterIndex => saves.State.CurrentChapterIndex;

    public bool MaxChapterReached => CurrentChapterIndex >= Config.Chapters.Count;

    public bool CanStartNewChapter => !MaxChapterReached && Current.All(quest => quest.WasRewardGot);

    /// <summary>Quests of the level whose reward the player has.</summary>
    public ReadOnlyReactiveProperty<int> GotQuestAmount => _gotQuestAmount;

    /// <summary>The same of the current chapter.</summary>
    public ReadOnlyReactiveProperty<int> ChapterGotQuestAmount => _chapterGotQuestAmount;

    /// <summary>Quests of the current chapter that are done, collected or not.</summary>
    public ReadOnlyReactiveProperty<int> CompletedQuestAmount => _completedQuestAmount;

    public ReadOnlyReactiveProperty<bool> AllQuestGot => _allQuestGot;

    /// <summary>The quests in the panels, each with the number of its panel.</summary>
    public IEnumerable<(Quest Quest, int Panel)> Shown =>
        from quest in Current where Panels.ContainsKey(quest.PrefsKey) select (quest, Panels[quest.PrefsKey]);

    IEnumerable<Quest> Current => _byChapter[CurrentChapterIndex];

    Dictionary<string, int> Panels => saves.State.CurrentQuestsData;

    /// <summary>A single quest of the level is left.</summary>
    internal bool IsLastLeft => CurrentChapterIndex == Config.Chapters.Count - 1 && Current.Count(quest => !quest.WasRewardGot) == 1;

    public int GetCompetedQuestAmount(int chapter) => _byChapter[chapter].Count(quest => quest.IsCompleted);

    public int IndexInChapter(Quest quest) => Current.ToList().IndexOf(quest);

    public int IndexOf(Quest quest) => _all.IndexOf(quest);

    /// <summary>Goes on with the first chapter in which there is something to do, and with the panels as they were left.</summary>
    internal void Begin(IReadOnlyList<Quest> quests, int panelCount)
    {
        _all = [.. quests];
        _byChapter = Config.Chapters.SelectMany((chapter, index) => chapter.Quests.Select(_ => index)).Zip(quests)
            .ToLookup(pair => pair.First, pair => pair.Second);
        foreach (var quest in quests)
        {
            quest.Completed += OnCompleted;
            quest.RewardGot += OnRewardGot;
        }

        saves.State.CurrentChapterIndex = Enumerable.Range(0, Config.Chapters.Count)
            .TakeWhile(chapter => _byChapter[chapter].All(quest => quest.WasRewardGot)).Count();
        saves.State.CurrentQuestsData = Shown.Where(shown => !shown.Quest.WasRewardGot && shown.Panel >= 0 && shown.Panel < panelCount)
            .DistinctBy(shown => shown.Panel).ToDictionary(shown => shown.Quest.PrefsKey, shown => shown.Panel);
        foreach (var (quest, _) in Shown)
            Promise(quest, anew: !quest.IsCompleted);
        Count();
    }

    /// <summary>Gives quests to the first panels, as far as these are free.</summary>
    internal void FillPanels(int amount)
    {
        for (var panel = 0; Panels.Count < amount && Next() is { } quest; panel++)
            if (!Panels.ContainsValue(panel))
                Show(quest, panel);
        saves.SaveState();
    }

    internal void GoNextChapter()
    {
        saves.BeginAt(CurrentChapterIndex + 1);
        Count();
    }

    static LevelQuestConfig With(IEnumerable<IQuestRewards> features, LevelQuestConfig own) =>
        features.Aggregate(own, (config, feature) => new([.. config.Chapters.Select(feature.Change)]));

    /// <summary>The next quest for a panel. The one that has waited for the quest before it goes first.</summary>
    Quest? Next(Quest? after = null)
    {
        var open = Current.Where(quest => !quest.WasRewardGot && !Panels.ContainsKey(quest.PrefsKey) && quest.CanUse(_all)).ToList();
        return open.Find(quest => quest.Definition.LinkedQuest == after?.PrefsKey) ?? open.FirstOrDefault();
    }

    void Show(Quest quest, int panel)
    {
        Panels[quest.PrefsKey] = panel;
        Promise(quest);
    }

    /// <summary>
    /// Notes how much money a quest's panel promises, because its reward would change with the level's income. It is reckoned anew with each visit until the
    /// quest is done, and then once more.
    /// </summary>
    void Promise(Quest quest, bool anew = false)
    {
        if (anew)
            saves.State.PromisedMoney.Remove(quest.PrefsKey);
        if (quest.Reward.Type.IsMoney)
            saves.State.PromisedMoney.TryAdd(quest.PrefsKey, quest.Reward.GetAmount().GetValue());
    }

    void OnCompleted(Quest quest)
    {
        if (Panels.ContainsKey(quest.PrefsKey))
        {
            saves.SetLastCompleted(IndexOf(quest));
            Promise(quest, anew: true);
            saves.SaveState();
        }
        Count();
    }

    void OnRewardGot(Quest quest)
    {
        saves.State.PromisedMoney.Remove(quest.PrefsKey);
        if (Panels.Remove(quest.PrefsKey, out var panel) && Next(quest) is { } successor)
            Show(successor, panel);
        saves.SaveState();
        Count();
        saves.SaveSnapshot(_gotQuestAmount.Value);
    }

    void Count()
    {
        _completedQuestAmount.Value = GetCompetedQuestAmount(CurrentChapterIndex);
        _chapterGotQuestAmount.Value = Current.Count(quest => quest.WasRewardGot);
        _gotQuestAmount.Value = _all.Count(quest => quest.WasRewardGot);
        _allQuestGot.Value = _gotQuestAmount.Value == _all.Count;
    }
}
