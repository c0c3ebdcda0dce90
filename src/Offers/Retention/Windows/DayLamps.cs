namespace Offers;

/// <summary>What the three days are seen in: a box with three lamps, and their glass.</summary>
/// <param name="Aura">Around the one that is lit.</param>
public sealed record DayLamps(Func<Mesh> Box, Sprite Lit, Sprite Dark, uint Aura)
{
    public Mesh Model => Box();

    public Sprite Glass(bool isLit) => isLit ? Lit : Dark;
}
