using System.Buffers;
using System.IO.Compression;
using Engine;

namespace LiveOps;

/// <summary>Saved games and public profiles as small blobs.</summary>
public static class ProfileCompressor
{
    static readonly Logger Log = new("LiveOps.ProfileCompressor");

    /// <summary>Unpacked. A leaderboard has one in every row.</summary>
    public const int MaxPublicLength = 1 << 10;

    /// <summary>No profile of the game comes near it; a blob that unpacks to more is an attack.</summary>
    const int MaxLength = 16 << 20;

    /// <summary>The best packing would save a tenth of the bytes, and take whole frames and megabytes for it.</summary>
    const int Quality = 5, Window = 18;

    public static byte[] Compress(ReadOnlySpan<byte> data)
    {
        if (data.IsEmpty)
            throw new ArgumentException("data must be not empty");
        var buffer = new byte[BrotliEncoder.GetMaxCompressedLength(data.Length)];
        if (!BrotliEncoder.TryCompress(data, buffer, out var length, Quality, Window))
            throw new InvalidDataException("Profile cannot be compressed");
        return buffer[..length];
    }

    /// <summary>A blob that was cut short is refused, for half a saved game is none.</summary>
    public static byte[] Decompress(ReadOnlySpan<byte> data, int maxLength = MaxLength)
    {
        if (data.IsEmpty)
            throw new ArgumentException("data must be not empty");
        using var decoder = new BrotliDecoder();
        var output = new ArrayBufferWriter<byte>();
        while (true)
        {
            var status = decoder.Decompress(data, output.GetSpan(1024), out var consumed, out var written);
            data = data[consumed..];
            output.Advance(written);
            if (output.WrittenCount > maxLength)
                throw new InvalidDataException("Profile is too long");
            if (status is OperationStatus.Done)
                return output.WrittenSpan.ToArray();
            if (status is not OperationStatus.DestinationTooSmall)
                throw new InvalidDataException("Profile is damaged");
        }
    }

    /// <summary>Null for nothing, and for what cannot be read; the latter is logged.</summary>
    public static byte[]? TryDecompress(byte[]? data, string context, int maxLength = MaxLength)
    {
        if (data is null)
            return null;
        try
        {
            return Decompress(data, maxLength);
        }
        catch (Exception error) when (error is InvalidDataException or ArgumentException)
        {
            Log.Error(error, $"Failed to decompress {context}");
            return null;
        }
    }
}
