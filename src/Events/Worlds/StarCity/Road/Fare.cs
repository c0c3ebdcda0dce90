using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The fare for the cab is a form, which flutters behind it over half the road.</summary>
sealed class Fare : Component
{
    const int Steps = 42, Phases = 12;

    /// <summary>Seconds from one wave to the next.</summary>
    const float Wave = 1.1f;

    /// <summary>The form, which hangs on the cab.</summary>
    public static readonly Prop Form = new("fare", mesh => Build(mesh, 0)) { Life = () => [new Node("flutter") { new Fare() }] };

    static readonly Prop[] Moments = [.. Enumerable.Range(0, Phases).Select(phase => new Prop("fare", mesh => Build(mesh, phase * MathF.Tau / Phases)))];

    float _time;

    protected override void OnUpdate()
    {
        _time = (_time + Delta / Wave) % 1;
        Node.Parent!.Require<MeshRenderer>().Mesh = Moments[(int)(_time * Phases)].Mesh;
    }

    static void Build(MeshBuilder mesh, float phase)
    {
        for (var i = 0; i < Steps; i++)
        {
            Strip(i, -.68f, .68f, 0, 0xFFFFFF);
            if (i % 2 == 1)
                Strip(i, -.52f, i % 8 == 7 ? 0 : .5f, .02f, i % 14 == 5 ? Sign(0xF0453A) : Sign(0x9AB4D8));
        }

        void Strip(int i, float from, float to, float up, Finish finish)
        {
            Vector3 lift = new(0, up, 0), a = At(i, from) + lift, b = At(i, to) + lift, c = At(i + 1, to) + lift, d = At(i + 1, from) + lift;
            mesh.Quad(a, b, c, d, finish).Quad(d, c, b, a, finish);
        }

        // Held by the cab at one end, and free at the other.
        Vector3 At(int step, float east)
        {
            var free = Math.Min(1, step / 12f);
            return new(.62f * MathF.Sin(step * .2f - phase) * free + east, .95f + .28f * MathF.Sin(step * .34f - phase) * free, step * .2f - .1f);
        }
    }
}
