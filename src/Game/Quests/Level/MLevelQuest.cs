namespace Game;

/// <summary>The quests of the running level: from the first panel, through their chapters and rewards, to the day on which it is left.</summary>
public sealed class MLevelQuest(
    LevelQuestKeys keys, QuestData data, LevelQuestSaves saves, LevelQuestChapters chapters, LevelQuestPresenter presenter,
    LevelQuestRewardPresenter rewardPresenter, LevelQuestEchoes echoes, MUI ui) : IDisposable
{
    /// <summary>Seconds by which the bar sets off before the reward has landed, and between the last reward and the next chapter.</summary>
    const float BarHeadStart = .4f, ChapterPause = .25f;

    static readonly Logger Log = Logger.For<MLevelQuest>();

    readonly MQuest _quests = new(keys.Quests, chapters.Config.AllQuests, data);
    LevelQuestRewardContainer _strip;
    Linker _shows = new();
    bool _isClaiming;

    /// <summary>With its index; the number of chapters after the last.</summary>
    public event Action<int>? OnNextChapterStarted;

    /// <summary>Of all chapters, in their order.</summary>
    public IReadOnlyList<Quest> Quests => _quests.CurrentQuests;

    public LevelQuestChapters Chapters => chapters;

    public LevelQuestPresenter QuestPresenter => presenter;

    public void OnAwake()
    {
        if (data.MLevelStats.HasBegunAnew)
            ClearProgress();
        if (keys.Snapshot.Length > 0)
            new LevelQuestConfigMigrator(chapters.Config, keys, saves).Run();
        saves.Load();
        _quests.Enable();

        var screen = ui.GetWindow<GameScreen>();
        var view = screen.LevelQuestViewContainer;
        chapters.Begin(Quests, view.Panels.Count);
        presenter.OnAwake(view);
        presenter.RewardApplying += flight => RunRewards(flight, _shows.Token).Detach();
        rewardPresenter.OnAwake(_strip = view.RewardContainer);
        screen.Closed += _ => SkipShows();
    }

    /// <summary>Fewer ads are asked for, for the rest of the level.</summary>
    public void SetBigBossMode() => _quests.SetBigBossForAdQuests();

    /// <summary>Gives the player what he has earned with quests, and forgets everything else about them.</summary>
    public void OnLevelUpped()
    {
        presenter.ClaimAllPossibleRewards();
        rewardPresenter.ClaimAllPossibleRewards();
        presenter.LockClicking();
        Dispose();
        _quests.LockSaving();
        saves.LockSaving();
        ClearProgress();
    }

    public void Dispose()
    {
        _shows.Dispose();
        _quests.Disable();
    }

    void ClearProgress()
    {
        saves.Clear();
        _quests.ClearSaves();
    }

    /// <summary>After each claim the bar moves on, and the rewards that it reaches fly, one at a time.</summary>
    async Task RunRewards(float flight, CancellationToken token)
    {
        await Wait.Seconds(flight - BarHeadStart, token);
        if (!await rewardPresenter.UpdateBars(token) || _isClaiming)
            return;

        _isClaiming = true;
        while (_strip.HasUnclaimed)
        {
            try
            {
                await rewardPresenter.ClaimFirstReward();
            }
            catch (Exception error) when (error is not OperationCanceledException)
            {
                Log.Error(error, "A chapter's reward");
            }

            token.ThrowIfCancellationRequested();
        }

        _isClaiming = false;
        await Wait.Seconds(ChapterPause, token);
        if (_strip.AllClaimed && !_isClaiming)
            TryNextChapter();
    }

    /// <summary>The main screen has closed: ends all that it was showing, and gives the rewards at once.</summary>
    void SkipShows()
    {
        if (_shows.Token.IsCancellationRequested)
            return;
        _shows.Dispose();
        (_shows, _isClaiming) = (new(), false);
        rewardPresenter.ClaimEarnedRewards();
        presenter.DisposeAnimations();
        TryNextChapter();
    }

    void TryNextChapter()
    {
        if (!chapters.CanStartNewChapter)
            return;
        chapters.GoNextChapter();
        // After the last chapter, its strip stays as it is: it may be leaving already.
        if (!chapters.MaxChapterReached)
        {
            rewardPresenter.RefreshView();
            presenter.ShowNewChapter();
            _strip.AnimateAppear();
            echoes.OnNewChapter();
        }

        OnNextChapterStarted?.Invoke(chapters.CurrentChapterIndex);
    }
}
