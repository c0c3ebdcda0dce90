namespace Art;

/// <summary>Moves the mouth of a face while it speaks.</summary>
public sealed class SpeakController : Component
{
    const float SyllableDuration = .11f;

    /// <summary>How open and how round the mouth is, syllable by syllable.</summary>
    static readonly (float Open, float Round)[] Syllables =
        [(90, 0), (35, 10), (70, 60), (10, 0), (100, 10), (50, 90), (25, 0), (80, 20), (0, 0), (60, 0)];

    FaceShapes? _face;
    int _open, _round;
    float _time;

    public bool IsSpeaking { get; set; }

    protected override void OnCreate()
    {
        _face = Node.All<FaceShapes>().FirstOrDefault();
        (_open, _round) = (_face?.IndexOf("speak") ?? -1, _face?.IndexOf("speak round") ?? -1);
        Enabled = _open >= 0 && _round >= 0;
    }

    protected override void OnUpdate()
    {
        _time = (_time + Delta) % (SyllableDuration * Syllables.Length);
        var (open, round) = IsSpeaking ? Syllables[(int)(_time / SyllableDuration) % Syllables.Length] : default;
        Approach(_open, open);
        Approach(_round, round);
    }

    void Approach(int shape, float target)
    {
        var weight = float.Lerp(_face![shape], target, 1 - MathF.Pow(.62f, 60 * Delta));
        _face[shape] = Math.Abs(weight - target) < 1 ? target : weight;
    }
}
