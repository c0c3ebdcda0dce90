using System.Text;
using System.Text.Json;
using R3;

namespace Engine;

/// <summary>A reactive property is a record with one value. Reading tells its subscribers.</summary>
sealed class ReactiveForm<T> : Form
{
    public override void Write(StringBuilder text, object? value)
    {
        text.Append("{\"value\":");
        Of(typeof(T)).Write(text, ((ReactiveProperty<T>)(value ?? Blank())).Value);
        text.Append('}');
    }

    public override object Read(JsonElement json, object? old)
    {
        var property = (ReactiveProperty<T>)(old ?? Blank());
        if (json.TryGetProperty("value", out var value) && Of(typeof(T)).Read(value, property.Value) is T read)
            property.Value = read;
        return property;
    }

    public override object Blank() => new ReactiveProperty<T>((T)Of(typeof(T)).Blank()!);
}
