namespace LiveOps;

/// <summary>One place inside a combined value, with the label and the default that a rule shows for it.</summary>
public sealed record CombinedTypeDescriptor(FilterType Type, string Prefix = "", string? DefaultValue = null);
