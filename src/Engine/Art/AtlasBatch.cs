using System.Numerics;

namespace Engine;

/// <summary>Adds sprites to a batch of flat pictures.</summary>
/// <remarks>The matrix leads from the sprite, whose y runs down from its top left corner, to the space of the batch.</remarks>
public static class AtlasBatch
{
    public static void Add(
        this QuadBatch batch, Atlas atlas, Sprite sprite, Vector2 size, float pixelsPerUnit, in Matrix4x4 place, Color tint, Material? material = null)
    {
        Span<Quad> quads = stackalloc Quad[9];
        var count = atlas.Slice(sprite, size, pixelsPerUnit, quads, out var texture);
        var packed = QuadCorner.Tint(tint);
        foreach (var quad in quads[..count])
            batch.Add(texture,
                Corner(quad.Min.X, quad.Min.Y, quad.UvMin.X, quad.UvMin.Y, place),
                Corner(quad.Max.X, quad.Min.Y, quad.UvMax.X, quad.UvMin.Y, place),
                Corner(quad.Max.X, quad.Max.Y, quad.UvMax.X, quad.UvMax.Y, place),
                Corner(quad.Min.X, quad.Max.Y, quad.UvMin.X, quad.UvMax.Y, place), material);

        QuadCorner Corner(float x, float y, float u, float v, in Matrix4x4 place) =>
            new(Vector3.Transform(new(x, y, 0), place), new(u, v), new Vector2(x, y) / size, packed);
    }
}
