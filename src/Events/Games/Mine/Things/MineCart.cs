using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The cart into which gold hops.</summary>
static class MineCart
{
    static readonly MeshShelf<string> Meshes = new();

    /// <summary>Where gold lands, from the cart's wheels.</summary>
    public static readonly Vector3 Heap = new(0, 1, 0);

    public static Node Make() => new("cart") { new MeshRenderer { Mesh = Meshes.Get("cart", () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        foreach (var wheel in new[] { -.36f, .36f })
            foreach (var side in new[] { -.34f, .34f })
                using (mesh.At(wheel, .16f, side, turn: 90))
                    mesh.Axle(default, .17f, .09f, 0x4A5068, 16, .02f, 0xC3CAD8);
        mesh.Box(new(0, .24f, 0), new(1.12f, .58f, .8f), Satin(0xC04A34), .05f, new(1.18f, 1.15f)).Box(new(0, .74f, 0), new(1.4f, .1f, 1), MineColors.Iron, .03f);
        Lump.Heap(mesh, new(0, .98f, 0), new(.5f, .34f), .19f, 22);
        return mesh.Build("cart");
    }) } };

    /// <summary>Shakes the cart, because something heavy has landed in it.</summary>
    public static void Jolt(this Node cart)
    {
        cart.Transform.KillTweens(completes: true);
        new Sequence(cart.Transform).Unscaled().Link(cart)
            .Append(cart.ScaleTo(new Vector3(1.08f, .9f, 1.08f), .07f)).Append(cart.ScaleTo(1, .16f).Ease(Ease.OutBack));
    }
}
