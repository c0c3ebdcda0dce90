namespace LiveOps;

/// <summary>Finds rules that could never fit anybody, or would fail when they are asked.</summary>
static class RuleCheck
{
    /// <param name="further">Rules that it has beside those that say for whom it is.</param>
    public static IEnumerable<string> FindFaults(IFilterContainer owner, IReadOnlyList<FilterGroup>? further)
    {
        if (owner.OrFilters is not { Count: > 0 })
            yield return $"{owner.Id} has no filter group; an empty one is for everybody";
        foreach (var filter in (owner.OrFilters ?? []).Concat(further ?? []).SelectMany(group => group.GetAllFilters()))
            if (FilterDescriptor.Get(filter.Type) is not { } row || !IsSound(filter, row))
                yield return $"{owner.Id}: {filter.Type} cannot be asked like this: {filter}";
    }

    static bool IsSound(IFilter filter, FilterDescriptor row) => filter switch
    {
        IntFilter single => row.Class == FilterClass.Int && IsComplete(single, row.IsExact) && IsKnown(single, row),
        ULongFilter single => row.Class == FilterClass.ULong && IsComplete(single, row.IsExact),
        FloatFilter single => row.Class == FilterClass.Float && IsComplete(single, row.IsExact),
        StringFilter single => row.Class == FilterClass.Text && IsComplete(single),
        StringHashFilter single => row.Class == FilterClass.StringHash && IsComplete(single),
        CombinedHashFilter<IntFilter, int> combined => row.Class == FilterClass.CombinedInt && IsSound(combined, row),
        CombinedHashFilter<FloatFilter, float> combined => row.Class == FilterClass.CombinedFloat && IsSound(combined, row),
        CombinedHashFilter<StringHashFilter, int> combined => row.Class == FilterClass.CombinedStringHash && IsSound(combined, row),
        _ => false,
    };

    /// <summary>
    /// A negative condition would have to hold in every context that the player is in, and he is always in several. What he has bought in events is known
    /// only of those in which he has bought something, so there it fits whoever hasn't.
    /// </summary>
    static bool IsSound<TFilter, T>(CombinedHashFilter<TFilter, T> filter, FilterDescriptor row) where TFilter : StructFilter<T> where T : struct, IComparable<T> =>
        filter.StringHash is not null && IsComplete(filter.StringHash) && filter.Values?.Count == row.Combined!.Count
        && filter.Values.Zip(row.Combined).All(place => (place.First.Condition.IsPositive() || IsOfPurchases(row.Type)) && IsComplete(place.First, FilterDescriptor.Get(place.Second.Type)!.IsExact));

    static bool IsOfPurchases(FilterType type) => type is FilterType.EventOfferPurchased or FilterType.EventBundlePurchased or FilterType.EventProductPurchased
        or FilterType.EventBaseCostPurchased or FilterType.EventGroupPurchased;

    /// <summary>Of some types, players have only a few of the values that a rule could name.</summary>
    static bool IsKnown(IntFilter filter, FilterDescriptor row) => !row.IsExact || row.Allowed is not { } names
        || (filter.List ?? [filter.Value]).All(value => names.Contains(row.Values is { } type ? $"{Enum.ToObject(type, value)}" : $"{value}"));

    static bool IsComplete<T>(StructFilter<T> filter, bool isExact) where T : struct, IComparable<T> => filter.Condition switch
    {
        FilterCondition.InRange => !isExact && filter.Range is not null,
        FilterCondition.Greater or FilterCondition.GreaterOrEqual or FilterCondition.Less or FilterCondition.LessOrEqual => !isExact,
        _ => IsComplete(filter),
    };

    static bool IsComplete<T>(Filter<T> filter) =>
        filter is { Condition: FilterCondition.Equal or FilterCondition.NotEqual } or { Condition: FilterCondition.InList or FilterCondition.NotInList, List.Count: > 0 };
}
