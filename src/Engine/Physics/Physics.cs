namespace Engine;

/// <summary>Finds the colliders of a running game.</summary>
public sealed class Physics
{
    internal List<Collider> Colliders { get; } = [];

    /// <summary>
    /// Fills the buffer with the colliders that a ray meets, the nearest first, and tells their number. Where more are
    /// met than fit, the nearest stay. A collider around the ray's origin isn't met.
    /// </summary>
    /// <param name="layers">The layers of the nodes that count, one bit each.</param>
    public int Cast(Ray ray, Span<RayHit> hits, uint layers = ~0u)
    {
        var count = 0;
        foreach (var collider in Colliders)
        {
            if ((layers & 1u << collider.Node.Layer) == 0 || collider.Meet(ray) is not { } distance)
                continue;
            var place = count;
            while (place > 0 && hits[place - 1].Distance > distance)
                place--;
            if (place == hits.Length)
                continue;
            count = Math.Min(count + 1, hits.Length);
            hits[place..(count - 1)].CopyTo(hits[(place + 1)..]);
            hits[place] = new(collider, ray.At(distance), distance);
        }
        return count;
    }
}
