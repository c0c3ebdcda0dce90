namespace Features;

/// <summary>One car that the player got.</summary>
/// <param name="IsNew">He didn't have it before. Otherwise it is another copy.</param>
/// <param name="IsLegendaryGuarantee">It had to be a legendary one at last.</param>
public sealed record AutoparkCarDrop(AutoparkCar Car, bool IsNew, bool IsLegendaryGuarantee = false);
