using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Arrays, lists and sets. What was in a list is replaced, not added to.</summary>
sealed class ListForm<T>(Type type) : Form
{
    public override void Write(StringBuilder text, object? value)
    {
        var form = Of(typeof(T));
        text.Append('[');
        var start = text.Length;
        foreach (var item in (ICollection<T>?)value ?? [])
        {
            if (text.Length > start)
                text.Append(',');
            form.Write(text, item);
        }
        text.Append(']');
    }

    public override object Read(JsonElement json, object? old)
    {
        var form = Of(typeof(T));
        var items = new List<T>(json.GetArrayLength());
        foreach (var entry in json.EnumerateArray())
            if ((entry.ValueKind == JsonValueKind.Null ? form.Blank() : form.Read(entry, null)) is T item)
                items.Add(item);
        if (type.IsArray)
            return items.ToArray();

        var list = (ICollection<T>)(old ?? Blank());
        list.Clear();
        foreach (var item in items)
            list.Add(item);
        return list;
    }

    public override object Blank() => type.IsArray ? Array.Empty<T>() : Activator.CreateInstance(type)!;
}
