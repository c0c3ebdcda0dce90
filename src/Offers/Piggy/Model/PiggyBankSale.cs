using LiveOps;

namespace Offers;

/// <summary>Sells the piggy bank. What is in it is settled when the player says yes, however late the store confirms.</summary>
public sealed class PiggyBankSale(PiggyBankOfferService piggy, MIAPManager store, PiggyBankAnalytics analytics, QuestEvents events) : ISeller
{
    public const string Source = "piggy_bank";

    public string Name => Source;

    /// <summary>None while the store is closed.</summary>
    public StoreProduct? GetProduct(PiggyStateDetail detail) => store.CheckForFetched(ProductId(detail));

    /// <summary>What a level gives on top of its gems.</summary>
    public static IReadOnlyList<Reward> GetPresents(Bundle bundle) =>
        [.. ParseRewardService.ParseIReward(bundle.Reward, RewardSource.PiggyBankIAP).Select(present => present.AsBought())];

    /// <summary>The bank as it is now.</summary>
    public static Deal GetDeal(PiggyStateDetail detail) => new(ProductId(detail), Source)
    {
        Seller = Source,
        Offer = $"piggy_lvl_{detail.Level + 1}",
        Bundle = $"{detail.Level}",
        Rewards = [new(RewardId.CurrencyGem, RewardType.Currency, detail.Payout, RewardSource.PiggyBankIAP), .. GetPresents(detail.Bundle)],
        Details = $"{detail.Gems}",
    };

    public async Task<PurchaseResult> Buy() =>
        piggy.Detail.CurrentValue is not { CanBuy: true } detail ? PurchaseResult.Unavailable
        : store.IsPurchaseInProgress(GetDeal(detail)) ? PurchaseResult.Pending
        : await store.BuyProductAsync(GetDeal(detail));

    public bool OnSold(Purchase purchase)
    {
        if (piggy.Offer is not { } offer)
            return false;
        var deal = purchase.Deal;
        var (level, paid) = (int.Parse(deal.Bundle), int.Parse(deal.Rewards[0].Amount));
        PrefsManager.SetInt(PiggyKeys.LastBoughtPiggyLevel, level);
        analytics.OnPurchased(paid, level, int.Parse(deal.Details));
        offer.HandleBought(purchase.TransactionId, paid);
        events.OnPiggyBroken();
        events.OnPiggyLastLevelCached();
        return true;
    }

    static string ProductId(PiggyStateDetail detail) => detail.Bundle.Cost.RealCurrency?.ProductId ?? "";
}
