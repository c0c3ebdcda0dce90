using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The face of the machine. His nose gets everywhere first.</summary>
static class Anteater
{
    static readonly Finish Fur = Satin(0xA8765A), Dark = Satin(0x5A3E4A);

    /// <summary>From the shoulders up, looking to the south with his nose hanging down.</summary>
    public static readonly Prop Head = new("anteater", mesh =>
    {
        mesh.Ball(new(0, .2f, -.7f), new(1.5f, 1.15f, 1.5f), Fur, 3).Ball(new(0, .75f, .5f), new(1, .9f, .95f), Fur, 3)
            .Tube([new(0, .7f, 1), new(0, .65f, 1.9f), new(0, .2f, 2.7f), new(0, -.5f, 3), new(0, -1.2f, 2.9f)], .56f, Fur.Shade(1.06f), .24f, 14)
            .Ball(new(0, -1.3f, 2.9f), new(.28f, .2f, .28f), Dark, 1);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .6f, 1.15f, 1.05f), new(.36f, .42f, .24f), 0xFFFFFF, 2)
                .Ball(new(side * .56f, 1.05f, 1.26f), new(.18f, .23f, .1f), 0x1B2545, 1)
                .Ball(new(side * .56f - .07f, 1.15f, 1.35f), new(.07f), Lamp(0xFFFFFF), 0)
                .Ball(new(side * .85f, 1.55f, .2f), new(.34f, .4f, .16f), Satin(0xE8C29A), 1);
        mesh.Lathe(new(0, 1.35f, .35f), [(1.1f, 0), (1.12f, .1f), (.85f, .14f), (.8f, .5f), (.4f, .8f), (.05f, .86f)], [Satin(0xFFC62E)], 22)
            .Ball(new(0, 1.9f, 1.1f), new(.26f), Lamp(0xFFFBE0), 1);
    }) { IsLively = true };

    /// <summary>Looks after each truck that passes, and sniffs.</summary>
    /// <param name="gaze">Degrees to each side.</param>
    public static Node Sniffing(float gaze = 26) => new("anteater")
    {
        Head.Moving().Doing(time =>
        {
            var sniff = MathF.Max(0, MathF.Sin(time * .9f)) * MathF.Sin(time * 11);
            return new(new Vector3(0, sniff * .05f, 0), Rotations.Euler(sniff * 4 + 3 * MathF.Sin(time * 1.3f), MathF.Sin(time * .55f) * gaze));
        }),
    };
}
