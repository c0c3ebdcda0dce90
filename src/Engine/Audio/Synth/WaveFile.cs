using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Sounds as files that every player can play.</summary>
public static class WaveFile
{
    const int HeaderSize = 44, Channels = 2, SampleSize = 2;

    public static byte[] Write(Sound sound)
    {
        var data = MemoryMarshal.AsBytes<short>(sound.Samples);
        using var file = new MemoryStream(HeaderSize + data.Length);
        using var writer = new BinaryWriter(file, Encoding.ASCII);
        writer.Write("RIFF"u8);
        writer.Write(HeaderSize - 8 + data.Length);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)Channels);
        writer.Write(Sound.Rate);
        writer.Write(Sound.Rate * Channels * SampleSize);
        writer.Write((short)(Channels * SampleSize));
        writer.Write((short)(8 * SampleSize));
        writer.Write("data"u8);
        writer.Write(data.Length);
        writer.Write(data);
        return file.ToArray();
    }

    /// <summary>Reads what <see cref="Write"/> wrote; null for anything else.</summary>
    public static Sound? Read(string name, ReadOnlySpan<byte> file)
    {
        if (file.Length < HeaderSize || BitConverter.ToInt32(file[40..]) != file.Length - HeaderSize)
            return null;
        return new(name, MemoryMarshal.Cast<byte, short>(file[HeaderSize..]).ToArray());
    }
}
