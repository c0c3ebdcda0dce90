using LiveOps;

namespace Offers;

/// <summary>Sells the piggy bank. What it pays is settled when the player says yes, however late the store confirms.</summary>
public sealed class PiggyBankSale(PiggyBankOfferService piggy, MIAPManager store, PiggyBankAnalytics analytics, QuestEvents events) : IProductContents
{
    public const string Source = "piggy_bank";

    static readonly Logger Log = Logger.For<PiggyBankSale>();

    /// <summary>None while the store is closed.</summary>
    public StoreProduct? GetProduct(PiggyStateDetail detail) => store.CheckForFetched(ProductId(detail));

    public static string OfferName(PiggyStateDetail detail) => $"piggy_lvl_{detail.Level + 1}";

    /// <summary>What a level gives on top of its gems.</summary>
    public static Reward? GetAdditionalReward(Bundle bundle) => bundle.Reward?.Items?.Select(item => item switch
    {
        ChestRewardItem chest => BaseLootBoxConfig.Find(chest.ExternalChestType)?.LootBoxType.AsReward(RewardSource.PiggyBankIAP, chest.Count),
        RewardItem { Type: ItemType.Gem } gems => Currency(RewardId.CurrencyGem, gems.Count),
        RewardItem { Type: ItemType.Bourbon } bourbon => Currency(RewardId.CurrencyBourbon, bourbon.Count),
        RewardItem { Type: ItemType.Hammer } hammers => Currency(RewardId.CurrencyHammer, hammers.Count),
        _ => null,
    }).FirstOrDefault(reward => reward is not null);

    public async Task Buy()
    {
        if (piggy.Detail.CurrentValue is not { CanBuy: true } detail || store.IsPurchaseInProgress(ProductId(detail)))
            return;
        PrefsManager.SetString(PrefKeys.PiggyPrePurchaseData, $"{detail.Payout};{detail.Level};{detail.Gems}");
        PrefsManager.ForceSave();
        await store.BuyProductAsync(ProductId(detail), Source, OfferName(detail));
    }

    public IReadOnlyList<Reward>? GetRewards(string productId) => piggy.Detail.CurrentValue is { } detail && ProductId(detail) == productId
        ? [.. new[] { Currency(RewardId.CurrencyGem, Settled(detail)?.Purchased ?? detail.Payout), GetAdditionalReward(detail.Bundle) }.OfType<Reward>()]
        : null;

    public void OnSold(Purchase purchase)
    {
        var detail = piggy.Detail.CurrentValue!;
        if (Settled(detail) is null)
            Log.Error("Nothing was noted before the piggy bank was paid for; it is taken as it is now");
        var (purchased, collected) = Settled(detail) ?? (detail.Payout, detail.Gems);
        PrefsManager.SetInt(PrefKeys.LastBoughtPiggyLevel, detail.Level);
        analytics.OnPurchased(purchased, detail.Level, collected);
        piggy.Offer!.HandleBought(purchase.TransactionId, purchased);
        events.OnPiggyBroken();
        events.OnPiggyLastLevelCached();
    }

    static (int Purchased, int Collected)? Settled(PiggyStateDetail detail) =>
        PrefsManager.GetString(PrefKeys.PiggyPrePurchaseData).Split(';').Select(part => int.TryParse(part, out var number) ? number : -1).ToArray()
            is [>= 0 and var purchased, var level, var collected] && level == detail.Level ? (purchased, collected) : null;

    static string ProductId(PiggyStateDetail detail) => detail.Bundle.Cost.RealCurrency?.ProductId ?? "";

    static Reward Currency(RewardId id, int amount) => new(id, RewardType.Currency, amount, RewardSource.PiggyBankIAP);
}
