using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Enumerations are stored as their numbers, so that members can be renamed. People may write the names.</summary>
sealed class EnumForm(Type type) : Form
{
    public override void Write(StringBuilder text, object? value) =>
        text.Append(Convert.ToInt64(value, CultureInfo.InvariantCulture));

    public override object Read(JsonElement json, object? old) => json.ValueKind == JsonValueKind.String
        ? Enum.TryParse(type, json.GetString(), out var value) ? value : throw new FormatException($"{type.Name} has no {json}")
        : Enum.ToObject(type, json.GetInt64());

    public override object Blank() => Enum.ToObject(type, 0);
}
