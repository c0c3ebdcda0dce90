namespace Art;

/// <summary>Shapes hair, clothes or jewels for one person.</summary>
public delegate void Wear(Sculptor on, PersonLook look);

/// <summary>Everything that makes a person known, from the street and in close-up.</summary>
public sealed record PersonLook(string Name)
{
    public Finish Skin { get; init; } = SkinTone.Peach;
    public HeadShape Head { get; init; } = new(1);
    public bool Feminine { get; init; }

    /// <summary>The width of the shoulders, as a share of what is usual. The arms grow with them.</summary>
    public float Shoulders { get; init; } = 1;
    public Color Eyes { get; init; } = Color.Hex(0x7A4A28);
    public FaceMarks Marks { get; init; }

    /// <summary>The make-up on the eyelids, if any.</summary>
    public Color? EyeShadow { get; init; }

    /// <summary>The face for pictures.</summary>
    public Emotion Mood { get; init; } = Art.Mood.Smile;

    public Wear? Hair { get; init; }
    public Finish HairColor { get; init; } = 0x4A2E22;
    public Wear? Hat { get; init; }
    public Finish HatColor { get; init; }

    /// <summary>The ribbon of the hat, if it isn't in the accent colour.</summary>
    public Finish? HatBand { get; init; }

    /// <summary>Glasses, beards, jewels.</summary>
    public IReadOnlyList<Wear> Extras { get; init; } = [];

    public Outfit Outfit { get; init; } = Outfit.Tee;
    public Wear? Neckwear { get; init; }
    public Finish Top { get; init; } = 0xFFFFFF;

    /// <summary>The second colour of clothes and hat.</summary>
    public Finish Accent { get; init; } = 0xFFF0D8;
    public Finish Pants { get; init; } = 0x34508C;
    public Finish Shoes { get; init; } = 0xF4F1EA;
}
