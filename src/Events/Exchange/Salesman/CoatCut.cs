using System.Numerics;

namespace Events;

/// <summary>The shape of the open coat: long in a portrait window; short, and wider than any arms are long, in a landscape window.</summary>
/// <param name="Reach">How far each hand is from the middle, in metres.</param>
/// <param name="Hem">The height of the coat's lower edge.</param>
/// <param name="Widths">How many widths of lining are laid side by side.</param>
/// <param name="Pockets">The middles of the pockets' upper edges, in the order in which pockets are filled.</param>
sealed record CoatCut(float Reach, float Hem, int Widths, params IReadOnlyList<Vector2> Pockets)
{
    const float Near = 3.25f, Far = 6.6f, Upper = 2.07f, Middle = -1.17f, Lower = -4.41f;

    public static readonly CoatCut
        Long = new(4.72f, -6.75f, 1, new(-Near, Upper), new(Near, Upper), new(-Near, Middle), new(Near, Middle), new(-Near, Lower), new(Near, Lower)),
        Broad = new(8.2f, -3.5f, 2, new(-Near, Upper), new(Near, Upper), new(-Near, Middle), new(Near, Middle), new(-Far, .45f), new(Far, .45f))
        {
            Pins = [new(-3.95f, 1.9f), new(3.95f, 1.9f), new(0, -1.2f)],
        };

    /// <summary>Where the packs are pinned to the coat's back.</summary>
    public IReadOnlyList<Vector2> Pins { get; private init; } = [new(0, 2.5f), new(0, -.55f), new(0, -3.6f)];

    /// <summary>The position of a point of the cloth.</summary>
    /// <param name="side">-1 is the left half.</param>
    /// <param name="across">From the opening to the hand, 0 to 1.</param>
    /// <param name="down">From the shoulder to the hem.</param>
    /// <param name="wider">How much larger the outside is than the lining.</param>
    public Vector3 At(int side, float across, float down, float wider = 0)
    {
        var inner = 1.02f + .72f * MathF.Min(1, MathF.Pow(down * 7, .7f)) + .08f * MathF.Sin(down * 5);
        var outer = Reach + .16f * MathF.Sin(down * 6.5f + 1) - .1f * MathF.Pow(1 - down, 4);
        var top = 4.05f + .55f * MathF.Sin(across * 1.9f) + wider;
        var bottom = Hem + .14f * MathF.Sin(across * 7 * Widths + side) - .12f * across - wider;
        var fold = .17f * MathF.Sin(across * 8.5f * Widths + down * 2.2f) * (.25f + down) + .5f * across * across * (1 - .3f * down);
        return new(side * float.Lerp(inner - wider, outer + wider, across), float.Lerp(top, bottom, down), fold);
    }
}
