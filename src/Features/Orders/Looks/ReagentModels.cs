using System.Numerics;
using static Engine.Finish;
using static Features.CanModels;

namespace Features;

/// <summary>What stands on the shelf. Each is known by its outline.</summary>
public static class ReagentModels
{
    static readonly Dictionary<OrderItemType, Trinket> All = new()
    {
        [OrderItemType.reagent_octane] = new("octane", mesh => mesh.Drum(0x2E7FE8, 0x5CA8FF)
            .Extrude([.. Cutout.Of(Emblems.Bolt, 1.25f).Select(corner => corner + new Vector2(0, -.12f))], .78f, .96f, Satin(0xFFD83A), .04f), -10),
        [OrderItemType.reagent_cactus] = new("cactus drops", mesh => mesh
            .Lathe(new(0, -1.2f, 0), [(.66f, 0), (.74f, .1f), (.74f, 1.2f), (.6f, 1.48f), (.3f, 1.66f), (.28f, 1.95f)], [Glass(0x5CD66A)], 32, cap: Glass(0xA8F0A0))
            .Cylinder(new(0, .72f, 0), .26f, .34f, Wood, .3f, 20)
            .Extrude([.. Cutout.Of(Emblems.Cactus, 1.2f).Select(corner => corner + new Vector2(0, -.5f))], .6f, .82f, Satin(0x1E7A3A), .05f), -10, 10),
        [OrderItemType.reagent_wd] = new("old grease", mesh =>
        {
            mesh.Lathe(new(0, -1, 0), [(.84f, 0), (.9f, .05f), (.86f, .1f), (.86f, 1.2f), (.9f, 1.25f), (.9f, 1.34f)], [Satin(0xF08A2A)], 36, cap: Satin(0x7A4A1E))
                .Lathe(new(0, -.72f, 0), [(.875f, 0), (.875f, .62f)], [0xFFF0D2], 36, Caps.None)
                .Ball(new(0, .34f, 0), new(.84f, .3f, .84f), Engine.Finish.Paint(0xC8A02E), 3).Ball(new(.2f, .58f, .1f), new(.4f, .22f, .4f), Engine.Finish.Paint(0xD8B03A), 3)
                .Tube([new(-.3f, .5f, 0), new(-.62f, 1.35f, -.1f)], .08f, Wood, sides: 10);
            foreach (var (x, z, length) in new[] { (.5f, .74f, .5f), (-.35f, .82f, .34f), (.08f, .9f, .66f) })
                mesh.Tube([new(x, .36f, z), new(x * 1.02f, .36f - length, z * 1.02f)], .11f, Engine.Finish.Paint(0xC8A02E), .14f, 12)
                    .Ball(new(x * 1.02f, .36f - length, z * 1.02f), new(.14f), Engine.Finish.Paint(0xC8A02E));
        }, -10, 16),
        [OrderItemType.reagent_titan] = new("titanium", mesh =>
        {
            foreach (var (x, y, z, turn, tone) in new (float, float, float, float, Finish)[] { (-.66f, -.9f, .05f, 8, 0x7C90BC), (.66f, -.9f, 0, -6, 0x7286B4), (0, -.22f, .02f, 14, 0x8CA0CA) })
                using (mesh.At(x, y, z, turn))
                    mesh.Box(default, new(1.22f, .64f, 1.5f), Satin(tone), .09f, new(.74f, .82f), Satin(tone.Shade(1.25f)))
                        .Cylinder(new(0, .63f, 0), .2f, .04f, Satin(0x46D8F0), sides: 6, bevel: .01f);
        }, -8, 24),
        [OrderItemType.reagent_zone51] = new("crystals", mesh =>
        {
            mesh.Lathe(new(0, -1.1f, 0), [(.84f, 0), (.9f, .08f), (.9f, .2f), (.76f, .28f)], [Dark, Dark, PaleGold], 36);
            foreach (var (x, z, height, width, lean, tone) in new[]
            {
                (0f, 0f, 1.7f, .36f, 0f, 0xE05AFF), (-.36f, .12f, 1.1f, .25f, 18, 0xB04AF8), (.36f, .1f, 1.25f, .26f, -16, 0xFF7AE0), (.1f, .36f, .7f, .2f, -6, 0xC86AFF),
            })
                using (mesh.At(x, -.86f, z, roll: lean, turn: lean * 2))
                    mesh.Loft([Ring.Circle(0, width * .8f, 6), Ring.Circle(height * .2f, width, 6), Ring.Circle(height * .72f, width * .86f, 6), Ring.Circle(height, .02f, 6)],
                        [Lamp(tone), Engine.Finish.Sign(tone), Lamp(tone)], smoothing: 0);
        }, -10, 12),
    };

    public static Trinket GetModel(this OrderItemType item) => All[item];
}
