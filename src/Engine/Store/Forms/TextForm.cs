using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Texts, in seven-bit characters so that they survive every way they are sent. What was once saved as a number reads as its digits.</summary>
sealed class TextForm : Form
{
    public override void Write(StringBuilder text, object? value)
    {
        text.Append('"');
        foreach (var character in (string?)value ?? "")
            _ = character switch
            {
                '"' => text.Append("\\\""),
                '\\' => text.Append("\\\\"),
                '\n' => text.Append("\\n"),
                '\r' => text.Append("\\r"),
                '\t' => text.Append("\\t"),
                < ' ' or > '\x7f' => text.Append($"\\u{(int)character:X4}"),
                _ => text.Append(character),
            };
        text.Append('"');
    }

    public override object Read(JsonElement json, object? old) => json.ValueKind == JsonValueKind.Number ? json.GetRawText() : json.GetString()!;

    public override object Blank() => "";
}
