using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using MessagePack;

namespace LiveOps;

/// <summary>
/// The balance as people write it: a JSON document for each item that there is, named after it. Hashes of ids and the dates
/// of repeating events are worked out here, so they never run out and nobody writes them by hand.
/// </summary>
public sealed class BalanceDocuments : IPackagedBalance
{
    static readonly JsonSerializerOptions Options = new()
    {
        Converters = { new JsonStringEnumConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { UnionJson.Describe } },
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    public BalanceDocuments(IReadOnlyDictionary<string, string> documents, DateTime now)
    {
        foreach (var (name, text) in documents)
        {
            var property = typeof(ClientBalanceRaw).GetProperty(name) ?? throw new InvalidDataException($"The balance has no item {name}");
            try
            {
                var node = JsonNode.Parse(text, documentOptions: new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true })!;
                DocumentHashes.Add(node);
                RepeatingEvents.Expand(node, now);
                property.SetValue(Balance, node.Deserialize(property.PropertyType, Options));
            }
            catch (JsonException error)
            {
                throw new InvalidDataException($"{name}: {error.Message}", error);
            }
        }
        Balance.VersionDetail = (Balance.VersionDetail ?? new()) with { BalanceHash = GetHash(documents, now) };
        BalanceCheck.Run(Balance);
    }

    public ClientBalanceRaw Balance { get; } = new();

    public static BalanceDocuments Read(string folder, DateTime now) =>
        new(Directory.EnumerateFiles(folder, "*.json").Order().ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText), now);

    /// <summary>All server tests have the same items.</summary>
    public Task<byte[]?> LoadAsync(string path)
    {
        var parts = path.Split('/');
        var property = parts.Length == 2 ? typeof(ClientBalanceRaw).GetProperty(parts[1]) : null;
        var data = property == null ? null : MessagePackSerializer.Serialize(property.PropertyType, property.GetValue(Balance), BalanceSerializer.Options);
        return Task.FromResult(data);
    }

    /// <summary>With the month changes which dates the events have.</summary>
    static byte[] GetHash(IReadOnlyDictionary<string, string> documents, DateTime now)
    {
        var all = string.Join('\n', documents.OrderBy(item => item.Key, StringComparer.Ordinal).Select(item => item.Key + item.Value).Append($"{now:yyyy-MM}"));
        return SHA256.HashData(Encoding.UTF8.GetBytes(all))[..8];
    }
}
