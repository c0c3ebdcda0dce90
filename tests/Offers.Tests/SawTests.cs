using System.Numerics;
using static Engine.Finish;

namespace Offers.Tests;

public sealed class SawTests
{
    [Fact]
    public void What_was_cut_is_closed_again()
    {
        var mesh = new MeshBuilder();
        mesh.Box(default, new(2, 1, 1), Satin(0xFFFFFF)).Box(new(5, 0, 0), new(1, 1, 1), Satin(0xFFFFFF));
        var whole = mesh.Build("two boxes");
        var plane = new Plane(Vector3.Normalize(new(1, .4f, 0)), -.2f);
        var (right, left) = (whole.Keep(plane), whole.Keep(new(-plane.Normal, -plane.D)));

        // Only the surface of a closed body gives the same volume from every point.
        foreach (var eye in new Vector3[] { default, new(7, -3, 9) })
        {
            Assert.Equal(Volume(whole, eye), Volume(left, eye) + Volume(right, eye), .01);
            Assert.InRange(Volume(left, eye), .8, 1.6);
        }
    }

    static double Volume(Mesh mesh, Vector3 eye) => mesh.Indices.Chunk(3).Sum(triangle =>
        Vector3.Dot(mesh.Positions[triangle[0]] - eye, Vector3.Cross(mesh.Positions[triangle[1]] - eye, mesh.Positions[triangle[2]] - eye)) / 6d);
}
