using R3;

namespace Features;

/// <summary>The shelf in the cellar: how much there is of each reagent, and how much fits.</summary>
public sealed class OrdersStorage(FuelOrdersBalanceProvider balance, OrdersCollection collection, GameStats stats, MAnalytics analytics) : IRewardRoom
{
    readonly PlayerStorageSave _save = PrefsManager.GetRecord<PlayerStorageSave>(OrdersKeys.FuelOrdersStorageSave);
    readonly Subject<Unit> _changed = new();

    public Observable<Unit> Changed => _changed;

    /// <summary>Gems for the next larger shelf; none for the largest.</summary>
    public int? UpgradePrice => Numbers.GetUpgradePrice(_save.StorageLevel);

    FuelOrdersStorageSection Numbers => balance.Data.Storage;

    public int GetAmount(OrderItemType item) => _save.Amounts.GetValueOrDefault(item);
    public int GetCapacity(OrderItemType item) => Numbers.GetCapacity(item, _save.StorageLevel);
    public int GetNextCapacity(OrderItemType item) => Numbers.GetCapacity(item, _save.StorageLevel + 1);

    /// <summary>There is at least one reagent that has no more room.</summary>
    public bool IsFull => Reagents.All.Any(IsFullOf);

    public bool IsFullOf(OrderItemType item) => GetAmount(item) >= GetCapacity(item);

    /// <summary>The player has had the reagent once, or one of his recipes asks for it.</summary>
    public bool IsRevealed(OrderItemType item) =>
        _save.Amounts.ContainsKey(item) || collection.Known.Any(recipe => recipe.AllReagents.Any(need => need.Item == item));

    public bool HasRoomFor(Reward reward) => GetSurplus(reward) == 0;

    /// <summary>How much of a reward would be lost, if it came now.</summary>
    public int GetSurplus(Reward reward)
    {
        if (!Reagents.Rewards.Contains(reward.ID) || reward.IsBought || Numbers.AllowsOverflow(reward.Source.GetCreditSource()))
            return 0;
        var (item, amount) = (Reagents.Rewards.KeyOf(reward.ID), reward.GetIntAmount());
        return Math.Clamp(GetAmount(item) + amount - GetCapacity(item), 0, amount);
    }

    /// <param name="isBought">All of it comes, whatever the document says about its source.</param>
    /// <returns>What has found room. The rest is lost, unless it was paid for or comes only once.</returns>
    public int Add(OrderItemType item, int amount, RewardSource source, bool isBought = false)
    {
        if (amount < 1)
            return 0;
        var credited = isBought || Numbers.AllowsOverflow(source.GetCreditSource()) ? amount : Math.Clamp(GetCapacity(item) - GetAmount(item), 0, amount);
        if (credited < amount)
            analytics.Send("fuel_warehouse_interaction", ("type", item.GetAnalyticsName()), ("amount", amount - credited),
                ("level", _save.StorageLevel), ("max_size", GetCapacity(item)));
        Set(item, GetAmount(item) + credited);
        Save();
        return credited;
    }

    /// <summary>What is missing for this stage.</summary>
    public IReadOnlyList<FuelOrdersItemAmount> GetMissing(OrderRecipe recipe, int stage) => GetMissing(recipe, stage, stage + 1);

    public IReadOnlyList<FuelOrdersItemAmount> GetMissing(OrderRecipe recipe, int from, int to) =>
    [
        .. recipe.GetReagents(from, to).Select(need => need with { Amount = need.Amount - GetAmount(need.Item) }).Where(need => need.Amount > 0),
    ];

    /// <summary>The first stage, from this one on, for which the shelf doesn't have enough after supplying those before it.</summary>
    public int GetAutoBuildStage(OrderRecipe recipe, int from)
    {
        var until = from;
        while (until < recipe.Stages.Count && recipe.GetReagents(from, until + 1).All(need => need.Amount <= GetAmount(need.Item)))
            until++;
        return until;
    }

    /// <summary>Takes what these stages need. There is enough: see <see cref="GetAutoBuildStage"/>.</summary>
    internal void Take(OrderRecipe recipe, int from, int to)
    {
        for (var stage = from; stage < to; stage++)
            foreach (var need in recipe.GetReagents(stage, stage + 1))
            {
                Set(need.Item, GetAmount(need.Item) - need.Amount);
                analytics.OnSpend(need.Item.GetAnalyticsName(), need.Amount, GetAmount(need.Item), "fuel_order", $"stage_{stage + 1}");
            }
        Save();
    }

    /// <summary>Buys the next larger shelf. False without one, or without the gems for it.</summary>
    public bool TryUpgrade()
    {
        if (UpgradePrice is not { } price)
            return false;
        // The log counts shelves from 1.
        var purpose = new Purpose("warehouse_capacity_upgrade", "fuel_warehouse", $"level_{_save.StorageLevel + 2}") { Amount = 0 };
        return stats.Get(RewardId.CurrencyGem).TryPay(price, purpose, () =>
        {
            _save.StorageLevel++;
            Save();
        });
    }

    void Set(OrderItemType item, int amount) => _save.Amounts[item] = amount;

    void Save()
    {
        PrefsManager.SetRecord(OrdersKeys.FuelOrdersStorageSave, _save);
        _changed.OnNext(default);
    }

    sealed class PlayerStorageSave
    {
        public Dictionary<OrderItemType, int> Amounts = [];
        public int StorageLevel;
    }
}
