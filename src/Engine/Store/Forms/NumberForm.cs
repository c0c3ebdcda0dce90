using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Numbers, written so that they read back exactly. Some servers write them as texts.</summary>
sealed class NumberForm<T> : Form where T : struct, INumber<T>
{
    public override void Write(StringBuilder text, object? value)
    {
        var number = (T)value!;
        if (!T.IsFinite(number))
            throw new ArgumentException($"{number} can't be saved");
        text.Append(CultureInfo.InvariantCulture, $"{number}");
    }

    public override object Read(JsonElement json, object? old) => json.ValueKind switch
    {
        JsonValueKind.Number when T.Parse(JsonMarshal.GetRawUtf8Value(json), NumberStyles.Float, CultureInfo.InvariantCulture) is var number && T.IsFinite(number) => number,
        JsonValueKind.String when T.TryParse(json.GetString(), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && T.IsFinite(number) => number,
        _ => throw new FormatException($"{json} is no number"),
    };

    public override object Blank() => T.Zero;
}
