using static Engine.Finish;

namespace Game;

/// <summary>A pond under snow, and the rink that it is once the player has paid for a broom.</summary>
static class Rink
{
    public static readonly Prop Snowed = new("snowed pond", mesh =>
    {
        Landmarks.Pond(0xFFFFFF, 0xD4DEFA, 0xE4ECFF).AddTo(mesh, 0, 0);
        foreach (var (x, z, size) in new[] { (-1.6f, -.6f, 1.2f), (1.3f, .3f, 1.5f), (-.3f, 1.2f, .9f) })
            QuietLaneSights.Mound.AddTo(mesh, x, z, x * 40, size);
        mesh.Person(6, Move.Shovel, 3.6f, 1.8f, 250);
    });

    public static readonly Prop Swept = new("ice rink", mesh =>
    {
        Landmarks.Pond(0xFFFFFF, Satin(0x7CB8F0), Satin(0xA8DCFF)).AddTo(mesh, 0, 0);
        for (var i = 0; i < 7; i++)
            mesh.Panel(Side.Lying(new(MathF.Sin(i * 2.1f) * 2, .08f, MathF.Cos(i * 1.7f) * 1.3f), 1.1f, .07f), 0xFFFFFF, .03f);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            mesh.Cylinder(new(cos * 5.1f, 0, sin * 3.9f), .08f, 1.5f, 0x5A4A5E, sides: 5)
                .Ball(new(cos * 5.1f, 1.7f, sin * 3.9f), new(.26f), Lamp(0xFFC058), 1);
        }
    })
    {
        Life = () => [.. new[] { Move.HandsUp, Move.Hold, Move.Cheer }.Select((pose, i) =>
            new Prop("skater", mesh => mesh.Person(i * 4 + 3, pose, 0, 0, 0)).Moving().At(0, .08f)
                .Circling(new(3 - i * .5f, 2 - i * .4f), 9, i * 120))],
    };
}
