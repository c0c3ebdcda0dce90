using R3;

namespace Game;

/// <summary>
/// What the player's VIP tier gives for good, for those who ask for one perk by its kind. Where there is an interface for a whole
/// sort of answers, such as <see cref="IFreePlacement"/> or <see cref="IIncomeFactor"/>, the tier answers there.
/// </summary>
public interface IPerks
{
    /// <summary>A factor, an amount or 1. None without the perk.</summary>
    float? Find(BigBossPerkKind perk);

    /// <summary>A tier was bought: ask again.</summary>
    Observable<Unit> Changed { get; }
}

public static class Perks
{
    /// <summary>By how much a commercial multiplies a reward: the perk takes the place of the usual factor, and is never worse.</summary>
    public static int GetTimes(this IEnumerable<IPerks> perks, BigBossPerkKind perk, int usual) =>
        Math.Max(usual, (int)MathF.Round(perks.Only()?.Find(perk) ?? usual));
}
