namespace Features;

/// <summary>Decides which companies stand at the gates, to which business they want, and what they pay.</summary>
public sealed class MiniOrdersGenerator(
    MiniOrdersBalanceData numbers, Infos infos, MLevelStats levelStats, GameStats stats, OrdersActivator fuelOrders, OrdersStorage shelf, OrdersCollection recipes)
{
    /// <summary>Convoys want to one of so many best businesses.</summary>
    const int TopStationsCount = 2;

    /// <summary>Businesses where somebody works, so that a convoy can be served.</summary>
    public IEnumerable<WaystallBuilding> Staffed => infos.All<WaystallBuilding>().IntersectBy(levelStats.Stats.GetUnlockedStationsWithEmployees(), business => business.Station);

    /// <param name="special">The type of the order in the lane for companies in a hurry.</param>
    public IReadOnlyList<MiniOrder> Draw(MiniOrderType special)
    {
        WaystallBuilding[] best = [.. Staffed.OrderByDescending(business => business.Income.GetValue()).Take(TopStationsCount)];
        if (best is [])
            return [];
        var companies = Enumerable.Range(0, Companies.All.Count).ToList();
        companies.Shuffle();
        var (paid, shared) = (new List<MiniOrderReward>(), DrawMultiplier());
        return
        [
            .. Enumerable.Range(0, numbers.OrderSlots).Select(slot =>
            {
                var (type, business) = (slot == numbers.VipSlotNumber - 1 ? special : MiniOrderType.Standard, best.RandomElement()!);
                var cars = Runtime.Current.Random.Range(numbers.CarCountMin, numbers.CarCountMax + 1);
                var multiplier = numbers.OrderMultiplierPerSlot ? DrawMultiplier() : shared;
                var reward = DrawReward(type, paid);
                return new MiniOrder
                {
                    Type = type, TargetStation = business.Station.Type, CarCount = cars, Company = companies[slot],
                    RewardType = reward is { IsMoney: false } ? reward.RewardType : MiniOrderReward.Money,
                    Amount = reward is { IsMoney: false } ? reward.GetAmount(stats.StateNumber) : business.Income.GetValue() * cars * multiplier,
                };
            }),
        ];
    }

    float DrawMultiplier() => float.Lerp(numbers.OrderMultiplierMin, numbers.OrderMultiplierMax, (float)Runtime.Current.Random.Next());

    /// <param name="paid">What the ordinary companies before this one pay.</param>
    /// <returns>Null where only money is left.</returns>
    MiniOrderReward? DrawReward(MiniOrderType type, List<MiniOrderReward> paid)
    {
        var all = numbers.GetRewards(type);
        HashSet<OrderItemType> needed = fuelOrders.AreOrdersOpen ? [.. recipes.Known.SelectMany(recipe => recipe.AllReagents).Select(need => need.Item)] : [];
        // On a finished level there is nothing left to buy with its money.
        var prefersReagents = needed.Count > 0 && levelStats.Stats.LevelCompleted.CurrentValue;
        var paysMoney = type == MiniOrderType.Standard && !prefersReagents || all.All(reward => reward.Reagent is null);
        MiniOrderReward[] fitting = [.. all.Where(Fits)];
        if (type != MiniOrderType.Standard)
            return fitting.GetRandomWeight(GetWeight);

        MiniOrderReward[] others = [.. fitting.Where(reward => reward.IsMoney || !paid.Contains(reward))];
        var drawn = (others is [] && prefersReagents ? fitting : others).GetRandomWeight(GetWeight);
        if (drawn is not null)
            paid.Add(drawn);
        return drawn;

        bool Fits(MiniOrderReward reward) => reward.IsMoney ? paysMoney : reward.Reagent is not { } item || needed.Contains(item) && !shelf.IsFullOf(item);

        int GetWeight(MiniOrderReward reward) =>
            (int)(1000 * reward.Weight / (reward.IsMoney ? MathF.Pow(numbers.MoneySlotWeightDivisor, paid.Count(other => other.IsMoney)) : 1));
    }
}
