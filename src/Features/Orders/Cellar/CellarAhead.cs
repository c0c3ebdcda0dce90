namespace Features;

/// <summary>The cellar's two rooms.</summary>
sealed class CellarAhead(OrdersActivator activator) : IPlaceAhead
{
    public bool IsOpen => activator.AreOrdersOpen;

    public IEnumerable<Mesh> Build() => [CellarRoom.Counter, CellarRoom.Laboratory];
}
