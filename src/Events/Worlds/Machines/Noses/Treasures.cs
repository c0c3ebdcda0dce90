using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>What lies in the case. Its size tells its worth.</summary>
static class Treasures
{
    public static Node Make(HeapThing thing, NoseLook look)
    {
        var size = thing.Radius;
        return thing.Kind switch
        {
            SlotMachineItemType.Money => Stages.Model($"{look.Name} money", look.Money).Placed(scale: size),
            SlotMachineItemType.MoneyBig => Stages.Model($"{look.Name} much money", look.MuchMoney).Placed(scale: size),
            SlotMachineItemType.GlobalUpgrade => UpgradeBox(size),
            _ => Stages.Model("machine gem", mesh => mesh.Gem(new(0, .12f, 0), 1.08f, 0x2E9BFF)).Placed(scale: size),
        };
    }

    public static Node UpgradeBox(float size = 1) => Stages.Model("machine upgrade", Upgrade).Placed(scale: size);

    /// <summary>Adds an icon as a solid thing, which reaches from -1 to 1.</summary>
    /// <param name="outline">The outline of the icon.</param>
    public static void Solid(this MeshBuilder mesh, Sprite icon, ReadOnlySpan<Vector2> outline, Finish side)
    {
        var face = IconSigns.Of(icon, side.Color);
        using (mesh.Project(point => Vector2.Lerp(face.UpperLeft, face.LowerRight, .5f) + (face.LowerRight - face.UpperLeft) * new Vector2(point.X, -point.Y) / 2))
            mesh.Extrude(outline, -.16f, .16f, Sign(0xFFFFFF), .04f);
    }

    /// <summary>A coin of any event.</summary>
    public static void Coin(this MeshBuilder mesh, Sprite icon, Finish side) =>
        mesh.Solid(icon, [.. Enumerable.Range(0, 28).Select(i => MathF.SinCos(i * MathF.Tau / 28)).Select(at => new Vector2(at.Cos, at.Sin) * .9f)], side);

    /// <summary>The next upgrade of the level, wrapped.</summary>
    static void Upgrade(MeshBuilder mesh)
    {
        using (mesh.At(scale: 1.35f))
        {
            mesh.Box(new(0, -.62f, 0), new(1.12f, 1, 1), Satin(0x4CC75A), .08f).Box(new(0, .3f, 0), new(1.24f, .26f, 1.12f), Satin(0x7FE05A), .06f);
            using (mesh.At(0, -.18f, .52f))
                mesh.Extrude([new(0, .36f), new(.34f, 0), new(.14f, 0), new(.14f, -.32f), new(-.14f, -.32f), new(-.14f, 0), new(-.34f, 0)], 0, .07f, Satin(0xFFFFFF), .02f);
        }
    }
}
