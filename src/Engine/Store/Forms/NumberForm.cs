using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Numbers, written so that they read back exactly. Some servers write them as texts.</summary>
sealed class NumberForm<T> : Form where T : struct, INumber<T>, IMinMaxValue<T>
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
        // What is too large to be counted is as much as can be. Infinite, it couldn't be saved again.
        JsonValueKind.Number => T.Clamp(T.Parse(JsonMarshal.GetRawUtf8Value(json), NumberStyles.Float, CultureInfo.InvariantCulture), T.MinValue, T.MaxValue),
        JsonValueKind.String when T.TryParse(json.GetString(), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && T.IsFinite(number) => number,
        _ => throw new FormatException($"{json} is no number"),
    };

    public override object Blank() => T.Zero;
}
