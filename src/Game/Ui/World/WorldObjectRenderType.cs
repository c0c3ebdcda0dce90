namespace Game;

/// <summary>
/// The flat things of the world, from the lowest to the topmost: the order of their sprites, particles and canvases. Of equal
/// ones the nearer lies above.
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
