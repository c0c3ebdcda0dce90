namespace Features;

/// <summary>One car that the player got.</summary>
/// <param name="IsNew">The player didn't have the car before. Otherwise it is another copy.</param>
/// <param name="IsLegendaryGuarantee">The car came because a legendary one was due.</param>
public sealed record AutoparkCarDrop(AutoparkCar Car, bool IsNew, bool IsLegendaryGuarantee = false);
