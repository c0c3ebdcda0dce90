namespace Engine;

/// <summary>A recording, ready to be played: 16-bit samples, left and right by turns.</summary>
public class Sound(string name, short[] samples)
{
    /// <summary>Samples in a second, for each ear.</summary>
    public const int Rate = 44100;

    public float Length => (float)Frames / Rate;

    /// <summary>Samples for each ear.</summary>
    internal virtual int Frames => samples.Length / 2;

    /// <summary>What it takes of the machine's memory.</summary>
    internal virtual int Size => samples.Length * sizeof(short);

    internal short[] Samples => samples;

    /// <summary>A part of it, until the next one is asked for.</summary>
    internal virtual ReadOnlySpan<short> Read(int frame, int count) => samples.AsSpan(2 * frame, 2 * count);

    public override string ToString() => name;
}
