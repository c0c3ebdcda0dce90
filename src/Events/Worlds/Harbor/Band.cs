using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The band of the Last Bourbon. It plays on a raft, because it isn't allowed on land.</summary>
static class Band
{
    static readonly Finish Ivory = Satin(0xFFF1DC);

    static readonly PersonLook Singer = Crowd.Drivers[13] with { Top = 0xE0303A }, Drummer = Crowd.Drivers[2],
        Bassist = Crowd.Drivers[4] with { Top = 0x39404F, Hat = Hat.Fedora, HatColor = 0x39404F, HatBand = 0xFFC24A };

    static readonly Prop Stage = new("raft", mesh =>
    {
        for (var i = 0; i < 6; i++)
            mesh.Box(new(0, .02f, i * .62f - 1.55f), new(4.6f, .16f, .57f), i % 2 == 0 ? 0x8A7468 : 0x948074, 0);
        mesh.Cylinder(new(2, .1f, -1.4f), .06f, 2.6f, 0x3A3E52, sides: 6).Ball(new(2, 2.8f, -1.4f), new(.24f), Lamp(0xFFB050), 1)
            .Cylinder(new(-1.3f, .18f, .9f), .42f, .5f, Satin(0xE0303A), sides: 12, cap: Ivory)
            .Cylinder(new(-1.9f, .18f, .5f), .3f, .66f, Satin(0xE0303A), sides: 12, cap: Ivory);
        Bass(mesh);
    });

    public static readonly Prop Raft = new("mooring", mesh => mesh
        .Cylinder(new(2.9f, -1, 1.6f), .24f, 1.9f, 0x5A4A44, sides: 9).Cylinder(new(2.9f, .9f, 1.6f), .28f, .12f, Ivory, sides: 9))
    {
        Life = () =>
        [
            new Node("band")
            {
                new WhileOpen(StationType.MafiaLastBourbon),
                new Node("afloat")
                {
                    Stage.Moving(), Habit.Of(Singer, "Dance").At(.2f, .18f, .8f).Turned(180), Habit.Of(Bassist, "Sweep").At(1.1f, .18f, -.75f).Turned(190),
                    Habit.Of(Drummer, "Hammer").At(-1.5f, .18f, -.3f).Turned(180), Fx.Pictures(Icon.Music, .9f).Always().At(.2f, 2.4f, .8f),
                }.Floating(.07f, 4),
            },
        ],
    };

    /// <summary>Taller than he is.</summary>
    static void Bass(MeshBuilder mesh)
    {
        using (mesh.At(1, .2f, -.1f, roll: 8))
            mesh.Ball(new(0, .55f, 0), new(.5f, .5f, .2f), Satin(0xB8642E), 2).Ball(new(0, 1.15f, 0), new(.38f, .4f, .18f), Satin(0xB8642E), 2)
                .Box(new(0, 1.2f, .06f), new(.1f, 1.35f, .12f), 0x3A2A24, 0).Ball(new(0, 2.6f, .06f), new(.12f, .16f, .12f), 0x3A2A24, 0);
    }
}
