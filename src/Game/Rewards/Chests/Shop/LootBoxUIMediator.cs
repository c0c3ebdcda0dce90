namespace Game;

/// <summary>A chest on sale, or several for one price.</summary>
/// <param name="Cost">Gems, unless the balance names a price for a single chest. Nothing: the free chest.</param>
/// <param name="IsGift">It costs nothing for once, and isn't one of the day's free chests.</param>
public sealed record LootBoxPurchaseInfo(LootBoxType Type, int Cost = 0, int Amount = 1, bool IsGift = false);

/// <summary>Lowers the prices of chests.</summary>
public interface IChestDiscounts
{
    /// <param name="cost">What the chest always costs.</param>
    int GetDiscountedCost(LootBoxType type, int cost);

    /// <summary>Which step of the discount holds, for the event log; 0 for none.</summary>
    int GetSaleIndex(LootBoxType type);

    /// <summary>The player has paid for it.</summary>
    void OnSold(LootBoxType type);
}

/// <summary>Sells chests for gems and hands out the free ones, one at a time, wherever they are on offer.</summary>
public sealed class LootBoxUIMediator(
    MUI ui, GameStats stats, IChestNumbers numbers, RewardService rewards, ManagerFreeChestController freeChests,
    EventLegendaryChestsService legendaryChests, IEnumerable<IChestDiscounts> discounts, Linker level)
{
    bool _purchaseInProgress;

    /// <summary>Of several discounts, the best holds.</summary>
    public int GetCost(LootBoxPurchaseInfo info)
    {
        var cost = GetFullCost(info);
        return discounts.Select(discount => discount.GetDiscountedCost(info.Type, cost)).Append(cost).Min();
    }

    /// <summary>Without discounts. Several chests never cost less than one.</summary>
    public int GetFullCost(LootBoxPurchaseInfo info)
    {
        if (info.IsGift)
            return 0;
        var single = numbers.GetChestShopPrice(info.Type);
        return info.Amount > 1 ? Math.Max(single, info.Cost) : single >= 1 ? single : info.Cost;
    }

    /// <summary>Shows the chest and asks the player. Ends when he has opened it, or has said no.</summary>
    public async Task Offer(LootBoxPurchaseInfo info)
    {
        if (_purchaseInProgress)
            return;
        _purchaseInProgress = true;
        try
        {
            await (info.IsGift ? Ask(ShowPrice(info, 0), () => Give(info)) : GetCost(info) is var cost and >= 1 ? Sell(info, cost) : GiveAway(info));
        }
        finally
        {
            _purchaseInProgress = false;
        }
    }

    Task Sell(LootBoxPurchaseInfo info, int cost) => Ask(ShowPrice(info, cost), () => stats.Get(RewardId.CurrencyGem).TryPay(
        cost, new("shop", "chest", info.Type.GetAnalyticsName()) { Amount = info.Amount, Sale = GetSaleIndex(info.Type) }, () =>
        {
            legendaryChests.RegisterShopPurchase(info.Type);
            foreach (var discount in discounts)
                discount.OnSold(info.Type);
            return Give(info);
        }));

    int GetSaleIndex(LootBoxType type) => discounts.Select(discount => discount.GetSaleIndex(type)).DefaultIfEmpty().Max();

    ManagerChestBuyScreen ShowPrice(LootBoxPurchaseInfo info, int cost) => ui.ShowModeledWindowByFade<ManagerChestBuyScreen, ChestScreenModel>(new(Chest(info.Type), cost));

    Task GiveAway(LootBoxPurchaseInfo info)
    {
        if (ManagerFreeChestController.IsOnboardingSingleChestPending)
            info = info with { Type = LootBoxType.first_free_chest };
        var dialog = ui.ShowModeledWindowByFade<ManagerChestOpenFreeScreen, ChestScreenModel>(new(Chest(info.Type)));
        return Ask(dialog, () => PrefsManager.Together(() =>
        {
            if (dialog.IsForCommercial)
                freeChests.RedeemAdChest();
            else
                freeChests.RedeemFreeChest();
            return Give(info);
        }));
    }

    async Task Ask(BaseChestScreen dialog, Func<Task?> give)
    {
        if (await dialog.OnResultAsync(level.Token) && give() is { } show)
            await show;
    }

    Task Give(LootBoxPurchaseInfo info) => rewards.ApplyReward(info.Type.AsReward(RewardSource.HardCurrency, info.Amount));

    LootBoxDataToOpen Chest(LootBoxType type) => LootBoxDataToOpen.Of(type.GetBoxData(), RewardSource.HardCurrency, stats);
}
