/*
 * Holds the conditions of one rule group in a separate list for each filter class, and joins them
 * with a logical AND. The public IsMatch passes each list to the private overload and stops at the
 * first list that fails, so filters after it are not evaluated and cannot throw. FilterExtensions
 * joins whole groups with OR.
 */
using MessagePack;

namespace LiveOps;

/// <summary>Conditions that must all hold.</summary>
[MessagePackObject]
public sealed record FilterGroup
{
    [Key(0)] public IReadOnlyList<IntFilter>? Integer { get; init; }
    [Key(1)] public IReadOnlyList<LongFilter>? Long { get; init; }
    [Key(2)] public IReadOnlyList<ULongFilter>? ULong { get; init; }
    [Key(3)] public IReadOnlyList<FloatFilter>? Float { get; init; }
    [Key(4)] public IReadOnlyList<DoubleFilter>? Double { get; init; }
    [Key(5)] public IReadOnlyList<StringFilter>? String { get; init; }
    [Key(6)] public IReadOnlyList<StringHashFilter>? StringHash { get; init; }
    [Key(7)] public IReadOnlyList<CombinedHashFilter<IntFilter, int>>? IntegerCombinedHash { get; init; }
    [Key(8)] public IReadOnlyList<CombinedHashFilter<FloatFilter, float>>? FloatCombinedHash { get; init; }
    [Key(9)] public IReadOnlyList<CombinedHashFilter<StringHashFilter, int>>? StringCombinedHash { get; init; }

    /// <summary>With a type given, only the filters of this type count.</summary>
    public bool IsMatch(IUserValueProvider provider, FilterType type = FilterType.None) =>
        IsMatch(Integer, provider, type) && IsMatch(Long, provider, type) && IsMatch(ULong, provider, type)
        && IsMatch(Float, provider, type) && IsMatch(Double, provider, type)
        && IsMatch(String, provider, type) && IsMatch(StringHash, provider, type)
        && IsMatch(IntegerCombinedHash, provider, type) && IsMatch(FloatCombinedHash, provider, type)
        && IsMatch(StringCombinedHash, provider, type);

    /// <summary>
    /// Flattens in the same order as IsMatch checks, with null lists left out.
    /// </summary>
    public IReadOnlyList<IFilter> GetAllFilters() =>
    [
        .. Integer ?? [], .. Long ?? [], .. ULong ?? [], .. Float ?? [], .. Double ?? [], .. String ?? [],
        .. StringHash ?? [], .. IntegerCombinedHash ?? [], .. FloatCombinedHash ?? [], .. StringCombinedHash ?? [],
    ];

    /// <summary>
    /// Takes each typed list as a list of IFilter through covariance. A null list gives a null
    /// Count, the loop never runs and the answer is true, so a group without filters fits everyone.
    /// </summary>
    static bool IsMatch(IReadOnlyList<IFilter>? filters, IUserValueProvider provider, FilterType type)
    {
        for (var i = 0; i < filters?.Count; i++)
        {
            // None switches the restriction off. With a type given, filters of other types are
            // passed over, so a group that has none of that type matches.
            var isSkipped = type != FilterType.None && filters[i].Type != type;
            if (!isSkipped && !filters[i].IsMatch(provider))
                return false;
        }
        return true;
    }
}
