using static Engine.Finish;

namespace Events;

/// <summary>An excavation, done with a toothbrush: the stone is ticklish.</summary>
sealed class ExcavationModel() : BuildingModel("excavation")
{
    static readonly Sign Title = SignPainter.Word("EXCAVATION", 6, 1.3f, SignColors.Orange);
    static readonly Sign NameTag = SignPainter.Word("JOSEPHINE", 3.4f, .9f, SignColors.Pink);
    static readonly Finish Wood = 0xC98A4B, White = 0xFFFFFF;

    public override Color Accent => Color.Hex(0xF0489C);
    protected override Finish Pad => 0xD0B0D8;
    protected override Sign Promise => Title;
    protected override Finish Lines => 0xFFD23F;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -6.1f))
        {
            Josephine.Enthroned(lot.Mesh);
            lot.Mesh.Board(NameTag, 0, .55f, 3.3f, 0xFFF4DC, .12f, legs: false);
        }
        using (lot.At(0, -6.4f))
        using (lot.Mesh.At(-3.3f, 8.7f, .4f, turn: -12, scale: 1.3f, roll: -14))
            lot.Emblem(Toothbrush);
        using (lot.At(DigShow.Reader.X, DigShow.Reader.Y, 12))
            lot.Mesh.Box(default, new(1, DigShow.Crate, 1), Wood).Box(new(0, .3f, 0), new(1.04f, .2f, 1.04f), Wood.Shade(.8f), 0);
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        using (mesh.At(0, 0, -1.5f))
            Josephine.HalfDugOut(mesh);
        using (mesh.At(-4.3f, 0, -2.9f))
            Scaffold(mesh);
        mesh.Person(Miners.Harpert, Move.Kneel, 1.9f, 3.5f, -20);
        Plants.Flowers(0xFF5E8E).AddTo(mesh, .6f, 3.5f, 0, .75f);
        using (mesh.At(-3.2f, 0, 3.8f, turn: -8))
            mesh.Box(new(0, 0, -.1f), new(.16f, 1.1f, .16f), Wood, 0).Board(NameTag, 0, .9f, 0, 0xFFF4DC, .12f, legs: false);
    }

    /// <summary>Opal does the fine work.</summary>
    static void Scaffold(MeshBuilder mesh)
    {
        foreach (var (x, z) in new[] { (-.6f, -.9f), (.6f, -.9f), (-.6f, .9f), (.6f, .9f) })
            mesh.Cylinder(new(x, 0, z), .1f, 4.1f, Wood, sides: 6);
        foreach (var y in new[] { 1.8f, 3.6f })
            mesh.Box(new(0, y, 0), new(1.6f, .15f, 2.2f), Wood.Shade(1.1f), 0);
        mesh.Person(ManagerLooks.All["m_gem_extraction_2"], Move.Wipe, .1f, .1f, 95, 3.75f);
    }

    static void Toothbrush(MeshBuilder mesh)
    {
        mesh.Box(new(0, -.2f, 0), new(4.6f, .34f, .6f), Satin(0x2FC9A8), .14f);
        for (var i = 0; i < 6; i++)
            mesh.Box(new(2.1f - i * .3f, -.9f, 0), new(.24f, .75f, .5f), i % 2 == 0 ? White : 0x7FD0FF, .04f);
    }
}
