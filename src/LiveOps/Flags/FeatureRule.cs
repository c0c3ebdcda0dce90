using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace LiveOps;

/// <summary>For whom a remote value is another: for players like these, or for those whom an experiment draws.</summary>
public sealed record FeatureRule
{
    /// <summary>Attributes and what they must be: a value, or a list of which one has to fit.</summary>
    public IReadOnlyDictionary<string, JsonElement>? When { get; init; }

    public JsonElement Value { get; init; }

    public string? Experiment { get; init; }
    public IReadOnlyList<JsonElement>? Variants { get; init; }

    /// <summary>The share of players that the experiment takes.</summary>
    public double Coverage { get; init; } = 1;

    public bool IsMatch(IFeatureAttributes attributes) => When?.All(condition =>
        condition.Value.ValueKind == JsonValueKind.Array
            ? condition.Value.EnumerateArray().Any(item => IsEqual(item, attributes.Get(condition.Key)))
            : IsEqual(condition.Value, attributes.Get(condition.Key))) ?? true;

    /// <summary>The variant of a player, always the same; null for one outside the experiment.</summary>
    public int? Draw(Guid userId)
    {
        // A hash that mixes well, so that the variant in one experiment says nothing about that in another.
        var hash = BinaryPrimitives.ReadUInt32LittleEndian(SHA256.HashData(Encoding.UTF8.GetBytes($"{Experiment}:{userId}")));
        var place = hash / (uint.MaxValue + 1d) / Coverage;
        return place is >= 0 and < 1 ? (int)(place * Variants!.Count) : null;
    }

    static bool IsEqual(JsonElement wanted, object? value) =>
        value is not null && JsonSerializer.SerializeToElement(value) is var element && JsonElement.DeepEquals(wanted, element);
}
