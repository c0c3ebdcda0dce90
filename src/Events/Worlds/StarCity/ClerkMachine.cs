using System.Numerics;
using static Engine.Finish;
using static Events.Clerk;

namespace Events;

/// <summary>The <see cref="Clerk"/> from close by: what all three eyes agree on is official.</summary>
static class ClerkMachine
{
    const float Size = 1.52f;

    /// <summary>The middle of his head.</summary>
    static readonly Vector3 Face = new(0, 6.2f, 0);

    static readonly ReelLook Reels = new("clerk")
    {
        Body = mesh =>
        {
            mesh.Lathe(new(0, 2.2f, -.6f), [(4.6f, 0), (4.4f, 1.2f), (3, 2.5f), (1.6f, 3)], [Suit], 40, Caps.Top, .55f)
                .Box(new(0, -1, .6f), new(11, 3, 3.4f), White, .3f).Box(new(0, 1.9f, .7f), new(11.6f, .5f, 4), Satin(0xFF7A36), .16f)
                .Extrude([new(-.3f, 3.7f), new(.3f, 3.7f), new(.55f, 2.7f), new(0, 2.2f), new(-.55f, 2.7f)], 1.4f, 2.1f, Coral, .08f);
            Clerk.Head.AddTo(mesh, Face.X, Face.Z, scale: Size, y: Face.Y);
            // A reel has corners, an eye has none.
            foreach (var eye in Reel.Places)
            {
                var middle = Face + (eye.Place + new Vector3(0, 0, .12f)) * Size;
                using (mesh.At(middle.X, middle.Y, middle.Z, turn: eye.Turn))
                using (mesh.At(pitch: -90))
                    mesh.Lathe(default, [(1.86f, .2f), (1.82f, 1.2f), (1.62f, 1.46f), (1.36f, 1.46f), (1.24f, 1.3f)], [Skin, Skin, Skin, Satin(0x5FB84C)], 40, Caps.None);
            }
            // Forms, in triplicate.
            foreach (var (i, x) in new[] { -4.4f, -3.9f, -4.2f }.Index())
                mesh.Box(new(x, 2.4f + i * .14f, 1.5f), new(1.5f, .12f, 1.1f), i % 2 == 0 ? White : Satin(0xFFE6B0), .02f);
        },
        Reels = [.. Reel.Places.Select(eye => (Face + (eye.Place + new Vector3(0, 0, .12f)) * Size, eye.Turn))], Reel = (2.5f, .98f * Size, 1),
        Lever = (Arm, new(3.9f, 3.2f, 1)),
        Hat = (() => new Node("cap") { Stages.Model("clerk's cap", Cap).Placed() }, new(0, 8.7f, -.1f)),
        Money = StarCityIcons.PlanetCoin, Scores = [new(-4.6f, 12.2f, 0), new(4.6f, 12.2f, 0)], Size = new(12.4f, 13), Aside = -.25f,
        Light = new()
        {
            ToSun = new(-.5f, .9f, 1), Sun = new Vector3(1, .94f, .84f) * 2.5f, Sky = new Vector3(.55f, .66f, 1) * .85f, Bounce = new Vector3(1, .62f, .4f) * .5f, HazeAmount = 0,
        },
    };

    public static readonly MachineLook Look = new("star_city_machine", RewardId.CurrencySlotMachineTokenStarCity, StarCityKeys.Machine)
    {
        HasReels = true, Stage = machine => new ReelStage((ReelMachine)machine, Reels),
        Commercial = new("starcity_slotmachinetokens", AdViewType.StarCitySlotMachineOffer), Tune = Effects.StarMachine,
        Consolation = LootBoxType.star_city_quest_small,
        Backdrop = MachineBackdrops.Stars("office", 0x0A1A40, 0x164A78, 0x4AA8E8, 0x040A20), Panel = new(0x2E4A8E, 0x182A5C),
    };

    /// <summary>His cap of office, which is too small for him.</summary>
    static void Cap(MeshBuilder mesh) => mesh.Lathe(default, [(1.9f, -.05f), (1.95f, .3f), (2.3f, .9f), (2.1f, 1.1f)], [Coral, Suit, Suit], 32, Caps.Top, .8f)
        .Extrude([new(-1.3f, 0), new(1.3f, 0), new(.9f, -.35f), new(-.9f, -.35f)], 1.2f, 2, Satin(0x1E2748), .06f).Ball(new(0, .62f, 1.75f), new(.3f, .34f, .16f), Satin(0xFFD23A));

    /// <summary>The lever: an arm with a stamp.</summary>
    static void Arm(MeshBuilder mesh) => mesh.Tube(SmoothWay.Through(5, new(-.6f, .2f, -.4f), new(.7f, .2f, 0), new(1.2f, 1.3f, .4f), new(1.15f, 2.8f, .5f)), .52f, Suit, .42f, 18)
        .Ball(new(1.15f, 3.1f, .5f), new(.66f), Skin, 3).Cylinder(new(1.15f, 3.4f, .5f), .32f, 1.2f, Wood, sides: 16).Ball(new(1.15f, 4.8f, .5f), new(.6f), Wood, 3)
        .Box(new(1.15f, 2, .5f), new(1.7f, .55f, 1.2f), Coral, .1f);
}
