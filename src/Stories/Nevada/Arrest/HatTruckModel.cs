namespace Stories;

/// <summary>For 900 hats.</summary>
sealed class HatTruckModel() : OpenTruck("hat truck", boards: 2);
