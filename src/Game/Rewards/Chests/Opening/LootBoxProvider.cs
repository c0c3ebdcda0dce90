namespace Game;

/// <summary>Gives chests: they go into the inventory, and are opened as soon as the screen can be had.</summary>
public sealed class LootBoxProvider(
    LootBoxInventory inventory, LootBoxOpener opener, LootGenerator generator, QueuedEventsController queue, GameStats stats,
    IEnumerable<IRewardLog> logs, MUI ui, TipController tips, Linker level) : IRewardProvider, IQueuedEventsHolder
{
    /// <summary>Arguments of a chest that keeps the contents of the level on which it was earned.</summary>
    public const string OverrideGivenLevel = "overrideGivenLevel", OverrideCardsAvailableLevel = "overrideCardsAvailableLevel";

    static readonly RewardSource[] OpenedFirst = [RewardSource.VictorBackyardDigging, RewardSource.HardCurrency, RewardSource.LevelEventShopAd];

    public bool Gives(Reward reward) => BaseLootBoxConfig.Find(reward) is { } chest && generator.CanFill(chest);

    public RewardContext GetRewardContext(Reward reward) => BaseLootBoxConfig.Find(reward)!.RewardContext;

    public void FlushCache() => inventory.MergeBoxes();

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Store(reward, multiplier, sourceType);

    public async Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed)
    {
        var amount = Store(reward, multiplier, sourceType);
        // What a chest comes from often leaves the screen at once, and would take the tip along.
        if (!ManagersActivator.Activated && startPoint is not null)
            tips.ShowTip("opens_later", ui.GetWindow<GameScreen>().LevelQuestViewContainer.QuestAppearPoint);
        // Such chests wait for the next start, or for the lesson that opens them.
        if (!ManagersActivator.Activated || reward.Source == RewardSource.FirstChestTutorial)
            return;
        opener.AddBoxesToQueue(amount);
        if (!opener.IsActive)
        {
            var animation = reward.Source == RewardSource.QuestChapter && startPoint is { IsUi: true }
                ? new(startPoint.Transform.Position)
                : LootBoxAnimationMode.Default;
            if (queue.HasCoverableEvent)
                OpenAsync(animation, level.Token).Detach();
            else
            {
                // The chests open only after the event on screen, so when that event gives them, it mustn't wait for them.
                var isInTheWay = queue.IsCallerOnScreen;
                queue.AddEvent(new(Urgency.Chest, token => OpenAsync(animation, token), this));
                if (isInTheWay)
                    return;
            }
        }
        await Wait.Until(() => opener.IsFree, level.Token);
    }

    Task OpenAsync(LootBoxAnimationMode animation, CancellationToken token) =>
        opener.OpenLootBoxScreen(inventory.FirstDataToOpen?.LootBoxOpenMode ?? default, animation, token, announcement: WindowOpenSource.AutoTrigger);

    int Store(Reward reward, float multiplier, string? sourceType)
    {
        var (amount, source) = (reward.GetIntAmount(multiplier), reward.Source);
        var chest = LootBoxDataToOpen.Of(BaseLootBoxConfig.Find(reward)!, source, stats) with
        {
            ChestLevel = LevelOf(OverrideGivenLevel), CardsLevel = LevelOf(OverrideCardsAvailableLevel), Bonus = ChestBonus.Of(reward),
        };
        inventory.AddNew(chest, amount, OpenedFirst.Contains(source) ? LootBoxAdditionType.ToTheStart : LootBoxAdditionType.ToTheEnd);
        PrefsManager.ForceSave();
        logs.Note(reward, sourceType, "chest", amount, chest.LootBoxData.LootBoxType.GetAnalyticsName(), inventory.BoxAmount);
        return amount;

        int LevelOf(string argument) => reward.TryGetArg(argument, out int given) && given >= 0 ? given : stats.ManagersLevel;
    }
}
