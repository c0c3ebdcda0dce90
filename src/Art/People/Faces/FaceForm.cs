/*
 * Sums up the measures of a face: Reset puts in the resting values, then one Add for each active
 * shape puts its weighted changes on top, and the indexer reads the result. The shape index is a
 * position in Names, which has the same order as ByIndex because both come from the one
 * dictionary.
 */
using static Art.FaceFeature;

namespace Art;

/// <summary>The measures of a face at one moment: those at rest, changed by what the face does.</summary>
sealed class FaceForm
{
    /// <summary>
    /// One slot for each feature, found by the enum's number. All are 0 until the first Reset,
    /// which is not yet the face at rest.
    /// </summary>
    readonly float[] _values = new float[Enum.GetValues<FaceFeature>().Length];

    /// <summary>
    /// Features that aren't listed rest at 0.
    /// </summary>
    static readonly (FaceFeature Feature, float Value)[] AtRest =
    [
        (BrowHeight, -.165f), (BrowOuter, .018f), (BrowArch, -.03f), (Lids, .05f),
        (MouthWidth, .1f), (MouthCorners, -.014f), (MouthBend, .028f),
    ];

    static readonly Dictionary<string, (FaceFeature Feature, float Change)[]> Shapes = new()
    {
        ["blink"] = [(Lids, 1)],
        ["lids"] = [(Lids, .5f)],
        ["glare"] = [(Lids, .37f), (LidSlant, .02f)],
        ["brows up"] = [(BrowHeight, -.05f), (BrowArch, -.015f)],
        ["brows down"] = [(BrowHeight, .03f), (BrowInner, .05f), (BrowOuter, -.038f), (BrowArch, .018f)],
        ["brows worried"] = [(BrowInner, -.035f), (BrowOuter, .012f), (BrowHeight, -.008f)],
        ["brow raised"] = [(BrowTilt, .028f)],
        ["smile"] = [(MouthWidth, .02f), (MouthCorners, -.02f), (MouthBend, .045f)],
        ["frown"] = [(MouthCorners, .038f), (MouthBend, -.05f), (MouthWidth, -.006f)],
        ["smirk"] = [(MouthTilt, .026f), (MouthWidth, .012f), (MouthBend, .016f)],
        ["open"] = [(MouthOpening, .12f)],
        ["wide"] = [(MouthWidth, .03f)],
        ["round"] = [(MouthRoundness, 1), (MouthWidth, -.05f)],
        ["speak"] = [(MouthOpening, .095f)],
        ["speak round"] = [(MouthRoundness, .8f), (MouthWidth, -.035f)],
        ["kiss"] = [(MouthRoundness, 1), (MouthWidth, -.062f), (MouthOpening, .03f)],
        ["look left"] = [(GazeX, -.022f)],
        ["look right"] = [(GazeX, .022f)],
        ["look up"] = [(GazeY, -.022f)],
        ["stars"] = [(Stars, 1)],
        ["hearts"] = [(Hearts, 1)],
    };

    /// <summary>All that a face can do.</summary>
    public static readonly string[] Names = [.. Shapes.Keys];

    /// <summary>
    /// Static fields are set from top to bottom, so this and Names have to stay below Shapes.
    /// </summary>
    static readonly (FaceFeature Feature, float Change)[][] ByIndex = [.. Shapes.Values];

    public float this[FaceFeature feature] => _values[(int)feature];

    public void Reset()
    {
        Array.Clear(_values);
        foreach (var (feature, value) in AtRest)
            _values[(int)feature] = value;
    }

    /// <param name="weight">From 0 to 100.</param>
    public void Add(int shape, float weight)
    {
        // Adds instead of setting, so shapes mix. A smile at 50 takes MouthWidth from .1 to .11
        // and MouthCorners from -.014 to -.024. Nothing is clamped here: a full blink takes Lids
        // from .05 to 1.05.
        foreach (var (feature, change) in ByIndex[shape])
            _values[(int)feature] += change * weight / 100;
    }
}
