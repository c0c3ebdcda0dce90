using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Values that may be of several classes carry a tag from the table on their base class.</summary>
sealed class KindForm : Form
{
    const string TagName = "_kind";

    static readonly Logger Log = Logger.For<KindForm>();

    readonly Type _base;
    readonly Dictionary<string, RecordForm> _forms = [];
    readonly Dictionary<Type, string> _tags = [];

    public KindForm(Type type)
    {
        _base = type;
        foreach (var kind in type.GetCustomAttributes<RecordKindAttribute>(inherit: false))
        {
            _forms.Add(kind.Tag, new(kind.Type));
            _tags.Add(kind.Type, kind.Tag);
        }
    }

    public override void Write(StringBuilder text, object? value)
    {
        if (value is null)
            text.Append("null");
        else if (_tags.TryGetValue(value.GetType(), out var tag))
            _forms[tag].Write(text, value, $"\"{TagName}\":\"{tag}\"");
        else
            throw new NotSupportedException($"{value.GetType()} is not among the kinds of {_base}");
    }

    public override object? Read(JsonElement json, object? old)
    {
        var tag = json.TryGetProperty(TagName, out var name) ? name.GetString()! : "";
        if (_forms.TryGetValue(tag, out var form))
            return form.Read(json, old?.GetType() == form.Type ? old : null);
        Log.Warning($"'{tag}' is no kind of {_base.Name}: the entry is dropped");
        return null;
    }

    public override object? Blank() => null;
}
