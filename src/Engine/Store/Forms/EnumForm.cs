using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Enumerations are stored as their numbers, so that members can be renamed. People may write the names.</summary>
sealed class EnumForm(Type type) : Form
{
    /// <summary>Refuses a number that stands for nothing.</summary>
    [ThreadStatic]
    public static bool IsStrict;

    public override void Write(StringBuilder text, object? value) =>
        text.Append(Convert.ToInt64(value, CultureInfo.InvariantCulture));

    public override object Read(JsonElement json, object? old)
    {
        var value = json.ValueKind != JsonValueKind.String ? Enum.ToObject(type, json.GetInt64())
            : Enum.TryParse(type, json.GetString(), out var named) ? named
            : throw new FormatException($"{type.Name} has no {json}");
        return IsStrict && !KnownNames.Has(value) ? throw new FormatException($"{type.Name} has no {json}") : value;
    }

    public override object Blank() => Enum.ToObject(type, 0);
}
