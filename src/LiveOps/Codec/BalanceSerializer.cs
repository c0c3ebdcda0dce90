using MessagePack;
using MessagePack.Resolvers;

namespace LiveOps;

/// <summary>Records to bytes and back, the same for calls, balance and saved states.</summary>
public static class BalanceSerializer
{
    /// <summary>In bytes, packed or not.</summary>
    public const int MaxLength = 4 << 20;

    /// <summary>A peer may send anything, so depth and unpacked size have an end.</summary>
    public static readonly MessagePackSerializerOptions Options = MessagePackSerializerOptions.Standard
        .WithResolver(CompositeResolver.Create(UnionResolver.Instance, StandardResolver.Instance))
        .WithCompression(MessagePackCompression.Lz4BlockArray)
        .WithSecurity(MessagePackSecurity.UntrustedData
            .WithMaximumObjectGraphDepth(300)
            .WithMaximumDecompressedSize(MaxLength));

    public static byte[] Serialize<T>(T item) => MessagePackSerializer.Serialize(item, Options);

    public static T Deserialize<T>(ReadOnlyMemory<byte> data)
    {
        try
        {
            return MessagePackSerializer.Deserialize<Counted<T>>(data, Options).Value;
        }
        catch (Exception error)
        {
            throw new MessagePackSerializationException($"Failed to deserialize {typeof(T).Name}", error);
        }
    }
}
