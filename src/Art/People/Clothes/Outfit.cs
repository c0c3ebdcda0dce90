using System.Numerics;

namespace Art;

/// <summary>What a person wears below the head. The shirt takes the colour of the top; the rest is added to it.</summary>
public sealed partial record Outfit(string Name, Wear Details)
{
    public bool LongSleeves { get; init; }

    /// <summary>In the colour of the top, over bare legs.</summary>
    public bool Skirt { get; init; }

    /// <summary>Hangs from the hips, instead of trousers or a skirt.</summary>
    public Wear? Gown { get; init; }

    /// <summary>The trousers reach up over the chest, in the accent colour.</summary>
    public bool HasBib { get; init; }

    /// <summary>The pattern of the shirt goes on along the arms.</summary>
    public bool Checked { get; init; }

    static readonly Finish Gold = Finish.Satin(0xFFD24A);

    static void Button(Sculptor on, float x, float up, Finish color, float radius = .025f, float lift = .02f) =>
        on.Ball(color, on.Torso.Front(x, up, lift), new Vector3(radius, radius, radius * .6f));

    /// <summary>Two points of cloth beside the neck.</summary>
    static void Collar(Sculptor on, Finish color)
    {
        if (!on.IsFine)
            return;
        foreach (var side in Physique.Sides)
            on.Strand(color, [new(side * .16f, on.Torso.Height + .015f, .03f), new(side * .13f, on.Torso.Height - .02f, .17f),
                on.Torso.Front(side * .1f, .84f, .03f)],
                [.03f, .045f, .02f], .5f, 8);
    }
}
