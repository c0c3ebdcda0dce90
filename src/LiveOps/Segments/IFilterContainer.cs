namespace LiveOps;

/// <summary>An offer or event that is only for some players.</summary>
public interface IFilterContainer
{
    string Id { get; }
    int IdHash { get; }
    bool IsEnabled { get; }
    sbyte Priority { get; }
    int GroupIdHash { get; }

    /// <summary>It is for whom one of these groups fits.</summary>
    IReadOnlyList<FilterGroup>? OrFilters { get; }
}
