namespace Game;

/// <summary>
/// Invites the player into a new state. That is only needed when he had finished all earlier states before the new one was added to the game.
/// Players who find it open simply drive on to it.
/// </summary>
public sealed class NewLevelAnnounceController(
    QueuedEventsController queue, MUI ui, GameStats stats, RewardService rewards, MSceneLoader scenes, Runtime game) : IQueuedEventsHolder
{
    /// <summary>The present for the road.</summary>
    public static readonly Reward Gift = new(RewardId.CurrencyGem, RewardType.Currency, 15, RewardSource.LevelUp);

    /// <summary>Kept for the window behind the banner.</summary>
    Mesh[] _models = [];

    StateName TargetState => Campaign.State(stats.LevelNumber);

    bool IsDue => (int)TargetState != stats.StateNumber;

    public void Enable()
    {
        if (IsDue)
            queue.AddEvent(new(Urgency.Page, ShowBanner, this, isGlobal: false));
    }

    /// <summary>Shows the banner, which stays without holding up the queue. Meanwhile, the models for its window are built.</summary>
    Task ShowBanner(CancellationToken token)
    {
        if (game.Display.IsWatched)
            Background.Run(() => _models = StateModel.Prepare((int)TargetState * Campaign.LevelsInState)).Detach();
        var banner = new Kit().NewLevelAnnouncement(TargetState).Lockable();
        ui.GetWindow<GameScreen>().Content.Add(banner);
        banner.Clicked += () =>
        {
            banner.Node.Destroy();
            Invite().Detach();
        };
        return banner.SlideYTo(banner.Rect.AnchoredPosition.Y, 1).From(banner.Rect.Height).Ease(Ease.OutBounce).Unscaled().Wait(token);
    }

    async Task Invite()
    {
        var popup = ui.ShowModeledWindowByFade<NewLevelAnnouncementPopup, StateName>(TargetState);
        await popup.WaitClosed();
        if (popup.HasChosenToGo)
            GoToNewLevels();
        else
            Enable();
    }

    /// <summary>The player's level already belongs to the new state, perhaps in a later round of the campaign. So its progress is kept.</summary>
    void GoToNewLevels()
    {
        PrefsManager.Together(() =>
        {
            rewards.ApplyRewardImmediate(Gift);
            stats.SetNextStateNumber((int)TargetState);
        });
        scenes.LoadNextCoreLevel();
    }
}
