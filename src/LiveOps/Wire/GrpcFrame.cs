using System.Buffers.Binary;

namespace LiveOps;

/// <summary>The five bytes before every message: a zero for "not compressed", and the length.</summary>
public static class GrpcFrame
{
    public const int HeaderLength = 5;

    public static byte[] Wrap(ReadOnlySpan<byte> message)
    {
        var frame = new byte[HeaderLength + message.Length];
        BinaryPrimitives.WriteInt32BigEndian(frame.AsSpan(1), message.Length);
        message.CopyTo(frame.AsSpan(HeaderLength));
        return frame;
    }

    public static int ReadLength(ReadOnlySpan<byte> frame) =>
        frame is [0, < 0x80, _, _, _, ..] ? BinaryPrimitives.ReadInt32BigEndian(frame[1..]) : throw new InvalidDataException("Not a plain message");

    public static ReadOnlyMemory<byte> Unwrap(ReadOnlyMemory<byte> frame) =>
        ReadLength(frame.Span) == frame.Length - HeaderLength ? frame[HeaderLength..] : throw new InvalidDataException("Not one whole message");
}
