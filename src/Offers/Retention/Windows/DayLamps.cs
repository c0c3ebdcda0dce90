namespace Offers;

/// <summary>What the three days are seen in: three lamps in their box, and their glass.</summary>
/// <param name="Box">Is told whether each lamp hangs over a lane of its own.</param>
/// <param name="Aura">Around the one that is lit.</param>
public sealed record DayLamps(Func<bool, Mesh> Box, Sprite Lit, Sprite Dark, uint Aura)
{
    public Sprite Glass(bool isLit) => isLit ? Lit : Dark;
}
