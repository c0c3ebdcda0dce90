namespace LiveOps;

/// <summary>What a rule of one filter type may look like, for those who write rules, and when the type has a value.</summary>
public sealed partial record FilterDescriptor(
    FilterType Type,
    FilterClass Class,
    FilterValueType Kind = FilterValueType.None,
    Type? Values = null,
    IReadOnlyList<string>? Allowed = null,
    TriggerType Trigger = TriggerType.None,
    IReadOnlyList<CombinedTypeDescriptor>? Combined = null)
{
    /// <summary>Enumerations whose members have an order, so that a rule may ask for more or less.</summary>
    static readonly Type[] RangeEnumTypes = [typeof(DayOfWeek), typeof(SpendSegment), typeof(PaymentCountSegment)];

    static readonly string[] InstallDayRatios = [.. InstallDayRatio.SupportedValues.Select(ratio => $"{ratio}")];
    static readonly string[] CurrencyNames = [.. CurrencyMap.Data.Keys.Select(type => $"{type}")];

    public static readonly IReadOnlyDictionary<FilterType, FilterDescriptor> Descriptors = CreateTable().ToDictionary(row => row.Type);

    /// <summary>Whether a rule may only ask for exact values, never for more or less.</summary>
    public bool IsExact =>
        Class is not (FilterClass.Int or FilterClass.ULong or FilterClass.Float)
        || (Allowed is not null && Kind != FilterValueType.IntYesNo)
        || (Values is not null && !RangeEnumTypes.Contains(Values));

    public static FilterDescriptor? Get(FilterType type) => Descriptors.GetValueOrDefault(type);
}
