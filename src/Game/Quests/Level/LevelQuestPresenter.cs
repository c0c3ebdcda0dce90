using R3;

namespace Game;

/// <summary>Keeps the quests of the chapter in the panels of the main screen, and answers taps on them.</summary>
public sealed class LevelQuestPresenter(
    LevelQuestChapters chapters, LevelQuestPayer payer, GuidedQuestController guides, IEnumerable<IQuestTutorial> tutorials, MUI ui, TipController tips,
    QuestEvents events, LevelQuestEchoes echoes, IEnumerable<IRewardRoom> rooms, GemBooster booster, Linker level) : IDisposable
{
    static readonly Logger Log = Logger.For<LevelQuestPresenter>();

    readonly Dictionary<string, float> _afterQuestDelays = [];
    readonly HashSet<Window> _openedWindows = [];
    readonly Signal _rewardApplied = new();
    LevelQuestViewContainer _view;
    Linker _changes = new();
    bool _isClickingLocked;

    /// <summary>With the chapter and the quest's place in it, before the reward is given.</summary>
    public event Action<int, int>? QuestRewardClaimed;

    /// <summary>With the seconds that the reward flies.</summary>
    internal event Action<float>? RewardApplying;

    public IReadOnlyList<Quest> ShownQuests => [.. chapters.Shown.Select(shown => shown.Quest)];

    /// <summary>For tutorials, while they point at the panels.</summary>
    public void LockClicking() => _isClickingLocked = true;

    public void UnlockClicking() => _isClickingLocked = false;

    /// <summary>Keeps the panel empty for longer once this quest is claimed.</summary>
    public void AddAfterQuestDelay(string prefsKey, float seconds) => _afterQuestDelays.TryAdd(prefsKey, seconds);

    /// <summary>Ends with the next claim.</summary>
    public Task QuestRewardAppliedAsync(CancellationToken token) => _rewardApplied.Wait(token);

    /// <summary>Collects the reward of a finished quest in a panel; its successor is there before anybody hears of it.</summary>
    public void Claim(Quest quest)
    {
        if (!quest.IsReady || _view.FindPanel(quest.PrefsKey) is not { } panel)
            return;
        QuestRewardClaimed?.Invoke(chapters.CurrentChapterIndex, chapters.IndexInChapter(quest));
        events.OnLevelQuestRewardClaiming(quest.PrefsKey);

        var flight = PrefsManager.Together(() =>
        {
            var seconds = payer.Pay(quest, panel.StartPoint);
            quest.GetReward();
            Unbind(panel);
            Bind();
            ShowStates();
            ChangePanel(panel, seconds + (_afterQuestDelays.Remove(quest.PrefsKey, out var delay) ? delay : 0)).Detach();
            events.OnLevelQuestRewardGot(quest.PrefsKey);
            PrefsManager.ForceSave();
            return seconds;
        });

        RewardApplying?.Invoke(flight);
        _rewardApplied.Fire();
        echoes.OnRewardGot(quest);
    }

    public void Dispose() => _changes.Dispose();

    internal void OnAwake(LevelQuestViewContainer view)
    {
        _view = view;
        foreach (var panel in view.Panels)
            panel.Button.Clicked += () => OnPanelClicked(panel);
        level.Own(ui.WindowOpened.Subscribe(OnWindowOpened));
        level.Own(ui.WindowClosing.Subscribe(OnWindowClosing));
        FillPanels();
        foreach (var change in rooms.Select(room => room.Changed).Append(booster.Turned))
            level.Own(change.Subscribe(_ =>
            {
                foreach (var quest in ShownQuests)
                    ShowProgress(quest);
            }));
    }

    internal void ShowNewChapter()
    {
        FillPanels();
        foreach (var (index, panel) in _view.Panels.Where(panel => panel.Bound).Index())
            panel.AnimateAppear(index);
    }

    /// <summary>All panels stand as they would once their motions were over.</summary>
    internal void DisposeAnimations()
    {
        _changes.Dispose();
        _changes = new();
        _view.DisposeAnimations();
    }

    /// <summary>Gives the rewards of all quests that are done when the level is over.</summary>
    internal void ClaimAllPossibleRewards()
    {
        foreach (var quest in chapters.Quests.Where(quest => quest.IsReady))
        {
            Log.Warning($"force get for quest_id: {quest.PrefsKey}");
            payer.Pay(quest, null);
            quest.GetReward();
        }
    }

    void FillPanels()
    {
        chapters.FillPanels(tutorials.Any(tutorial => tutorial.IsTutorialForQuests(chapters.CurrentChapterIndex)) ? 1 : _view.Panels.Count);
        Bind();
        DisposeAnimations();
    }

    /// <summary>Puts the quests that have got a panel into it. Those that have waited to be seen begin to count.</summary>
    void Bind()
    {
        foreach (var (quest, index) in chapters.Shown.Where(shown => !_view.Panels[shown.Panel].Bound).ToList())
        {
            _view.Panels[index].Bind(quest, guides.IsGuided(quest));
            quest.Updated += Show;
            quest.Completed += Show;
            quest.Completed += echoes.OnCompleted;
            quest.StartQuest();
            // A feature that was switched off must not hold up the level.
            if (quest.Place == QuestPlace.Vault && !guides.IsGuided(quest))
                quest.ForceComplete();
            Show(quest);
            ShowState(_view.Panels[index]);
        }
    }

    void Unbind(LevelQuestPanel panel)
    {
        panel.Quest!.Updated -= Show;
        panel.Quest.Completed -= Show;
        panel.Quest.Completed -= echoes.OnCompleted;
        panel.Burst();
    }

    void Show(Quest quest)
    {
        ShowProgress(quest);
        // Behind a window the player would miss the moment.
        if (_openedWindows.Count == 0)
            ShowState(_view.FindPanel(quest.PrefsKey)!);
    }

    void ShowProgress(Quest quest) =>
        _view.FindPanel(quest.PrefsKey)?.UpdateProgress(payer.GetShownMultiplier(quest), rooms.All(room => room.HasRoomFor(quest.Reward)));

    void ShowState(LevelQuestPanel panel) =>
        (panel.State, panel.IsLast) = (panel.Quest is { IsCompleted: true } ? LevelQuestPanelState.Completed : LevelQuestPanelState.Uncompleted, chapters.IsLastLeft);

    void ShowStates()
    {
        foreach (var panel in _view.Panels.Where(panel => panel.Bound))
            ShowState(panel);
    }

    async Task ChangePanel(LevelQuestPanel panel, float seconds)
    {
        using var wait = CancellationTokenSource.CreateLinkedTokenSource(_changes.Token, level.Token);
        await Wait.Seconds(seconds, wait.Token);
        if (panel.Bound)
            panel.AnimateChange(_view.QuestAppearPoint);
    }

    void OnPanelClicked(LevelQuestPanel panel)
    {
        if (_isClickingLocked || panel.Quest is not { } quest)
            return;
        if (panel.State == LevelQuestPanelState.Completed)
        {
            Claim(quest);
            return;
        }

        echoes.OnGoTapped(quest);
        if (!guides.TryProcess(quest) && quest.Hint.Length > 0)
            tips.ShowTip(quest.Hint, panel.Rect);
    }

    /// <summary>The small windows on lots leave the panels in sight.</summary>
    void OnWindowOpened(Window window)
    {
        if (window is not (GameScreen or PoolableWindow))
            _openedWindows.Add(window);
    }

    void OnWindowClosing(Window window)
    {
        if (_openedWindows.Remove(window) && _openedWindows.Count == 0)
            ShowStates();
    }
}
