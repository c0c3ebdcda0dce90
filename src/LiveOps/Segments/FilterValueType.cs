namespace LiveOps;

/// <summary>What a whole number in a rule stands for.</summary>
public enum FilterValueType { None, IntYesNo, DateTime, TimeSpan }
