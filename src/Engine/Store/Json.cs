using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Engine;

/// <summary>Ordinary JSON for documents that people or servers write: enumerations by name, comments allowed.</summary>
public static class Json
{
    static ReadOnlySpan<byte> ByteOrderMark => "\uFEFF"u8;

    [ThreadStatic]
    static object? s_target;

    static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new JsonStringEnumConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { CreateInTarget } },
    };

    public static string ToText<T>(T value) => JsonSerializer.Serialize(value, Options);

    /// <exception cref="JsonException">The text can't be read.</exception>
    public static T? FromText<T>(string text) => JsonSerializer.Deserialize<T>(text, Options);

    /// <inheritdoc cref="FromText{T}(string)"/>
    public static T? FromBytes<T>(ReadOnlySpan<byte> text) =>
        JsonSerializer.Deserialize<T>(text.StartsWith(ByteOrderMark) ? text[3..] : text, Options);

    /// <summary>Lays the text over an existing object. Lists and objects inside it are replaced, not added to.</summary>
    /// <exception cref="JsonException">The text can't be read.</exception>
    public static void Fill(object target, string text)
    {
        s_target = target;
        try
        {
            JsonSerializer.Deserialize(text, target.GetType(), Options);
        }
        finally
        {
            s_target = null;
        }
    }

    /// <summary>The first object that a filling creates is the one to be filled.</summary>
    static void CreateInTarget(JsonTypeInfo type)
    {
        if (type.Kind == JsonTypeInfoKind.Object && type.CreateObject is { } create)
            type.CreateObject = () =>
            {
                var target = s_target;
                s_target = null;
                return target ?? create();
            };
    }
}
