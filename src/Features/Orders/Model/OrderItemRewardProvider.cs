using R3;

namespace Features;

/// <summary>Puts reagents on the shelf and pieces of recipes into the album. They are there before they fly.</summary>
public sealed class OrderItemRewardProvider(
    OrdersActivator activator, OrdersStorage storage, OrdersCollection collection, FuelOrdersBalanceProvider balance, RewardAnimator animator,
    TipController tips, IEnumerable<IRewardLog> logs) : IRewardProvider
{
    public bool Gives(Reward reward) => reward.Type == RewardType.Order && activator.IsActive
        && (reward.ID == RewardId.OrderRewardCrowbar || Reagents.Rewards.Contains(reward.ID)
            || FuelFragment.Find(reward, balance.Recipes) is not null || FuelFragment.IsUnknown(reward));

    public Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed)
    {
        var left = Give(reward, multiplier, sourceType);
        var isReagent = Reagents.Rewards.Contains(reward.ID);
        if (startPoint is null || ((isReagent ? animator.BringPanel(reward.ID, Counter) : null) ?? animator.GetPanel(RewardId.OrderAny)) is not { } panel)
            return Task.CompletedTask;
        if (left > 0)
            tips.ShowTip("orders_shelf_full".Localized(left), panel.Target);
        var style = FlyAnimationParams.Of(speed);
        return animator.Fly(RewardLooks.Of(reward).FlyingIcon, style.GetFlyAmount(reward.GetIntAmount(multiplier)), startPoint, panel.Target, style, panel.Punch);

        CurrencyPanel Counter()
        {
            var counter = new Kit().CurrencyPanel(RewardLooks.Of(reward).Icon, canBuy: false, width: VisitingPurse.CounterWidth);
            counter.Node.Add(new BalanceTarget(reward.ID, counter.Target));
            counter.Own(storage.Changed.Prepend(default(Unit)).Subscribe(_ => counter.Text = $"{storage.GetAmount(Reagents.Rewards.KeyOf(reward.ID)):N0}"));
            return counter;
        }
    }

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Give(reward, multiplier, sourceType);

    /// <summary>A crowbar isn't kept: the cellar that it is for opens at once.</summary>
    /// <returns>How much has found no room.</returns>
    int Give(Reward reward, float multiplier, string? sourceType)
    {
        var amount = reward.GetIntAmount(multiplier);
        if (FuelFragment.Find(reward, balance.Recipes) is { } fragment)
            collection.AddFragments(fragment.Recipe, fragment.Cell, amount);
        if (reward.ID == RewardId.OrderRewardCrowbar)
            activator.OrdersGate.Open();
        if (!Reagents.Rewards.Contains(reward.ID))
            return 0;
        var item = Reagents.Rewards.KeyOf(reward.ID);
        var credited = storage.Add(item, amount, reward.Source, reward.IsBought);
        if (credited > 0)
            logs.Note(reward.Source == OrderRewards.Source ? reward.WithSource(new("fuel_order")) : reward, sourceType ?? reward.Source.Value,
                "ingredients", credited, item.GetAnalyticsName(), storage.GetAmount(item));
        return amount - credited;
    }
}
