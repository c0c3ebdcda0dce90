using System.Numerics;

namespace Art;

/// <summary>A large bird on the wing that looks to -Z. Its wings beat when their mesh is stretched up and down.</summary>
public sealed class Bird(string name, Finish feathers, Finish tips)
{
    public Prop Body { get; } = new(name, mesh => mesh
        .Ball(default, new(.16f, .15f, .46f), feathers, 1)
        .Ball(new(0, .06f, -.44f), new(.12f, .12f, .14f), tips, 1)
        .Triangle(new(0, .04f, .3f), new(-.2f, .03f, .74f), new(.2f, .03f, .74f), feathers)
        .Triangle(new(0, .05f, -.66f), new(-.05f, .05f, -.52f), new(.05f, .05f, -.52f), 0xF2A23A));

    public Prop Wings { get; } = new($"wings of {name}", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            Vector3 At(float x, float y, float z) => new(side * x, y, z);
            Flat(At(.06f, .05f, -.2f), At(.06f, .05f, .22f), At(.72f, .38f, .14f), At(.72f, .38f, -.28f), feathers);
            Flat(At(.72f, .38f, -.28f), At(.72f, .38f, .14f), At(1.4f, .46f, .3f), At(1.36f, .46f, .12f), tips);
        }

        // Seen from above and below.
        void Flat(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Finish finish) => mesh.Quad(a, b, c, d, finish).Quad(d, c, b, a, finish);
    });
}
