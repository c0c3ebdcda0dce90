namespace LiveOps;

/// <summary>Tells whether an offer or event is for the player.</summary>
public static class FilterExtensions
{
    /// <summary>With a type given, only the filters of this type count.</summary>
    public static bool IsMatch(this IFilterContainer container, IUserValueProvider provider, FilterType type = FilterType.None)
    {
        if (container.OrFilters is not { Count: > 0 } groups)
            throw new InvalidOperationException($"IsMatch: null or empty OrFilters for '{container.Id}'");
        foreach (var group in groups)
            if (group.IsMatch(provider, type))
                return true;
        return false;
    }
}
