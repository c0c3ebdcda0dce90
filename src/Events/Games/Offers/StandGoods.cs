using static Engine.Finish;

namespace Events;

/// <summary>Models of goods that can stand on a counter.</summary>
static class StandGoods
{
    static readonly Sign Label = SignPainter.Paint(1.2f, .36f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 120, 36), 0xFFFFFF);
        canvas.Fill(Shape.Letters("VICTOR'S", 60, 27, 24), 0x6A2CD0);
    }, fillsScreen: true);

    /// <summary>Up his sleeve there are more of them than in any deck.</summary>
    static readonly Sign Ace = SignPainter.Paint(1, 1.4f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 100, 140), 0xFFFFFF);
        canvas.Placed(22, 46, .56f, () => Icon.Heart.Drawing!.Draw(canvas, Icon.Heart.Size));
        foreach (var turn in new[] { 0, 180 })
            canvas.Turned(turn, 50, 70, () => canvas.Fill(Shape.Letters("A", 19, 36, 36), 0xD8303A));
    }, fillsScreen: true);

    /// <returns>Null for goods that have only a picture.</returns>
    public static Node? Make(Reward reward) => reward.ID switch
    {
        _ when reward.Type == RewardType.Chest => BaseLootBoxConfig.Find(reward)?.Look.Model?.Closed.Placed(scale: .42f, yaw: -16),
        RewardId.CurrencyDrill => Stages.Model("drills", Drills).Placed(),
        RewardId.CurrencyShovel => Stages.Model("borrowed shovels", Shovels).Placed(),
        RewardId.ProgressCardMadnessNewChance => Stages.Model("aces", Aces).Placed(),
        RewardId.ProgressCardMadnessShield => Stages.Model("chips", Chips).Placed(),
        RewardId.CurrencyGem => Stages.Model("gems on a counter", mesh => mesh.Heap(default, 1, .5f, 3)).Placed(),
        _ => null,
    };

    static void Drills(MeshBuilder mesh)
    {
        foreach (var (x, y) in new[] { (-.72f, 0f), (.58f, 0), (-.1f, 1.02f) })
            using (mesh.At(x, y))
                Drill(mesh);
    }

    /// <summary>A drill that stands on its handle.</summary>
    static void Drill(MeshBuilder mesh)
    {
        mesh.Box(default, new(.28f, .6f, .3f), Satin(0x4A5878), .07f).Box(new(-.04f, .66f, .26f), new(.34f, .16f, .06f), Satin(0xE8392F), .02f);
        using (mesh.At(-.42f, .76f, roll: -90))
        {
            mesh.Lathe(default, [(.18f, 0), (.28f, .08f), (.28f, .66f), (.18f, .78f)], [Satin(0xF59A14), Satin(0xFFC93A), Satin(0x4A5878)], 20);
            for (var ring = 0; ring < 6; ring++)
                mesh.Cylinder(new(0, .78f + ring * .1f, 0), .17f - ring * .026f, .1f, Satin(ring % 2 == 0 ? 0xF4F7FC : 0x8FA2C2), .145f - ring * .024f, 14, .01f);
        }
    }

    /// <summary>Shovels in a pot, like flowers.</summary>
    static void Shovels(MeshBuilder mesh)
    {
        for (var i = -2; i <= 2; i++)
            using (mesh.At(i * .16f, .5f, -.06f * Math.Abs(i), roll: i * -15))
                mesh.Tube([default, new(0, 1.15f, 0)], .045f, 0xE8A030, sides: 10)
                    .Extrude([new(-.19f, 1.1f), new(.19f, 1.1f), new(.23f, 1.5f), new(.13f, 1.72f), new(0, 1.8f), new(-.13f, 1.72f), new(-.23f, 1.5f)], -.02f, .04f, Satin(0xE8EDF6), .02f);
        mesh.Lathe(default, [(.56f, 0), (.74f, .74f), (.86f, .74f), (.86f, .98f), (.7f, .98f)], [0xD07A4A, 0xE08A54, 0xE89660, 0xB0603A], 30, cap: 0x5A3A28)
            .Picture(Side.Upright(new(0, .36f, .74f), 1.2f, .36f), Label.UpperLeft, Label.LowerRight, Finish.Sign(0xFFFFFF));
    }

    /// <summary>Aces in a fan.</summary>
    static void Aces(MeshBuilder mesh)
    {
        for (var i = -1; i <= 1; i++)
            using (mesh.At(i * .3f, .3f, i * .05f, roll: i * -17))
                mesh.Box(new(0, 0, 0), new(1.12f, 1.54f, .03f), Satin(0xFFFFFF), .012f)
                    .Picture(Side.Upright(new(0, .07f, .02f), 1, 1.4f), Ace.UpperLeft, Ace.LowerRight, Finish.Sign(0xFFFFFF));
    }

    /// <summary>Chips in two piles, and one on its edge that leans against them.</summary>
    static void Chips(MeshBuilder mesh)
    {
        foreach (var (x, count, paint) in new[] { (-.45f, 9, 0x2E6FE0), (.45f, 6, 0xE0343E) })
            for (var i = 0; i < count; i++)
                using (mesh.At(x + i % 2 * .03f, i * .14f, -.25f, i * 37))
                    Chip(mesh, Satin(paint));
        using (mesh.At(.45f, 1.3f, .05f, pitch: 78))
            Chip(mesh, Satin(0x7A3AD0));
        var shield = IconSigns.Of(Icon.Shield, Color.White);
        mesh.Picture(Side.Upright(new(.45f, 1.08f, .21f), .46f, .46f), shield.UpperLeft, shield.LowerRight, Finish.Sign(0xFFFFFF));
    }

    static void Chip(MeshBuilder mesh, Finish paint)
    {
        mesh.Cylinder(default, .5f, .13f, paint, sides: 30, bevel: .02f).Cylinder(new(0, .12f, 0), .36f, .02f, 0xFFFFFF, sides: 26, bevel: .004f);
        for (var mark = 0; mark < 6; mark++)
            using (mesh.At(turn: mark * 60))
                mesh.Box(new(0, .01f, -.46f), new(.18f, .115f, .1f), 0xFFFFFF, .01f);
    }
}
