namespace LiveOps;

/// <summary>The list of a filter group in which the filters of a type stand.</summary>
public enum FilterClass { Int, ULong, Float, Text, StringHash, CombinedInt, CombinedFloat, CombinedStringHash }
