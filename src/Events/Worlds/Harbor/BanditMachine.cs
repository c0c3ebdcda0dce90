using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The <see cref="OneArmedBandit"/> from close by. His reels are where others have a waistcoat.</summary>
static class BanditMachine
{
    static readonly Finish Suit = Satin(0x2C3864), Lapel = Satin(0x1E2748), Shirt = Satin(0xFFF6E8), Gold = Satin(0xFFC23A), Skin = Satin(0xF0AE86),
        Red = Satin(0xE0303A), Hair = 0x2A2230, Stripe = 0x8C9AD0, Glove = Satin(0xFFFFFF);

    /// <summary>The outline of his body: how high, how far to each side, and how far forward.</summary>
    static readonly Vector3[] Figure = SmoothWay.Through(6,
        new(-1.5f, 3.5f, 1.6f), new(-.5f, 3.55f, 1.7f), new(1.4f, 3.7f, 1.8f), new(4.4f, 4.05f, 1.95f), new(6.2f, 4, 1.9f), new(7.2f, 3.3f, 1.65f), new(7.75f, 2.2f, 1.3f), new(7.95f, 1.4f, 1));

    static readonly ReelLook Reels = new("bandit")
    {
        Body = mesh =>
        {
            Body(mesh);
            Window(mesh);
            using (mesh.At(0, 9.35f, .5f, scale: 1.32f))
                Head(mesh);
        },
        Reels = [(new(-2.26f, 4.18f, 2.3f), 0), (new(0, 4.18f, 2.3f), 0), (new(2.26f, 4.18f, 2.3f), 0)], Reel = (2.14f, 1.76f, .3f),
        Lever = (Arm, new(3.2f, 6.1f, 0)),
        Hat = (() => new Node("hat") { Stages.Model("bandit's best hat", Hat).Placed(shadow: false) }, new(0, 10.1f, .45f)),
        Money = HarborIcons.HatCoin, Scores = [new(-4.2f, 11.7f, 1), new(-4.2f, 9.1f, 1)], Size = new(12, 14.2f), Aside = -.45f,
        Light = new()
        {
            ToSun = new(-.5f, .9f, 1), Sun = new Vector3(1, .90f, .74f) * 2.7f, Sky = new Vector3(.52f, .56f, .95f) * .62f, Bounce = new Vector3(1, .36f, .30f) * .5f, HazeAmount = 0,
        },
    };

    public static readonly MachineLook Look = new("event_harbor_machine", RewardId.CurrencySlotMachineTokenMafia, HarborKeys.Machine)
    {
        HasReels = true, Stage = machine => new ReelStage((ReelMachine)machine, Reels),
        Face = () => new(OneArmedBandit.Bust()) { Lighting = Lighting.Portrait, Width = 4.4f, Middle = new(0, .2f, 0), Pitch = 4 },
        Tune = Effects.HarborMachine, Consolation = LootBoxType.mafia_quest_small,
        Backdrop = MachineBackdrops.Curtain("velvet", 0x5C0C1E, 0xC0263A, 0xFFA45A, 0x1A0612), Panel = new(0x56404E, 0x2E2030), Bar = new(0xFF6A5A, 0xC01F2E),
    };

    static void Body(MeshBuilder mesh)
    {
        mesh.Loft([.. Figure.Select(level => Ring.Rectangle(level.X, -level.Y, level.Y, -level.Z, level.Z, 1.25f, 10))], [Suit], Caps.Top, smoothing: 80);
        for (var i = -8; i <= 8; i++)
            for (var k = 0; k + 1 < Figure.Length && Figure[k + 1].X < 7.3f; k++)
                mesh.Quad(Pin(i, k, -.022f), Pin(i, k, .022f), Pin(i, k + 1, .022f), Pin(i, k + 1, -.022f), Stripe);
        // Shirt, tie and lapels.
        mesh.Extrude([new(-1.15f, 8), new(1.15f, 8), new(.25f, 5.6f), new(-.25f, 5.6f)], 1.4f, 1.98f, Shirt)
            .Extrude([new(-.3f, 7.75f), new(.3f, 7.75f), new(.22f, 7.3f), new(.42f, 5.5f), new(-.42f, 5.5f), new(-.22f, 7.3f)], 1.9f, 2.14f, Red, .08f);
        foreach (var side in new[] { -1, 1 })
            mesh.Extrude([new(side * .75f, 8.1f), new(side * 1.9f, 7.75f), new(side * 2.15f, 6.7f), new(side * 1.5f, 6.75f), new(side * .3f, 5.4f)], 1.75f, 2.1f, Lapel, .08f)
                .Extrude([new(side * .1f, 7.7f), new(side * .95f, 8.35f), new(side * 1.3f, 7.7f), new(side * .6f, 7.1f)], 1.8f, 2.16f, Shirt, .06f);
        // A carnation.
        for (var i = 0; i < 9; i++)
            mesh.Ball(new(-1.75f + MathF.Cos(i * .7f) * .2f, 7 + MathF.Sin(i * .7f) * .2f, 2.24f + i % 3 * .04f), new(.17f), i % 2 == 0 ? Red : Red.Shade(1.15f), 1);

        static Vector3 Pin(int stripe, int level, float aside) => new(stripe * .36f * Figure[level].Y / 4.2f + aside, Figure[level].X, Figure[level].Z + .014f);
    }

