using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>
/// Stones as people wear them, only larger. They take the light of the place, and have as many facets as their size deserves; for icons and
/// close-ups there is <see cref="GemModel"/>.
/// </summary>
static class Jewels
{
    /// <summary>The colours of the quarry. Each has a jar of its own, and they don't all get along.</summary>
    public static readonly IReadOnlyList<Finish> Colors = [0x2FD6E8, 0xF0489C, 0x8FE04A, 0xFFA92E, 0x8A5BF0];

    static readonly float[] Light = [1.05f, .86f, 1.25f, .78f, 1.4f, .95f, 1.15f, .72f, 1.3f, .9f];

    /// <summary>A single stone in each colour, as large as a head.</summary>
    public static readonly IReadOnlyList<Prop> Loose = [.. Colors.Select(color => new Prop("stone", mesh => mesh.Jewel(.5f, color, 6)))];

    /// <summary>Adds a stone with its point down. Its widest ring lies around the origin.</summary>
    public static MeshBuilder Jewel(this MeshBuilder mesh, float radius, Finish color, int sides = 10)
    {
        Vector3[] table = Cut(.52f, .56f, .5f), crown = Cut(.3f, .86f, 0), girdle = Cut(0, 1, .5f);
        var point = new Vector3(0, -1.15f * radius, 0);
        for (var i = 0; i < sides; i++)
        {
            var next = (i + 1) % sides;
            mesh.Triangle(table[i], crown[next], crown[i], Facet(i, 1.2f)).Triangle(table[i], table[next], crown[next], Facet(i + 3, 1.45f))
                .Triangle(crown[next], girdle[next], girdle[i], Facet(i + 1, .95f)).Triangle(crown[i], crown[next], girdle[i], Facet(i + 5, 1.1f))
                .Triangle(girdle[i], girdle[next], point, Facet(i + 2, .85f));
        }
        for (var i = 1; i < sides - 1; i++)
            mesh.Triangle(table[0], table[i + 1], table[i], Facet(i % 2 * 4, 1.35f));
        return mesh;

        Vector3[] Cut(float height, float reach, float shift) =>
            [.. from i in Enumerable.Range(0, sides) let at = MathF.SinCos((i + shift) * MathF.Tau / sides)
                select new Vector3(at.Cos * reach, height, at.Sin * reach) * radius];

        Finish Facet(int number, float brightness) =>
            (color.Surface == Surface.Matte ? Paint(color) : color).Shade(Light[number % Light.Length] * brightness);
    }
}
