namespace Events;

/// <summary>Shows what stands on its node only once a business is built.</summary>
sealed class WhileOpen(StationType business) : Component
{
    BuildingView _house;

    protected override void OnStart()
    {
        _house = Node.GetInParents<Level>()!.Node.All<BuildingView>().First(house => house.Site.Plot.Business == business);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        foreach (var thing in Node.Children)
            thing.ActiveSelf = _house.Look > BuildingLook.Empty;
    }
}
