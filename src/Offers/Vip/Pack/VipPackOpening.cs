namespace Offers;

/// <summary>Opens the minibar by itself, once, when the third chapter of the first level begins.</summary>
sealed class VipPackOpening(VipPack pack, MLevelQuest quests, GameStats stats, QueuedEventsController queue, Attention attention, MUI ui) : IQueuedEventsHolder
{
    public void OnAwake() => quests.OnNextChapterStarted += chapter =>
    {
        if (stats.LevelNumber == 0 && chapter == LevelQuestChapters.StagedChestChapter && pack.IsOnSale && !PrefsManager.GetBool(VipKeys.PackShown))
            queue.AddEvent(new(Urgency.Offer, Show, this, isGlobal: false) { IsReady = () => attention.IsOnRoad });
    };

    Task Show(CancellationToken token)
    {
        PrefsManager.SetBool(VipKeys.PackShown, true);
        return ui.ShowWindowByFade<VipPackWindow>(WindowOpenSource.AutoTrigger).WaitClosed(token);
    }
}
