using System.Security.Cryptography;
using System.Text;

namespace LiveOps;

/// <summary>Proves that a body comes from the other side and belongs to this call.</summary>
public sealed class RequestHashUtility(string secretKey)
{
    const int HashLength = HMACSHA256.HashSizeInBytes;

    readonly byte[] _key = Encoding.UTF8.GetBytes(secretKey);

    public byte[] AppendHash(ReadOnlySpan<byte> body, string requestId) => [.. body, .. ComputeHash(body, requestId)];

    /// <summary>The body without its tag, or an error when the tag is not that of this body and call.</summary>
    public ReadOnlyMemory<byte> GetRequestData(ReadOnlyMemory<byte> raw, string requestId)
    {
        if (raw.Length >= HashLength)
        {
            var data = raw[..^HashLength];
            if (CryptographicOperations.FixedTimeEquals(raw.Span[^HashLength..], ComputeHash(data.Span, requestId)))
                return data;
        }
        throw new InvalidDataException("Message hash does not match the calculated hash");
    }

    byte[] ComputeHash(ReadOnlySpan<byte> body, string requestId)
    {
        using var hash = IncrementalHash.CreateHMAC(HashAlgorithmName.SHA256, _key);
        hash.AppendData(body);
        hash.AppendData(Encoding.UTF8.GetBytes(requestId));
        return hash.GetHashAndReset();
    }
}
