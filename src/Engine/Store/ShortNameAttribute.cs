namespace Engine;

/// <summary>A second name under which a member of a record is read. It is written under its own.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ShortNameAttribute(string name) : Attribute
{
    public string Name => name;
}
