using static Game.PrefKeys;

namespace Features;

/// <summary>What the vault has beside the numbers that a server may change.</summary>
static class VaultContent
{
    /// <summary>The first six cards of every player, from whatever pack: their effects are easy to see.</summary>
    public static readonly string[] FirstCards =
        [HotDogVaultCard, OldTiresVaultCard, BourbonVaultCard, FinishFlagVaultCard, WallStreetBookVaultCard, GuitarVaultCard];

    /// <summary>The cards that each blueprint melts, one copy of each.</summary>
    public static readonly IReadOnlyDictionary<string, string[]> Recipes = new Dictionary<string, string[]>
    {
        [MonumentValleyPostcardVaultCard] = [AntiqueRadioVaultCard, SmokyBbqGrillVaultCard, BikersJerseyVaultCard, FoundersKeyVaultCard],
        [TimeTravelersWatchVaultCard] = [OldTVVaultCard, SecretMechanicsManualVaultCard, GuitarVaultCard, HighwayCrownVaultCard],
        [DeclarationVaultCard] = [BourbonVaultCard, LicensePlateVaultCard, SheriffsBadgeVaultCard, BanditsTreasureVaultCard],
        [GhostRidersJacketVaultCard] = [VintageMotorcycleVaultCard, WanderlustCompassVaultCard, FreedomBootsVaultCard, BikersJerseyVaultCard],
        [PhoenixFeatherVaultCard] = [OldTVVaultCard, MirroredShadesVaultCard, HighwayCrownVaultCard, DeclarationVaultCard],
        [CelestialMapVaultCard] = [AntiqueRadioVaultCard, BikersJerseyVaultCard, SheriffsBadgeVaultCard, TimeTravelersWatchVaultCard],
        [ChariotOfTheGodsVaultCard] = [HighwayCrownVaultCard, FreedomBootsVaultCard, GhostRidersJacketVaultCard, PhoenixFeatherVaultCard],
        [AtlasGlobeVaultCard] = [FoundersKeyVaultCard, MirroredShadesVaultCard, MonumentValleyPostcardVaultCard, CelestialMapVaultCard],
    };

    static readonly int[] UniqueCopies = [1, 1, 2, 2, 3, 3, 4, 4, 5], UniqueCells = [5, 10, 15, 20, 30, 40, 50, 60, 80];

    /// <summary>Copies that the card takes from this level, counted from 0, to the next.</summary>
    public static int GetCopies(VaultBuffRarity rarity, int level) =>
        rarity == VaultBuffRarity.Unique ? UniqueCopies[Math.Min(level, UniqueCopies.Length - 1)] : level / 3 + 1;

    /// <summary>Charging cells that a unique card takes for that step.</summary>
    public static int GetCells(int level) => UniqueCells[Math.Min(level, UniqueCells.Length - 1)];

    /// <summary>Finds a card's reward by the key of the card in the save.</summary>
    public static readonly IReadOnlyDictionary<string, RewardId> Rewards = new Dictionary<string, RewardId>
    {
        [MuscleCarVaultCard] = RewardId.VaultCardMuscleCar, [WallStreetBookVaultCard] = RewardId.VaultCardWallStreetBook,
        [OldTiresVaultCard] = RewardId.VaultCardOldTires, [OldTVVaultCard] = RewardId.VaultCardOldTV,
        [OldRecordVaultCard] = RewardId.VaultCardOldRecord, [BourbonVaultCard] = RewardId.VaultCardBourbon,
        [SunglassesVaultCard] = RewardId.VaultCardSunglasses, [SaltGunVaultCard] = RewardId.VaultCardSaltGun,
        [LicensePlateVaultCard] = RewardId.VaultCardLicensePlate, [HotDogVaultCard] = RewardId.VaultCardHotDog,
        [FinishFlagVaultCard] = RewardId.VaultCardFinishFlag, [GrilledRibsVaultCard] = RewardId.VaultCardGrilledRibs,
        [GuitarVaultCard] = RewardId.VaultCardGuitar, [BikersJerseyVaultCard] = RewardId.VaultCardBikersJersey,
        [SheriffsBadgeVaultCard] = RewardId.VaultCardSheriffsBadge, [DeclarationVaultCard] = RewardId.VaultCardDeclaration,
        [WanderlustCompassVaultCard] = RewardId.VaultCardWanderlustCompass, [SmokyBbqGrillVaultCard] = RewardId.VaultCardSmokyBbqGrill,
        [VintageMotorcycleVaultCard] = RewardId.VaultCardVintageMotorcycle,
        [SecretMechanicsManualVaultCard] = RewardId.VaultCardSecretMechanicsManual, [AntiqueRadioVaultCard] = RewardId.VaultCardAntiqueRadio,
        [HighwayCrownVaultCard] = RewardId.VaultCardHighwayKingsCrown, [BanditsTreasureVaultCard] = RewardId.VaultCardBanditsTreasure,
        [FoundersKeyVaultCard] = RewardId.VaultCardFoundersKey, [FreedomBootsVaultCard] = RewardId.VaultCardFreedomBoots,
        [MirroredShadesVaultCard] = RewardId.VaultCardMirroredShades, [TimeTravelersWatchVaultCard] = RewardId.VaultCardTimeTravelersWatch,
        [GhostRidersJacketVaultCard] = RewardId.VaultCardGhostRidersJacket,
        [MonumentValleyPostcardVaultCard] = RewardId.VaultCardMonumentValleyPostcard, [PhoenixFeatherVaultCard] = RewardId.VaultCardPhoenixFeather,
        [CelestialMapVaultCard] = RewardId.VaultCardCelestialMap, [ChariotOfTheGodsVaultCard] = RewardId.VaultCardChariotOfTheGods,
        [AtlasGlobeVaultCard] = RewardId.VaultCardAtlasGlobe, [SpaceInvadersVaultCard] = RewardId.VaultCardSpaceInvaders,
        [FlashTrapVaultCard] = RewardId.VaultCardFlashTrap,
    };
}
