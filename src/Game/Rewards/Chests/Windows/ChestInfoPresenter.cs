namespace Game;

/// <summary>Answers a tap on any chest that the player can't open yet with what it may hold.</summary>
public sealed class ChestInfoPresenter(MUI ui, GameStats stats, LootGenerator generator, QuestEvents questEvents) : IRewardVisualSource
{
    public bool TryShowPreview(Reward reward)
    {
        if (BaseLootBoxConfig.Find(reward) is not { } chest || !generator.CanFill(chest))
            return false;
        ui.ShowModeledWindowByFade<ManagerChestInfoScreen, ChestScreenModel>(new(LootBoxDataToOpen.Of(chest, reward.Source, stats) with { Bonus = ChestBonus.Of(reward) }), WindowOpenSource.Manual);
        questEvents.OnDiscoverTheDetails();
        return true;
    }

    public void ShowPopup(LootBoxType type) => TryShowPreview(type.AsReward(RewardSource.None));
}
