namespace Game;

[AttributeUsage(AttributeTargets.Field)]
public sealed class IntPrefKeyAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field)]
public sealed class FloatPrefKeyAttribute : Attribute;

/// <summary>The value is a double, kept as text.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DoublePrefKeyAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field)]
public sealed class StringPrefKeyAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field)]
public sealed class GlobalPrefKeyAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field)]
public sealed class DebugPrefKeyAttribute : Attribute;
