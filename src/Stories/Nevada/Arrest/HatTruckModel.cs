namespace Stories;

/// <summary>The truck for 900 hats.</summary>
sealed class HatTruckModel() : OpenTruck("hat truck", boards: 2);
