using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>
/// Reads enumerations by their names in what strangers write. JSON takes any number for a name, too; one that stands for nothing would only
/// be noticed by whoever looks for it later, in the middle of the game.
/// </summary>
public sealed class KnownNames : JsonConverterFactory
{
    static readonly JsonStringEnumConverter Names = new();

    public override bool CanConvert(Type type) => type.IsEnum;

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Reader<>).MakeGenericType(type), Names.CreateConverter(type, options))!;

    /// <summary>Whether the value has a name: without one, its text is its number. Combined flags have one, too.</summary>
    internal static bool Has(object value) => value.ToString() is [var first, ..] && first != '-' && !char.IsAsciiDigit(first);

    sealed class Reader<T>(JsonConverter<T> names) : JsonConverter<T> where T : struct, Enum
    {
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Check(names.Read(ref reader, type, options));

        public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            Check(names.ReadAsPropertyName(ref reader, type, options));

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => names.Write(writer, value, options);

        public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            names.WriteAsPropertyName(writer, value, options);

        static T Check(T value) => Has(value) ? value : throw new JsonException($"{typeof(T).Name} has no {value}");
    }
}
