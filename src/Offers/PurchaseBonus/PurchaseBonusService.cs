namespace Offers;

/// <summary>Thanks the player for his first purchase and for his second, whatever he buys.</summary>
public sealed class PurchaseBonusService(MRemoteConfig remote, RewardService rewards, CollectionChoice collection) : IPurchaseLog
{
    readonly PackedReward[][] _bonuses = remote.GetRecord<PackedReward[][]>("purchase_bonuses");
    readonly List<Reward> _unseen = [];

    /// <summary>What the next purchase brings on top. Empty once the player has had all bonuses.</summary>
    public IReadOnlyList<Reward> Next => Get(Given);

    /// <summary>Bonuses that the player has got without being told, as the game was closed too early.</summary>
    public IReadOnlyList<Reward> Untold => [.. Enumerable.Range(0, Given).TakeLast(PrefsManager.GetInt(PurchaseBonusKeys.Untold)).SelectMany(Get)];

    /// <summary>How many bonuses the player has got.</summary>
    public int Given => PrefsManager.GetInt(PurchaseBonusKeys.Given);

    /// <summary>Bonuses that are promised, but weren't shown yet. The caller has to show and give them.</summary>
    public IReadOnlyList<Reward> TakeUnseen()
    {
        Reward[] unseen = [.. _unseen];
        _unseen.Clear();
        return unseen;
    }

    public void OnTold() => PrefsManager.DeleteKey(PurchaseBonusKeys.Untold);

    IReadOnlyList<Reward> Get(int number) => number < _bonuses.Length ? Goods.Of(_bonuses[number], $"purchase_bonus_{number + 1}").For(collection) : [];

    void IPurchaseLog.OnPurchase(Purchase purchase, StoreProduct product)
    {
        var bonus = Next;
        if (bonus.Count == 0)
            return;
        PrefsManager.SetInt(PurchaseBonusKeys.Given, Given + 1);
        PrefsManager.SetInt(PurchaseBonusKeys.Untold, PrefsManager.GetInt(PurchaseBonusKeys.Untold) + 1);
        rewards.Promise(bonus);
        _unseen.AddRange(bonus);
    }
}
