using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using MessagePack;

namespace LiveOps;

/// <summary>
/// The balance as people write it: a JSON document for each item that there is, named after it. Hashes of ids and the dates
/// of repeating events are worked out here, so they never run out and nobody writes them by hand.
/// </summary>
public sealed class BalanceDocuments : IPackagedBalance
{
    static readonly JsonDocumentOptions Reading = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    public BalanceDocuments(IReadOnlyDictionary<string, string> documents, DateTime now)
    {
        foreach (var (name, text) in documents)
        {
            var property = typeof(ClientBalanceRaw).GetProperty(name) ?? throw new InvalidDataException($"The balance has no item {name}");
            try
            {
                var node = JsonNode.Parse(text, documentOptions: Reading)!;
                DocumentHashes.Add(node);
                RepeatingEvents.Expand(node, now);
                property.SetValue(Balance, node.Deserialize(property.PropertyType, DocumentJson.Options));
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
        new(Directory.EnumerateFiles(folder, "*.json").ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText), now);

    /// <summary>All server tests have the same items.</summary>
    public Task<byte[]?> LoadAsync(string path)
    {
        var parts = path.Split('/');
        var property = parts.Length == 2 ? typeof(ClientBalanceRaw).GetProperty(parts[1]) : null;
        if (property == null) return Task.FromResult<byte[]?>(null);
        var item = property.GetValue(Balance);
        return Task.FromResult<byte[]?>(MessagePackSerializer.Serialize(property.PropertyType, item, BalanceSerializer.Options));
    }

    /// <summary>With the month changes which dates the events have.</summary>
    static byte[] GetHash(IReadOnlyDictionary<string, string> documents, DateTime now)
    {
        var texts = documents.OrderBy(item => item.Key, StringComparer.Ordinal).Select(item => item.Key + item.Value);
        var all = string.Join('\n', texts.Append($"{now:yyyy-MM}"));
        return SHA256.HashData(Encoding.UTF8.GetBytes(all))[..8];
    }
}