    static void Window(MeshBuilder mesh)
    {
        mesh.Plate(new(0, 4.18f, 1.7f), 7.5f, 4.05f, .6f, .6f, Gold).Plate(new(0, 4.18f, 2.1f), 6.9f, 3.45f, .22f, .4f, Satin(0x1A2040));
        for (var i = 0; i < 15; i++)
            foreach (var y in new[] { 2.3f, 6.06f })
                Lamp(mesh, -3.36f + i * .48f, y, i);
        for (var i = 1; i < 8; i++)
            foreach (var x in new[] { -3.6f, 3.6f })
                Lamp(mesh, x, 2.3f + i * .47f, i);
        // The line that pays.
        Vector3[] line = [new(-3.5f, 3.2f, 3), new(3.5f, 3.2f, 3), new(3.5f, 5.16f, 3), new(-3.5f, 5.16f, 3), new(-3.5f, 3.2f, 3)];
        mesh.Tube(line, .09f, Neon(0xFFE24A), sides: 8);

        static void Lamp(MeshBuilder mesh, float x, float y, int number) => mesh.Ball(new(x, y, 2.32f), new(.11f, .11f, .08f), Neon(number % 2 == 0 ? 0xFFFBE0 : 0xFF6A4A));
    }

    static void Head(MeshBuilder mesh)
    {
        mesh.Ball(default, new(1.28f, 1.2f, 1.1f), Skin, 4).Ball(new(0, -.12f, 1.2f), new(.3f, .28f, .28f), Skin.Shade(1.05f), 3)
            .Tube(SmoothWay.Through(5, new(-.26f, -.72f, 1.02f), new(0, -.82f, 1.06f), new(.26f, -.72f, 1.02f)), .055f, 0x7A2430, sides: 8);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .46f, .22f, .92f), new(.32f, .36f, .22f), 0xFFFFFF, 3).Ball(new(side * .42f, .12f, 1.1f), new(.17f, .21f, .1f), 0x1B2545, 3)
                .Ball(new(side * .42f - .06f, .21f, 1.2f), new(.06f), Finish.Lamp(0xFFFFFF), 1)
                .Tube(SmoothWay.Through(5, new(side * .18f, .76f, .98f), new(side * .48f, .92f, .88f), new(side * .84f, .74f, .78f)), .1f, Hair, .06f, 10)
                .Tube(
                    SmoothWay.Through(5, new(side * .04f, -.34f, 1.24f), new(side * .38f, -.48f, 1.16f), new(side * .74f, -.42f, 1), new(side * 1.02f, -.12f, .84f), new(side * .98f, .02f, .88f)),
                    .17f, Hair, .04f, 12)
                .Ball(new(side * 1.26f, 0, 0), new(.22f, .34f, .2f), Skin).Ball(new(side * .78f, -.28f, .84f), new(.24f, .18f, .12f), Satin(0xF78A74))
                .Ball(new(side * 1.1f, .28f, -.1f), new(.3f, .46f, .6f), Hair);
        // The hair that the hat hides.
        foreach (var x in new[] { -.5f, -.2f, .1f, .4f })
            mesh.Tube(SmoothWay.Through(5, new(x - .5f, .92f - MathF.Abs(x) * .1f, .36f), new(x - .1f, 1.2f - MathF.Abs(x) * .12f, .34f), new(x + .35f, 1.12f - MathF.Abs(x) * .12f, .36f)),
                .05f, Hair, .03f, 8);
    }

    static void Hat(MeshBuilder mesh)
    {
        using (mesh.At(pitch: 10, scale: 1.36f))
            mesh.Lathe(default, [(2, -.03f), (2.06f, .06f), (1.32f, .17f)], [Suit], 40, Caps.Both, .9f, cap: Lapel).Lathe(new(0, .1f, 0), [(1.24f, 0), (1.26f, .4f)], [Red], 36, Caps.None, .92f)
                .Lathe(new(0, .48f, 0), [(1.24f, 0), (1.16f, .6f), (.85f, .9f), (.2f, .8f)], [Suit], 36, Caps.Top, .92f);
    }

    /// <summary>The lever.</summary>
    static void Arm(MeshBuilder mesh)
    {
        mesh.Tube(SmoothWay.Through(6, new(-.3f, .4f, 0), new(.7f, -.1f, .2f), new(1.55f, 0, .7f), new(1.78f, .9f, 1), new(1.75f, 2, 1.1f)), .86f, Suit, .62f, 26)
            .Tube([new(1.75f, 1.9f, 1.1f), new(1.75f, 2.3f, 1.14f)], .7f, Shirt, .7f, 22)
            .Ball(new(1.42f, 2.15f, 1.78f), new(.13f), Gold).Ball(new(1.73f, 2.85f, 1.2f), new(.66f, .62f, .62f), Glove, 3);
        for (var i = 0; i < 4; i++)
            mesh.Ball(new(1.3f + i * .28f, 3.02f, 1.66f), new(.17f, .3f, .2f), Glove);
        mesh.Cylinder(new(1.73f, 3.2f, 1.2f), .2f, 1, Gold, sides: 16).Ball(new(1.73f, 4.65f, 1.2f), new(.72f), Red, 4).Ball(new(1.48f, 4.95f, 1.74f), new(.16f, .12f, .08f), Finish.Lamp(0xFFFFFF));
    }
}
