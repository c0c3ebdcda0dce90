namespace Events;

/// <summary>A business of the playground: a soft mat with a toy on it that is larger than it was in the shop.</summary>
abstract class ToyHouse(string name, string title, Finish rim, Finish mat, SignColors colors) : BuildingModel(name)
{
    static readonly Parking Mats = Parking.SideBySide with { Planters = [] };

    public override Color Accent => rim.Color;
    public override Parking Parking => Mats;
    protected override Finish Pad => mat;
    protected override Sign Promise => Title;
    protected Sign Title => SignPainter.Word(title, 5.4f, 1.5f, colors);

    protected override void Pave(Lot lot, BuildingLook look)
    {
        base.Pave(lot, look);
        lot.Edge(rim);
    }
}
