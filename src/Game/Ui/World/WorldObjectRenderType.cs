namespace Game;

/// <summary>
/// The order of flat things in the world, such as sprites, particles and signs, from the lowest to the topmost. Of two with the same value, the nearer
/// one is in front.
/// </summary>
public enum WorldObjectRenderType
{
    StationUnlockRed = 31,
    ServiceProgressBar,
    StationUpgradeRed = 35,
    HandCollectionUi = 37,
    BuildingBoxUi,
    AutoPushBadge = 41,
    IncomeParticle = 43,
    CarPin = 45,
}
