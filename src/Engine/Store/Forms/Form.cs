using System.Collections.Concurrent;
using System.Numerics;
using System.Text;
using System.Text.Json;
using R3;

namespace Engine;

/// <summary>How the values of one type are written and read. Worked out once for each type.</summary>
abstract class Form
{
    static readonly ConcurrentDictionary<Type, Form> Known = new();

    public static Form Of(Type type) => Known.GetOrAdd(type, Make);

    public abstract void Write(StringBuilder text, object? value);

    /// <summary>The value in the text, filled into the old one where that can be. Null leaves an entry out.</summary>
    public abstract object? Read(JsonElement json, object? old);

    /// <summary>What stands where there is no value: zero, an empty text or list, a new record.</summary>
    public abstract object? Blank();

    static Form Make(Type type)
    {
        if (type == typeof(string))
            return new TextForm();
        if (type == typeof(bool))
            return new FlagForm();
        if (type.IsEnum)
            return new EnumForm(type);
        if (type.IsPrimitive && Array.Exists(type.GetInterfaces(), part => part == typeof(INumber<>).MakeGenericType(type)))
            return Make(typeof(NumberForm<>), type);
        if (type.IsArray)
            return Make(typeof(ListForm<>), type.GetElementType()!, type);
        if (Arguments(type, typeof(IDictionary<,>)) is [var key, var value])
            return Make(typeof(MapForm<,>), key, value, type);
        if (Arguments(type, typeof(ICollection<>)) is [var item])
            return Make(typeof(ListForm<>), item, type);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(ReactiveProperty<>))
            return Make(typeof(ReactiveForm<>), type.GetGenericArguments()[0]);
        if (type.IsDefined(typeof(RecordKindAttribute), inherit: false))
            return new KindForm(type);

        var isVector = type.Namespace == "System.Numerics";
        if (type.IsAbstract || type.Namespace is { } home && home.StartsWith("System") && !isVector)
            throw new NotSupportedException($"{type} has no saved form: hold the value in another type or mark it [NotSaved]");
        return new RecordForm(type, lowerNames: isVector);
    }

    /// <summary>Makes a form that is generic in the first types; a type after them goes to its constructor.</summary>
    static Form Make(Type form, params Type[] types)
    {
        var count = form.GetGenericArguments().Length;
        return (Form)Activator.CreateInstance(form.MakeGenericType(types[..count]), [.. types[count..]])!;
    }

    static Type[]? Arguments(Type type, Type contract) =>
        Array.Find(type.GetInterfaces(), part => part.IsGenericType && part.GetGenericTypeDefinition() == contract)
            ?.GetGenericArguments();
}
