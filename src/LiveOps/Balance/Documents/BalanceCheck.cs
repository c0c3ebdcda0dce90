namespace LiveOps;

/// <summary>
/// Finds what would go wrong silently in the game: events and offers that could never come, rules that could never fit,
/// and products whose price nobody could tell.
/// </summary>
static class BalanceCheck
{
    public static void Run(ClientBalanceRaw balance)
    {
        var faults = FindFaults(balance).ToList();
        if (faults.Count > 0) throw new InvalidDataException(string.Join('\n', faults));
    }

    static IEnumerable<string> FindFaults(ClientBalanceRaw balance)
    {
        if (balance.VersionDetail is not { BalanceVersion: > 0 }) yield return "BalanceVersion must be at least 1";

        var events = balance.UnifiedBalance?.Event;
        var offers = balance.GetOfferSettings().SelectMany(item => item.Offers ?? []).ToList();
        var groups = balance.GetOfferSettings().SelectMany(item => item.OfferGroups ?? []).ToList();
        var allEvents = events?.GetAllEvents() ?? [];
        var eventGroups = (events?.EventGroups ?? []).OfType<IEventGroupSettings>().ToList();

        foreach (var id in FindDoubles(allEvents.Select(item => item.Id)).Concat(FindDoubles(offers.Select(item => item.Id))))
            yield return $"{id} stands twice";
        foreach (var item in allEvents.Where(item => !eventGroups.Exists(group => group.IdHash == item.GroupIdHash && group.MaxEvents > 0)))
            yield return $"{item.Id} has no group with room for it";
        foreach (var item in offers.Where(item => !groups.Exists(group => group.IdHash == item.GroupIdHash && group.MaxOffers > 0)))
            yield return $"{item.Id} has no group with room for it";

        foreach (var item in offers.Where(item => item.Bundles is not { Count: > 0 } || item.Bundles.Any(bundle => bundle.Cost == null)))
            yield return $"{item.Id} has nothing to sell, or no price for it";
        foreach (var item in offers.Where(item => item is { LifetimeBehaviour: OfferLifetimeBehaviour.Duration, Duration.Ticks: <= 0 }))
            yield return $"{item.Id} would be over at once";
        var bundles = offers.SelectMany(item => item.Bundles ?? []);
        var prices = bundles.Select(bundle => bundle.Cost?.RealCurrency).OfType<CostItem>().Distinct();
        foreach (var id in FindDoubles(prices.Select(price => $"{price.ProductId}")))
            yield return $"The product '{id}' has several prices";

        foreach (var item in allEvents.Concat<IFilterContainer>(offers))
        {
            if (item.OrFilters is not { Count: > 0 }) yield return $"{item.Id} has no filter group; an empty one is for everybody";
            foreach (var filter in (item.OrFilters ?? []).SelectMany(group => group.GetAllFilters()))
                if (!IsInPlace(filter)) yield return $"{item.Id}: {filter.Type} cannot be asked like this: {filter}";
        }
    }

    static IEnumerable<string> FindDoubles(IEnumerable<string> ids) =>
        ids.GroupBy(id => id).Where(group => group.Count() > 1).Select(group => group.Key);

    /// <summary>A filter in the wrong list, or with the wrong number of places, never fits anybody.</summary>
    static bool IsInPlace(IFilter filter)
    {
        if (FilterDescriptor.Get(filter.Type) is not { } row) return false;
        return filter switch
        {
            IntFilter => row.Class == FilterClass.Int,
            ULongFilter => row.Class == FilterClass.ULong,
            FloatFilter => row.Class == FilterClass.Float,
            StringFilter => row.Class == FilterClass.Text,
            StringHashFilter => row.Class == FilterClass.StringHash,
            CombinedHashFilter<IntFilter, int> combined =>
                row.Class == FilterClass.CombinedInt && combined.Values.Count == row.Combined!.Count,
            CombinedHashFilter<FloatFilter, float> combined =>
                row.Class == FilterClass.CombinedFloat && combined.Values.Count == row.Combined!.Count,
            CombinedHashFilter<StringHashFilter, int> combined =>
                row.Class == FilterClass.CombinedStringHash && combined.Values.Count == row.Combined!.Count,
            _ => false,
        };
    }
}
