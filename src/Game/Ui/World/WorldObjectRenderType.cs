namespace Game;

/// <summary>
/// The flat things of the world, from the lowest to the topmost: the order of their sprites, particles and canvases. Of equal
/// ones the nearer lies above.
/// </summary>
public enum WorldObjectRenderType
{
    ZzzParticles = 4,
    Emojis = 7,
    StationGroundStars = 25,
    StationLock,
    BuildingUnlockPriceTag = 28,
    VisitorSpeechBubble = 30,
    StationUnlockRed,
    ServiceProgressBar,
    StationUpgradeRed = 35,
    HandCollectionUi = 37,
    BuildingBoxUi,
    AutoPushBadge = 41,
    OnlyInstantBadge,
    IncomeParticle,
    WorldDialogue,
    CarPin,
}
