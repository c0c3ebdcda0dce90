namespace Events;

/// <summary>A business on planks over black water, for all who would rather have a second way out.</summary>
abstract class PierModel(string name) : BuildingModel(name)
{
    protected sealed override Finish Pad => 0x7C685E;

    protected sealed override void Pave(Lot lot, BuildingLook look)
    {
        base.Pave(lot, look);
        Wharf.Deck(lot);
    }

    protected sealed override void Announce(Lot lot)
    {
        Wharf.Planks(lot.Mesh, .04f);
        base.Announce(lot);
    }
}
