namespace Events;

/// <summary>Panes that one sees through, with a gleam across.</summary>
static class ToyGlass
{
    public static Node Panes(float width, float height, float depth)
    {
        var panes = new MeshBuilder().Flat(Side.Upright(new(0, 0, depth / 2), width, height), Finish.Lamp(0xFFFFFF));
        var gleam = new MeshBuilder().Gleam(width, height, depth / 2 + .02f);
        return new("glass") { Pane(panes, "panes", Color.Hex(0xBFEFFF, .16f), 0), Pane(gleam, "gleam", Color.Hex(0xFFFFFF, .32f), 1) };
    }

    static Node Pane(MeshBuilder mesh, string name, Color tint, int order) =>
        new(name) { new MeshRenderer { Mesh = mesh.Build(name), Material = SeeThrough.Glass(tint), CastsShadow = false, Order = order } };
}
