using static Game.RewardId;

namespace Game;

/// <summary>Makes the rewards of quests larger: a card that strikes now and then. Asked once for each claim.</summary>
public interface IQuestRewardBonus
{
    float Roll(Reward reward);
}

/// <summary>Gives the player what quests and chapters bring, with all that makes it more.</summary>
public sealed class LevelQuestPayer(RewardService rewards, LevelQuestSaves saves, MPool pool, MUI ui, IEnumerable<IQuestRewardBonus> bonuses)
{
    const float DefaultBigBossQuestMultiplier = 2;

    float _bigBossMultiplier = 1;

    /// <summary>For the rest of the level.</summary>
    public void SetBigBossMode(float multiplier = DefaultBigBossQuestMultiplier) => _bigBossMultiplier = multiplier;

    /// <summary>
    /// What the panel shows: the money that it has promised since the quest came into it, or was done, whatever the level has become since. What
    /// comes on top of it is a surprise.
    /// </summary>
    public float GetShownMultiplier(Quest quest)
    {
        var worth = quest.Reward.GetAmount().GetValue();
        if (worth <= 0 || !quest.Reward.Type.IsMoney || !saves.State.PromisedMoney.TryGetValue(quest.PrefsKey, out var promised))
            return 1;
        // Rounded down, $40K would become $39.9K.
        var multiplier = (float)(promised / worth);
        return multiplier * worth < promised ? MathF.BitIncrement(multiplier) : multiplier;
    }

    /// <param name="from">Without it, the reward is simply there.</param>
    /// <returns>Seconds that it flies.</returns>
    internal float Pay(Quest quest, Node? from)
    {
        var reward = quest.Reward;
        var surprise = bonuses.Aggregate(1f, (all, bonus) => all * bonus.Roll(reward));
        if (surprise > 1 && from is not null)
            pool.Get(UIBuffBadge.Template, ui.Overlay).Show($"x{surprise.AmountText()}", from.Rect);
        var multiplier = GetShownMultiplier(quest) * surprise * (IsForBigBoss(reward) ? _bigBossMultiplier : 1);
        Pay(reward, from, multiplier, $"{reward.Source}_{quest.Name}").Detach();
        if (quest.Definition.Chest is { } chest)
            Pay(chest, from, 1, null).Detach();
        return FlyAnimationParams.Of(SpeedOf(reward)).GetDuration(reward.GetAmount(multiplier).GetValue());
    }

    /// <inheritdoc cref="Pay(Quest, Node?)" path="/param"/>
    internal Task PayChapterReward(Reward reward, Node? from) => Pay(reward, from, 1, null);

    Task Pay(Reward reward, Node? from, float multiplier, string? source)
    {
        if (from is not null)
            return rewards.ApplyReward(reward, from, multiplier, source, SpeedOf(reward));
        rewards.ApplyRewardImmediate(reward, multiplier, source);
        return Task.CompletedTask;
    }

    static RewardAnimationSpeed SpeedOf(Reward reward) => reward.Type.IsMoney ? RewardAnimationSpeed.QuestMoney : RewardAnimationSpeed.Quest;

    /// <summary>A big boss doesn't get more of rewards whose amount a lesson or another feature relies on.</summary>
    static bool IsForBigBoss(Reward reward) => reward.Type != RewardType.AutoparkCar && reward.ID is not (
        ChestTutorialL0CarWash or ChestTutorialL0Toilet or ChestTutorialL0StageChest or Fuel or CurrencyAutoparkParts or AutoparkChest
        or OrderReagentOctane or OrderReagentCactus or OrderReagentWd or OrderReagentTitan or OrderReagentZone51);
}
