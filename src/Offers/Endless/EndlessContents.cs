namespace Offers;

/// <summary>What stands along the endless road.</summary>
/// <param name="FirstLap">For each step the number of its toll, or 0 where it is free.</param>
/// <param name="SecondLap">The same for the steps after the first lap, again and again.</param>
/// <param name="Free">What free steps hold, in turn.</param>
sealed record EndlessContents(int[] FirstLap, int[] SecondLap, PackedReward[][] Free, PricedGoods[] Tolls, PackedReward[] Suitcase)
{
    public bool IsSound => SecondLap.Length > 0 && Free.Length > 0 && FirstLap.Concat(SecondLap).All(number => number >= 0 && number <= Tolls.Length);

    public PricedGoods? TollOf(int step) => NumberAt(step) is > 0 and var number ? Tolls[number - 1] : null;

    /// <summary>Free steps before this one.</summary>
    public int CountFree(int step) => Enumerable.Range(0, step).Count(before => NumberAt(before) == 0);

    /// <summary>The number of a step's toll, or 0 where it is free.</summary>
    public int NumberAt(int step) => step < FirstLap.Length ? FirstLap[step] : SecondLap[(step - FirstLap.Length) % SecondLap.Length];
}
