using static Engine.Finish;
using static Game.PrefKeys;

namespace Features;

/// <summary>What the cards show: each is a small model in a file of its own.</summary>
static partial class Keepsakes
{
    static readonly Finish
        Gold = Paint(0xE8900F), PaleGold = Satin(0xFFBE38), Brass = Paint(0xD9922A), Steel = Satin(0xC9CFD8), Chrome = Paint(0xDDE4EE),
        Dark = Satin(0x2E3244), Wood = Satin(0xA8622E), Red = Satin(0xE8392F), Leather = Satin(0x3A2A2E);

    static Dictionary<string, Trinket>? _byCard;

    static ReadOnlySpan<int> Sides => [-1, 1];

    static readonly Dictionary<VaultBuff, Trinket> Standing = [];

    /// <summary>The same thing, standing on the lower edge of its picture.</summary>
    public static Trinket Grounded(VaultBuff card) => Standing.TryGetValue(card, out var known) ? known : Standing[card] = Of(card) with { Stands = true, Roll = 0 };

    public static Trinket Of(VaultBuff card) => (_byCard ??= new()
    {
        [MuscleCarVaultCard] = MuscleCar, [WallStreetBookVaultCard] = MoneyBook, [OldTiresVaultCard] = Tires, [OldTVVaultCard] = Television,
        [OldRecordVaultCard] = Record, [BourbonVaultCard] = Whiskey, [SunglassesVaultCard] = Sunglasses, [SaltGunVaultCard] = SoapGun,
        [LicensePlateVaultCard] = Plate, [HotDogVaultCard] = HotDog, [FinishFlagVaultCard] = Flag, [GrilledRibsVaultCard] = Ribs,
        [GuitarVaultCard] = Guitar, [BikersJerseyVaultCard] = Jersey, [SheriffsBadgeVaultCard] = Badge, [DeclarationVaultCard] = Declaration,
        [WanderlustCompassVaultCard] = Compass, [SmokyBbqGrillVaultCard] = Grill, [VintageMotorcycleVaultCard] = Motorcycle,
        [SecretMechanicsManualVaultCard] = Manual, [AntiqueRadioVaultCard] = Radio, [HighwayCrownVaultCard] = Crown,
        [BanditsTreasureVaultCard] = Sack, [FoundersKeyVaultCard] = Key, [FreedomBootsVaultCard] = Boots, [MirroredShadesVaultCard] = Shades,
        [TimeTravelersWatchVaultCard] = Watch, [GhostRidersJacketVaultCard] = Jacket, [MonumentValleyPostcardVaultCard] = Postcard,
        [PhoenixFeatherVaultCard] = Feather, [CelestialMapVaultCard] = StarMap, [ChariotOfTheGodsVaultCard] = Chariot,
        [AtlasGlobeVaultCard] = Globe, [SpaceInvadersVaultCard] = Arcade, [FlashTrapVaultCard] = FlashTrap,
    })[card.Key];
}
