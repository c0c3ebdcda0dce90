using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>A record is an object with a member for each field and automatic property.</summary>
sealed class RecordForm : Form
{
    readonly ConstructorInfo? _constructor;
    readonly Member[] _members;

    public RecordForm(Type type, bool lowerNames = false)
    {
        Type = type;
        _constructor = type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []);
        _members = [.. Members(type).Select(member => lowerNames ? member with { Name = member.Name.ToLowerInvariant() } : member)];
    }

    public Type Type { get; }

    public override void Write(StringBuilder text, object? value) => Write(text, value, "");

    /// <param name="head">A member that stands before the record's own.</param>
    public void Write(StringBuilder text, object? value, string head)
    {
        value ??= Blank();
        text.Append('{').Append(head);
        var first = head.Length == 0;
        foreach (var member in _members)
        {
            text.Append(first ? "\"" : ",\"").Append(member.Name).Append("\":");
            first = false;
            var part = member.Field.GetValue(value);
            if (part is null && member.MayEnd)
                text.Append("null");
            else
                member.Form.Write(text, part);
        }
        text.Append('}');
    }

    public override object Read(JsonElement json, object? old)
    {
        var record = old ?? Create();
        foreach (var member in _members)
        {
            var part = member.Field.GetValue(record);
            if ((json.TryGetProperty(member.Name, out var value) || member.ShortName is { } other && json.TryGetProperty(other, out value))
                && value.ValueKind != JsonValueKind.Null)
                part = member.Form.Read(value, part) ?? part;
            else if (part is null && !member.MayEnd)
                part = member.Form.Blank();
            else
                continue;
            member.Field.SetValue(record, part);
        }
        return record;
    }

    public override object Blank()
    {
        var record = Create();
        foreach (var member in _members)
            if (!member.MayEnd && member.Field.GetValue(record) is null)
                member.Field.SetValue(record, member.Form.Blank());
        return record;
    }

    object Create() => _constructor?.Invoke(null) ?? RuntimeHelpers.GetUninitializedObject(Type);

    static IEnumerable<Member> Members(Type type)
    {
        const BindingFlags declared =
            BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

        if (type.BaseType is { } parent && parent != typeof(object) && parent != typeof(ValueType))
            foreach (var member in Members(parent))
                yield return member;

        foreach (var field in type.GetFields(declared).OrderBy(field => field.MetadataToken))
        {
            // An automatic property keeps its value in a hidden field named <Name>k__BackingField.
            var isHidden = field.IsDefined(typeof(CompilerGeneratedAttribute));
            var name = isHidden ? field.Name[(field.Name.IndexOf('<') + 1)..Math.Max(0, field.Name.IndexOf('>'))] : field.Name;
            var source = isHidden ? type.GetProperty(name, declared) : (MemberInfo)field;
            if (source is not null && !source.IsDefined(typeof(NotSavedAttribute)) && !field.IsDefined(typeof(NotSavedAttribute)))
                yield return new(name, source.GetCustomAttribute<ShortNameAttribute>()?.Name, field,
                    MayEnd: !type.IsValueType && field.FieldType.IsAssignableFrom(type));
        }
    }

    /// <param name="MayEnd">A record that holds another of its own type ends in null; nothing else is ever null.</param>
    sealed record Member(string Name, string? ShortName, FieldInfo Field, bool MayEnd)
    {
        Form? _form;

        public Form Form => _form ??= Of(Field.FieldType);
    }
}
