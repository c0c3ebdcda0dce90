namespace Features;

/// <summary>The car park's bays, and the cars in them.</summary>
sealed class CarParkAhead(AutoparkInventory inventory, FeatureGates gates) : IPlaceAhead
{
    public bool IsOpen => gates.Of("autopark").IsOpen;

    public IEnumerable<Mesh> Build() => inventory.Cars
        .SelectMany(car => new[] { car.Config.Model.CloseUp(inSilver: !car.IsUnlocked), ParkModels.Bay(car.IsUnlocked ? car.Rarity.Look : ParkSurfaces.Silver) })
        .Append(ParkModels.Roof);
}
