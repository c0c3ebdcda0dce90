using System.Numerics;

namespace Events;

/// <summary>Flat parts of machines.</summary>
static class Plates
{
    /// <summary>Stands upright and looks at the player, with round corners.</summary>
    /// <param name="middle">The middle of the plate's back.</param>
    public static MeshBuilder Plate(this MeshBuilder mesh, Vector3 middle, float width, float height, float thick, float corner, Finish finish)
    {
        using (mesh.At(middle.X, middle.Y, middle.Z, pitch: -90))
            return mesh.Loft([Layer(0, 0), Layer(thick - .16f, 0), Layer(thick - .05f, .05f), Layer(thick, .16f)], [finish], Caps.Top);

        Vector3[] Layer(float up, float inset) =>
            Ring.Rectangle(up, inset - width / 2, width / 2 - inset, inset - height / 2, height / 2 - inset, Math.Max(.02f, corner - inset), 8);
    }
}
