using R3;

namespace Offers;

/// <summary>Thanks the player for his first purchase and for his second, whatever he buys.</summary>
public sealed class PurchaseBonusService(MRemoteConfig remote, RewardService rewards) : IPurchaseLog
{
    readonly PackedReward[][] _bonuses = Json.FromText<PackedReward[][]>(remote.GetStringValue("purchase_bonuses"))!;
    readonly Subject<IReadOnlyList<Reward>> _earned = new();

    /// <summary>The next purchase brings these too. None: he has had all.</summary>
    public IReadOnlyList<Reward> Next => Given < _bonuses.Length ? Goods.Of(_bonuses[Given], $"purchase_bonus_{Given + 1}") : [];

    /// <summary>Which one is next, from 1.</summary>
    public int Number => Given + 1;

    /// <summary>They are promised, and wait to be shown.</summary>
    public Observable<IReadOnlyList<Reward>> Earned => _earned;

    static int Given => PrefsManager.GetInt(PurchaseBonusKeys.Given);

    void IPurchaseLog.OnPurchase(Purchase purchase, StoreProduct product)
    {
        var bonus = Next;
        if (bonus.Count == 0)
            return;
        PrefsManager.SetInt(PurchaseBonusKeys.Given, Given + 1);
        rewards.Promise(bonus);
        _earned.OnNext(bonus);
    }
}

static class PurchaseBonusKeys
{
    [IntPrefKey("PurBonGvn")] public const string Given = "PurchaseBonusesGiven";
}
