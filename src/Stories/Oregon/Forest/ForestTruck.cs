namespace Stories;

/// <summary>For a piece of forest. All that lives there comes along.</summary>
sealed class ForestTruck() : OpenTruck("forest truck", boards: 1);
