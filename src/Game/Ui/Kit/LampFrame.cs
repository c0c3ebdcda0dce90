namespace Game;

/// <summary>A frame of lamps, of which two in three are lit. They run around it.</summary>
sealed class LampFrame(Image frame, IReadOnlyList<Sprite> phases) : Component
{
    const double Step = .28;

    protected override void OnUpdate() => frame.Sprite = phases[(int)(Clock.UnscaledTime / Step) % phases.Count];
}

partial class Kit
{
    /// <summary>A frame of lamps for things such as a shop window or the sign on a roof.</summary>
    /// <param name="band">How wide the frame is.</param>
    public Image LampFrame(float width, float height, float band)
    {
        Sprite[] phases = [.. Enumerable.Range(0, 3).Select(phase => Surfaces.Lamps(width, height, band, phase))];
        var frame = Picture(phases[0], width, height);
        frame.Node.Add(new LampFrame(frame, phases));
        return frame;
    }
}
