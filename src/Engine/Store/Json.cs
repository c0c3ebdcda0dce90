using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;

namespace Engine;

/// <summary>Ordinary JSON for documents that people or servers write: enumerations by name, comments allowed.</summary>
public static class Json
{
    static ReadOnlySpan<byte> ByteOrderMark => "\uFEFF"u8;

    static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new KnownNames() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver(),
    };

    static readonly JsonSerializerOptions Whole = new(Options) { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    public static string ToText<T>(T value) => JsonSerializer.Serialize(value, Options);

    /// <exception cref="JsonException">The text can't be read.</exception>
    public static T? FromText<T>(string text) => JsonSerializer.Deserialize<T>(text, Options);

    /// <summary>For what strangers write: nothing in it is null, and nothing is left out that has no default.</summary>
    /// <exception cref="JsonException">The text can't be read, or lacks something.</exception>
    public static T FromWholeText<T>(string text) where T : class => ParseWhole(text).Deserialize<T>(Whole)!;

    /// <summary>For readers with names of their own: nothing in it is null, and nothing stands there twice.</summary>
    /// <exception cref="JsonException">The text can't be read, or isn't so.</exception>
    public static JsonElement ParseWhole(string text)
    {
        using var document = JsonDocument.Parse(text, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false });
        return HasNull(document.RootElement) ? throw new JsonException("Something in it is null") : document.RootElement.Clone();
    }

    /// <summary>For documents of editors that write null for whatever was left empty: it counts as missing.</summary>
    /// <exception cref="JsonException">It can't be read.</exception>
    public static T? FromLoose<T>(JsonElement value) => WithoutNulls(value).Deserialize<T>(Options);

    /// <inheritdoc cref="FromText{T}(string)"/>
    public static T? FromBytes<T>(ReadOnlySpan<byte> text) =>
        JsonSerializer.Deserialize<T>(text.StartsWith(ByteOrderMark) ? text[3..] : text, Options);

    static bool HasNull(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.Object => value.EnumerateObject().Any(member => HasNull(member.Value)),
        JsonValueKind.Array => value.EnumerateArray().Any(HasNull),
        _ => value.ValueKind == JsonValueKind.Null,
    };

    static JsonNode? WithoutNulls(JsonElement value)
    {
        if (value.ValueKind == JsonValueKind.Array)
            return new JsonArray([.. value.EnumerateArray().Select(WithoutNulls).OfType<JsonNode>()]);
        if (value.ValueKind != JsonValueKind.Object)
            return JsonValue.Create(value);
        var members = new JsonObject();
        foreach (var member in value.EnumerateObject())
            if (WithoutNulls(member.Value) is { } kept)
                members[member.Name] = kept;
        return members;
    }
}
