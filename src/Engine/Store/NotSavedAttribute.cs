namespace Engine;

/// <summary>Leaves a field or property out of the record's text.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotSavedAttribute : Attribute;
