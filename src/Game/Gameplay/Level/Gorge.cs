namespace Game;

/// <summary>A gorge that runs below the road and opens to the sea in the west.</summary>
/// <param name="Z">Where it crosses the road.</param>
/// <param name="Width">From edge to edge.</param>
/// <param name="Mouth">Metres west of the road from where it widens.</param>
public sealed record Gorge(float Z, float Width, float Depth, float Mouth = 18)
{
    /// <summary>Its middle line.</summary>
    public float Middle(float x) => Z + MathF.Sin(x * .14f + .6f) * .7f - .5f;

    public float North(float x) => Middle(x) - Half(x) - Opening(x) * .95f;
    public float South(float x) => Middle(x) + Half(x) + Opening(x) * .8f;

    /// <summary>Metres inside of its edges; negative on the land.</summary>
    public float Inside(float x, float z) => MathF.Min(z - North(x), South(x) - z);

    /// <summary>Whether it takes a corner of a piece of ground.</summary>
    public bool Cuts(float west, float east, float north, float south) =>
        Inside(west, north) > 0 || Inside(east, north) > 0 || Inside(west, south) > 0 || Inside(east, south) > 0;

    float Half(float x) => Width / 2 * (1 + .07f * MathF.Sin(x * .55f) + .04f * MathF.Sin(x * 1.7f));

    float Opening(float x) => MathF.Pow(MathF.Max(0, -x - Mouth), 1.25f) * 1.5f;
}
