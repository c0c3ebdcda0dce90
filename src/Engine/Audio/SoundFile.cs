using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>A long recording that stays on the disk. Only what is heard at the moment is in memory.</summary>
sealed class SoundFile(string name, SafeFileHandle file, int frames) : Sound(name, [])
{
    short[] _heard = [];

    internal override int Frames => frames;
    internal override int Size => _heard.Length * sizeof(short);

    internal override ReadOnlySpan<short> Read(int frame, int count)
    {
        if (_heard.Length < 2 * count)
            _heard = new short[2 * count];
        var heard = _heard.AsSpan(0, 2 * count);
        var read = RandomAccess.Read(file, MemoryMarshal.AsBytes(heard), WaveFile.HeaderSize + (long)frame * WaveFile.FrameSize);
        heard[(read / sizeof(short))..].Clear();
        return heard;
    }
}
