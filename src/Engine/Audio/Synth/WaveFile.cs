using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Sounds as files that every player can play.</summary>
public static class WaveFile
{
    /// <summary>Files with fewer bytes are read into memory whole.</summary>
    const int LongSize = 2_000_000;

    const int Channels = 2, SampleSize = 2;

    internal const int HeaderSize = 44, FrameSize = Channels * SampleSize;

    public static byte[] Write(Sound sound) => [.. Header(sound.Frames), .. MemoryMarshal.AsBytes<short>(sound.Samples)];

    internal static byte[] Header(int frames)
    {
        var (header, size) = (new byte[HeaderSize], frames * FrameSize);
        using var writer = new BinaryWriter(new MemoryStream(header), Encoding.ASCII);
        writer.Write("RIFF"u8);
        writer.Write(HeaderSize - 8 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)Channels);
        writer.Write(Sound.Rate);
        writer.Write(Sound.Rate * FrameSize);
        writer.Write((short)FrameSize);
        writer.Write((short)(8 * SampleSize));
        writer.Write("data"u8);
        writer.Write(size);
        return header;
    }

    /// <summary>Opens what <see cref="Write"/> wrote; null for anything else. A long recording stays in its file.</summary>
    public static Sound? Open(string name, string path)
    {
        var file = File.OpenHandle(path, share: FileShare.Read | FileShare.Delete);
        var size = RandomAccess.GetLength(file);
        var header = new byte[HeaderSize];
        if (RandomAccess.Read(file, header, 0) < HeaderSize || BitConverter.ToInt32(header, 40) != size - HeaderSize)
        {
            file.Dispose();
            return null;
        }
        var song = new SoundFile(name, file, (int)(size - HeaderSize) / FrameSize);
        if (size > LongSize)
            return song;
        using (file)
            return new(name, song.Read(0, song.Frames).ToArray());
    }
}
