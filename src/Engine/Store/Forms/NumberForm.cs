using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Numbers, written so that they read back exactly.</summary>
sealed class NumberForm<T> : Form where T : struct, INumber<T>
{
    public override void Write(StringBuilder text, object? value)
    {
        var number = (T)value!;
        if (!T.IsFinite(number))
            throw new ArgumentException($"{number} can't be saved");
        text.Append(CultureInfo.InvariantCulture, $"{number}");
    }

    public override object Read(JsonElement json, object? old) =>
        json.ValueKind == JsonValueKind.Number
            ? T.Parse(JsonMarshal.GetRawUtf8Value(json), NumberStyles.Float, CultureInfo.InvariantCulture)
            : throw new FormatException($"{json} is no number");

    public override object Blank() => T.Zero;
}
