namespace Engine;

/// <summary>
/// One row of the table of kinds that a base class can have in saved texts. The tag is stored in place of the type's
/// name, so classes can be renamed; a tag is never changed or used again.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class RecordKindAttribute(string tag, Type type) : Attribute
{
    public string Tag => tag;
    public Type Type => type;
}
