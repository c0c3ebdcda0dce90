namespace Stories;

/// <summary>The truck for a piece of forest.</summary>
sealed class ForestTruck() : OpenTruck("forest truck", boards: 1);
