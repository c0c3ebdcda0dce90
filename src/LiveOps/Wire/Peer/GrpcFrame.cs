using System.Buffers.Binary;

namespace LiveOps;

/// <summary>The five bytes before every message: not compressed, and so long.</summary>
public static class GrpcFrame
{
    const int HeaderLength = 5;

    public static byte[] Wrap(ReadOnlySpan<byte> message)
    {
        var frame = new byte[HeaderLength + message.Length];
        BinaryPrimitives.WriteInt32BigEndian(frame.AsSpan(1), message.Length);
        message.CopyTo(frame.AsSpan(HeaderLength));
        return frame;
    }

    public static ReadOnlyMemory<byte> Unwrap(ReadOnlyMemory<byte> frame)
    {
        var isPlain = frame.Length >= HeaderLength && frame.Span[0] == 0;
        if (!isPlain || BinaryPrimitives.ReadInt32BigEndian(frame.Span[1..]) != frame.Length - HeaderLength)
            throw new InvalidDataException("Not one whole message");
        return frame[HeaderLength..];
    }
}
