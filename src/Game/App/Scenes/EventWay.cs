namespace Game;

/// <summary>The last stretch of road before the landmark of an event.</summary>
/// <param name="Sky">Above it, and where it meets the land.</param>
/// <param name="Meter">What the way is measured in.</param>
public sealed record EventWay(Tones Sky, MeterLook Meter)
{
    public static readonly EventWay Plain = new(Tones.Sky, new(Tones.Gold, new(0xFFE08A, 0xFF6A3C), 0xC8708A, MeterTrim.Checks));

    /// <summary>The land beside the road; none in space.</summary>
    public Finish? Land { get; init; } = 0xD9A066;

    public Finish Road { get; init; } = 0x59607A;

    /// <summary>The marks on it, which fly past.</summary>
    public Finish Marks { get; init; } = 0xFFF6DC;

    /// <summary>What else the wind takes along.</summary>
    public Prop? Litter { get; init; }

    /// <summary>By how much the landmark is larger than in its level.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Around the landmark.</summary>
    public Prop? Horizon { get; init; }
}
