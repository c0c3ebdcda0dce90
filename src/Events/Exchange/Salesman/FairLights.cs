using System.Numerics;

namespace Events;

static class FairLights
{
    static readonly int[] Colors = [0xFFE08A, 0xFF9A5A, 0xFFF3C4];

    /// <summary>Lamps on a string.</summary>
    /// <param name="first">Which colour they begin with.</param>
    public static MeshBuilder Lights(this MeshBuilder mesh, Vector3 from, Vector3 to, float sag, int count, int first = 0, float size = 1.9f)
    {
        mesh.Tube([.. Enumerable.Range(0, 25).Select(i => At(i / 24f))], .012f * size, 0x3A2440, sides: 4);
        for (var i = 0; i < count; i++)
        {
            var at = At((i + .5f) / count);
            mesh.Cylinder(at - new Vector3(0, .07f * size, 0), .03f * size, .07f * size, 0x3A2440, sides: 8)
                .Ball(at - new Vector3(0, .13f * size, 0), new Vector3(.07f, .085f, .07f) * size, Finish.Neon(Colors[(i + first) % 3]));
        }
        return mesh;

        Vector3 At(float t) => Vector3.Lerp(from, to, t) - new Vector3(0, sag * 4 * t * (1 - t), 0);
    }
}
