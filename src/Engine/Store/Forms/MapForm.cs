using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Maps are three lists: the keys twice, for readers of old saves, and their values.</summary>
sealed class MapForm<TKey, TValue>(Type type) : Form where TKey : notnull
{
    static readonly ListForm<TKey> Keys = new(typeof(List<TKey>));
    static readonly ListForm<TValue> Values = new(typeof(List<TValue>));

    public override void Write(StringBuilder text, object? value)
    {
        var map = (IDictionary<TKey, TValue>?)value ?? new Dictionary<TKey, TValue>();
        text.Append("{\"_keyValues\":");
        var start = text.Length;
        Keys.Write(text, map.Keys);
        var keys = text.ToString(start, text.Length - start);
        text.Append(",\"_keys\":").Append(keys).Append(",\"_values\":");
        Values.Write(text, map.Values);
        text.Append('}');
    }

    public override object Read(JsonElement json, object? old)
    {
        var map = (IDictionary<TKey, TValue>)(old ?? Blank());
        map.Clear();
        if (!json.TryGetProperty("_keys", out var keys) || !json.TryGetProperty("_values", out var values))
            return map;

        var valueForm = Of(typeof(TValue));
        var next = values.EnumerateArray();
        foreach (var key in (List<TKey>)Keys.Read(keys, null))
            if ((next.MoveNext() ? valueForm.Read(next.Current, null) : valueForm.Blank()) is TValue value)
                map[key] = value;
        return map;
    }

    public override object Blank() => Activator.CreateInstance(type)!;
}
