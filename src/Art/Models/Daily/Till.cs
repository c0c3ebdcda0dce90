using static Engine.Finish;

namespace Art;

/// <summary>The cash register of the first gas station, with a drawer that runs out, and the counter on which it stands.</summary>
public static class Till
{
    /// <summary>Layers of bundles in a drawer that takes no more.</summary>
    public const int Full = 5;

    static readonly Finish Red = Satin(0xE8392F), Deep = Satin(0xB8242A), Gold = Paint(0xF5AC2A), Steel = Polished(0xE2E9F4), Cream = Satin(0xFFF3D8);

    public static readonly Prop Counter = new("counter", mesh =>
    {
        const int planks = 61;
        const float plank = .52f;
        mesh.Box(new(0, -.3f, .55f), new(planks * plank, .3f, 5), Satin(0xF2C078), .06f)
            .Box(new(0, -.34f, 3.02f), new(planks * plank, .36f, .12f), Polished(0xDDE6F2), .05f)
            .Box(new(0, -6.3f, 2.2f), new(planks * plank, 6, 1), Satin(0x14505E), .04f);
        for (var i = 0; i < planks; i++)
            mesh.Box(new((i - planks / 2) * plank, -6.3f, 2.62f), new(.46f, 5.9f, .24f), Satin(0x1F6E7A), .11f);
        // A shelf with what a road needs.
        foreach (var y in new[] { 3, 4.55f })
            mesh.Box(new(5.3f, y, -3.6f), new(8, .14f, .9f), Satin(0xB8743C), .03f);
        int[] colors = [0xE8392F, 0xFFC62E, 0x2E8BFF, 0xF4F1EA, 0xFF7A2E, 0x7A5BE0, 0x21B08A];
        for (var i = 0; i < 18; i++)
            mesh.Cylinder(new(1.6f + i * .42f, 3.14f, -3.5f), .18f, .56f, Satin(colors[i % 7]), sides: 16)
                .Cylinder(new(1.6f + i * .42f, 3.3f, -3.5f), .184f, .2f, Satin(0xFFF6E0), sides: 16)
                .Box(new(1.65f + i * .42f, 4.69f, -3.5f), new(.32f, .52f + i % 3 * .16f, .4f), Satin(colors[(i + 3) % 7]), .03f);
    }) { IsCloseUp = true };

    public static readonly Prop Body = new("till", mesh =>
    {
        mesh.Box(new(0, 0, -.2f), new(3.7f, .72f, 2.2f), Deep, .1f).Box(new(0, .66f, -.2f), new(3.8f, .1f, 2.3f), Gold, .04f);
        mesh.Loft([Level(.74f, .86f, 1.74f), Level(.94f, .8f, 1.74f), Level(1.5f, .12f, 1.64f), Level(1.62f, 0, 1.6f), Level(1.66f, -.1f, 1.5f)], [Red], Caps.Top, Red);
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 7; i++)
                using (mesh.At(-1.23f + i * .41f, 1 + row * .175f, .76f - row * .215f, pitch: -40))
                    mesh.Cylinder(default, .15f, .1f, Steel, sides: 18, bevel: .03f)
                        .Cylinder(new(0, .07f, 0), .115f, .06f, i == 6 ? Satin(0xFFC62E) : i == 0 ? Satin(0x46C3E8) : Cream, sides: 18, bevel: .02f);
        // The window for the sum, and the handle.
        mesh.Box(new(0, 1.62f, -.62f), new(4.3f, 1.66f, .72f), Gold, .16f).Box(new(0, 1.78f, -.28f), new(3.96f, 1.34f, .06f), Satin(0x231A3A), .03f)
            .Tube([new(1.74f, .95f, 0), new(2.2f, .98f, 0), new(2.32f, 1.16f, .2f), new(2.36f, 1.5f, .5f)], .07f, Steel, sides: 12)
            .Ball(new(2.36f, 1.62f, .58f), new(.19f), Satin(0x1B2545), 3);
        foreach (var side in Physique.Sides)
            mesh.Ball(new(side * 1.98f, 3.34f, -.62f), new(.14f), Gold, 3);

        static System.Numerics.Vector3[] Level(float y, float front, float half) => Ring.Rectangle(y, -half, half, -1.15f, front, .22f);
    }) { IsCloseUp = true };

    /// <summary>Coins that fell beside the till.</summary>
    public static readonly Prop Change = new("change", mesh =>
    {
        mesh.Coins(2.5f, 1.5f, 6);
        mesh.Coins(2.15f, 2, 3);
    }) { IsCloseUp = true };

    static readonly Prop[] Drawers = [.. Enumerable.Range(0, Full + 1).Select(layers => new Prop("drawer", mesh => BuildDrawer(mesh, layers)) { IsCloseUp = true })];

    /// <summary>The drawer with the income of the hours that the player was away. The longer they were, the higher the money lies.</summary>
    /// <param name="share">The hours, as a share of the most that are paid.</param>
    public static Prop Drawer(float share) => Drawers[share >= 1 ? Full : Math.Clamp((int)MathF.Ceiling(share * Full), 1, Full - 1)];

    static void BuildDrawer(MeshBuilder mesh, int layers)
    {
        mesh.Box(new(0, .1f, 1.5f), new(3.3f, .1f, 1.5f), Satin(0x8A4A2A), .02f).Box(new(0, .02f, 2.22f), new(3.62f, .62f, .16f), Red, .07f)
            .Box(new(0, .24f, 2.31f), new(.9f, .16f, .1f), Gold, .05f);
        foreach (var x in new[] { -1.62f, -.55f, .55f, 1.62f })
            mesh.Box(new(x, .1f, 1.45f), new(.07f, .42f, 1.5f), Satin(0x9C5832), .02f);
        for (var slot = 0; slot < 3; slot++)
            for (var layer = 0; layer < layers; layer++)
                foreach (var z in new[] { 1.2f, 1.72f })
                    mesh.Bundle((slot - 1) * 1.08f + MathF.Sin(layer * 3f + slot + z) * .04f, .2f + layer * .17f, z, MathF.Sin(layer * 5f + slot * 2 + z) * 5);
    }
}
