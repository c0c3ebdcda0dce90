using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;
using MessagePack;

namespace LiveOps;

/// <summary>
/// The balance as people write it: a JSON document for each item that there is, named after it. Hashes of ids and the dates
/// of repeating events are worked out here, so they never run out and nobody writes them by hand.
/// </summary>
public sealed class BalanceDocuments : IPackagedBalance
{
    static readonly Logger Log = Logger.For<BalanceDocuments>();
    static readonly JsonDocumentOptions Reading = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
    static readonly string CompiledFile = $"balance-v{ClientBalanceRaw.NetworkVersion}.dat";
    static readonly Lock Compiling = new();

    public BalanceDocuments(IReadOnlyDictionary<string, string> documents, DateTime now)
    {
        foreach (var (name, text) in documents)
        {
            var property = typeof(ClientBalanceRaw).GetProperty(name) ?? throw new InvalidDataException($"The balance has no item {name}");
            try
            {
                var node = JsonNode.Parse(text, documentOptions: Reading)!;
                OwnDays.Expand(node);
                DocumentHashes.Add(node);
                RepeatingEvents.Expand(node, now);
                property.SetValue(Balance, node.Deserialize(property.PropertyType, DocumentJson.Options));
            }
            // The second is for things that don't say of which kind they are.
            catch (Exception error) when (error is JsonException or NotSupportedException)
            {
                throw new InvalidDataException($"{name}: {error.Message}", error);
            }
        }
        Balance.VersionDetail = (Balance.VersionDetail ?? new()) with { BalanceHash = GetHash(documents, now) };
        BalanceCheck.Run(Balance);
    }

    BalanceDocuments(ClientBalanceRaw compiled) => Balance = compiled;

    public ClientBalanceRaw Balance { get; } = new();

    /// <param name="cache">Keeps the result while documents and month stay the same: working it out takes seconds and megabytes.</param>
    public static BalanceDocuments Read(string folder, DateTime now, DataFolder? cache = null)
    {
        var texts = Directory.EnumerateFiles(folder, "*.json").ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);
        if (cache is null)
            return new(texts, now);
        lock (Compiling)
        {
            if (TryReadCompiled(cache) is { VersionDetail.BalanceHash: { } hash } compiled && hash.SequenceEqual(GetHash(texts, now)))
                return new(compiled);
            var documents = new BalanceDocuments(texts, now);
            TryWriteCompiled(cache, documents.Balance);
            return documents;
        }
    }

    /// <summary>All server tests have the same items.</summary>
    public Task<byte[]?> LoadAsync(string path)
    {
        var parts = path.Split('/');
        var property = parts.Length == 2 ? typeof(ClientBalanceRaw).GetProperty(parts[1]) : null;
        if (property is null)
            return Task.FromResult<byte[]?>(null);
        var item = property.GetValue(Balance);
        return Task.FromResult<byte[]?>(MessagePackSerializer.Serialize(property.PropertyType, item, BalanceSerializer.Options));
    }

    static ClientBalanceRaw? TryReadCompiled(DataFolder cache)
    {
        try
        {
            return cache.Read(CompiledFile) is { } data ? BalanceSerializer.Deserialize<ClientBalanceRaw?>(data) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or MessagePackSerializationException)
        {
            Log.Warning($"{CompiledFile} is made anew: {error.Message}");
            return null;
        }
    }

    static void TryWriteCompiled(DataFolder cache, ClientBalanceRaw balance)
    {
        try
        {
            cache.Write(CompiledFile, BalanceSerializer.Serialize(balance));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{CompiledFile} is not kept: {error.Message}");
        }
    }

    /// <summary>The month counts, too, because the dates of the events change with it.</summary>
    static byte[] GetHash(IReadOnlyDictionary<string, string> documents, DateTime now)
    {
        var texts = documents.OrderBy(item => item.Key, StringComparer.Ordinal).Select(item => item.Key + item.Value);
        var all = string.Join('\n', texts.Append($"{now:yyyy-MM}"));
        return SHA256.HashData(Encoding.UTF8.GetBytes(all))[..8];
    }
}
