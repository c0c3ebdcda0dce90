/*
 * Moves the shape weights of the faces below its node towards those of an emotion. SetEmotion and
 * ResetEmotion only set targets through Aim, and OnUpdate lets Move step towards them until none
 * is left to reach. SetEmotionImmediate does it in one unlimited step.
 */
namespace Art;

/// <summary>Leads the faces below its node from one emotion to the next.</summary>
public sealed class FaceEmotionController(FaceEmotionLibrary? library = null) : Component
{
    readonly FaceEmotionLibrary _library = library ?? FaceEmotionLibrary.Shared;
    (FaceShapes Face, float[] Targets)[] _faces = [];
    bool _moving;

    /// <summary>Seconds from nothing to the full weight.</summary>
    public float TransitionDuration { get; set; } = .2f;

    /// <summary>Turns to an emotion over time. An unknown one changes nothing.</summary>
    public void SetEmotion(string id)
    {
        if (_library.TryGet(id) is { } emotion)
            Aim(emotion.Weights);
    }

    public void SetEmotionImmediate(string id)
    {
        if (_library.TryGet(id) is not { } emotion)
            return;
        Aim(emotion.Weights);
        Move(float.PositiveInfinity);
    }

    /// <summary>Turns back to rest.</summary>
    public void ResetEmotion() => Aim([]);

    protected override void OnCreate() => FindFaces();

    protected override void OnUpdate()
    {
        // The speed is constant: .2 seconds and a frame of .02 give a step of 10, so a change of
        // 50 takes five frames.
        if (_moving)
            Move(TransitionDuration > 0 ? 100 / TransitionDuration * Delta : float.PositiveInfinity);
    }

    void FindFaces()
    {
        // An empty result is looked up again at the next Aim; once faces are found, the list stays
        // as it is.
        if (_faces.Length == 0)
            _faces = [.. Node.All<FaceShapes>().Select(face => (face, new float[face.Count]))];
    }

    void Aim(BlendShapeWeight[] weights)
    {
        FindFaces();
        foreach (var (face, targets) in _faces)
        {
            // Sends shapes that the emotion doesn't name back to 0.
            Array.Clear(targets);
            foreach (var (name, weight) in weights)
                if (face.IndexOf(name) is >= 0 and var index)
                    targets[index] = weight;
        }
        _moving = true;
    }

    void Move(float step)
    {
        _moving = false;
        foreach (var (face, targets) in _faces)
            for (var i = 0; i < targets.Length; i++)
            {
                var left = targets[i] - face[i];
                // Landing on the target itself prevents overshooting and lets the comparison below
                // come out equal, which ends the movement.
                face[i] = Math.Abs(left) <= step ? targets[i] : face[i] + Math.Sign(left) * step;
                _moving |= face[i] != targets[i];
            }
    }
}
