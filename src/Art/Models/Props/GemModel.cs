using System.Numerics;

namespace Art;

/// <summary>A cut gem for close-ups.</summary>
static class GemModel
{
    const int Facets = 8;

    /// <summary>Adds a gem with its tip down. Facets are lighter and darker by turns, which is what makes it glitter.</summary>
    public static void Gem(this MeshBuilder mesh, Vector3 middle, float radius, Finish color)
    {
        var (top, tip) = (middle + new Vector3(0, .62f, 0) * radius, middle - new Vector3(0, .95f, 0) * radius);
        for (var i = 0; i < Facets; i++)
        {
            Vector3 left = Rim(i, 1, .2f), right = Rim(i + 1, 1, .2f), table = Rim(i + .5f, .58f, .62f), nextTable = Rim(i + 1.5f, .58f, .62f);
            mesh.Triangle(top, table, nextTable, Facet(1))
                .Triangle(table, left, right, Facet(i % 2 == 0 ? 0 : .3f))
                .Triangle(table, right, nextTable, Facet(i % 2 == 0 ? .75f : .5f))
                .Triangle(left, tip, right, Facet(i % 2 == 0 ? 0 : .45f));
        }

        Vector3 Rim(float corner, float reach, float height)
        {
            var (sin, cos) = MathF.SinCos((corner + .5f) * MathF.Tau / Facets);
            return middle + new Vector3(sin * reach, height, cos * reach) * radius;
        }

        Finish Facet(float whiteness) => Finish.Sign(Color.Lerp(color.Color, Color.White, whiteness * .6f));
    }
}
