using System.Numerics;

namespace Engine;

/// <summary>Adds sprites and texts to a batch of flat pictures.</summary>
/// <remarks>The matrix leads from the element, whose y runs down from its top left corner, to the space of the batch.</remarks>
public static class AtlasBatch
{
    public static void Add(
        this QuadBatch batch, Atlas atlas, Sprite sprite, Vector2 size, float pixelsPerUnit, in Matrix4x4 place, Color tint, Material? material = null)
    {
        Span<Quad> quads = stackalloc Quad[9];
        var count = atlas.Slice(sprite, size, pixelsPerUnit, quads, out var texture);
        var packed = QuadCorner.Tint(tint);
        foreach (var quad in quads[..count])
            Add(batch, texture, quad, size, place, packed, packed, material);
    }

    public static void Add(
        this QuadBatch batch, Atlas atlas, TextLayout text, float pixelsPerUnit, in Matrix4x4 place, Color tint, Material? material = null)
    {
        foreach (var quad in text.Quads(atlas, pixelsPerUnit))
            Add(batch, quad.Texture, quad.Quad, text.Box, place, QuadCorner.Tint(quad.Top * tint), QuadCorner.Tint(quad.Bottom * tint), material);
    }

    static void Add(QuadBatch batch, Texture texture, in Quad quad, Vector2 size, in Matrix4x4 place, uint top, uint bottom, Material? material)
    {
        batch.Add(texture,
            Corner(quad.Min.X, quad.Min.Y, quad.UvMin.X, quad.UvMin.Y, top, place),
            Corner(quad.Max.X, quad.Min.Y, quad.UvMax.X, quad.UvMin.Y, top, place),
            Corner(quad.Max.X, quad.Max.Y, quad.UvMax.X, quad.UvMax.Y, bottom, place),
            Corner(quad.Min.X, quad.Max.Y, quad.UvMin.X, quad.UvMax.Y, bottom, place), material);

        QuadCorner Corner(float x, float y, float u, float v, uint color, in Matrix4x4 place) =>
            new(Vector3.Transform(new(x, y, 0), place), new(u, v), new Vector2(x, y) / size, color);
    }
}
