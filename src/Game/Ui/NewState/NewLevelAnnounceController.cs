using Engine;

namespace Game;

/// <summary>
/// Invites the player into a state that was opened after he had finished the one before. Whoever finds it open when he gets
/// there simply drives on, and never sees this.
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

    /// <summary>The queue goes on while the banner stays, and what it leads to is built meanwhile.</summary>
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

    /// <summary>He is on one of them already, perhaps in his second round. What he has there stays his.</summary>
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
