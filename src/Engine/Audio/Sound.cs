namespace Engine;

/// <summary>A recording, ready to be played: 16-bit samples, left and right by turns.</summary>
public sealed class Sound(string name, short[] samples)
{
    /// <summary>Samples in a second, for each ear.</summary>
    public const int Rate = 44100;

    public string Name => name;
    public float Length => (float)Frames / Rate;

    internal int Frames => samples.Length / 2;
    internal short[] Samples => samples;

    public override string ToString() => name;
}
