namespace Offers;

/// <summary>How an offer shows its three days: as three lamps in a box, with a glass for each.</summary>
/// <param name="Box">Builds the box. It is told whether each lamp hangs over a lane of its own.</param>
/// <param name="Aura">The colour around the lamp that is lit.</param>
public sealed record DayLamps(Func<bool, Mesh> Box, Sprite Lit, Sprite Dark, uint Aura)
{
    public Sprite Glass(bool isLit) => isLit ? Lit : Dark;
}
