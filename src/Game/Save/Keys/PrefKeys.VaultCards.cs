namespace Game;

public static partial class PrefKeys
{
    [StringPrefKey("VltCrdFlshTr"), ShortenedBy<VaultBuffCoder>]
    public const string FlashTrapVaultCard = "pref_vault_buff_key_Unique_2_FlashTrap";

    [StringPrefKey("VltCrdMscl"), ShortenedBy<VaultBuffCoder>]
    public const string MuscleCarVaultCard = "pref_vault_buff_key_InvestorOfferBuff";

    [StringPrefKey("VltCrdWllS"), ShortenedBy<VaultBuffCoder>]
    public const string WallStreetBookVaultCard = "pref_vault_buff_key_OfflineIncomeDurationBuff";

    [StringPrefKey("VltCrdTrs"), ShortenedBy<VaultBuffCoder>]
    public const string OldTiresVaultCard = "pref_vault_buff_key_OfflineIncomeCoefficientBuff";

    [StringPrefKey("VltCrdTV"), ShortenedBy<VaultBuffCoder>]
    public const string OldTVVaultCard = "pref_vault_buff_key_AdCoefficientBuff";

    [StringPrefKey("VltCrdRcrd"), ShortenedBy<VaultBuffCoder>]
    public const string OldRecordVaultCard = "pref_vault_buff_key_AdDurationBuff";

    [StringPrefKey("VltCrdBrb"), ShortenedBy<VaultBuffCoder>]
    public const string BourbonVaultCard = "pref_vault_buff_key_DoubleIncomeBuff";

    [StringPrefKey("VltCrdSung"), ShortenedBy<VaultBuffCoder>]
    public const string SunglassesVaultCard = "pref_vault_buff_key_StartMoneyBuff";

    [StringPrefKey("VltCrdSltG"), ShortenedBy<VaultBuffCoder>]
    public const string SaltGunVaultCard = "pref_vault_buff_key_StationRewardMultiplierBuff";

    [StringPrefKey("VltCrdLcns"), ShortenedBy<VaultBuffCoder>]
    public const string LicensePlateVaultCard = "pref_vault_buff_key_QuestRewardMultiplierBuff";

    [StringPrefKey("VltCrdHtDg"), ShortenedBy<VaultBuffCoder>]
    public const string HotDogVaultCard = "pref_vault_buff_key_InstantProcessingBuff";

    [StringPrefKey("VltCrdFnFl"), ShortenedBy<VaultBuffCoder>]
    public const string FinishFlagVaultCard = "pref_vault_buff_key_AutoPushBuff";

    [StringPrefKey("VltCrdGrRb"), ShortenedBy<VaultBuffCoder>]
    public const string GrilledRibsVaultCard = "pref_vault_buff_key_InvestorAdsRewardBuff";

    [StringPrefKey("VltCrdGtr"), ShortenedBy<VaultBuffCoder>]
    public const string GuitarVaultCard = "pref_vault_buff_key_Epic_0";

    [StringPrefKey("VltCrdBkJr"), ShortenedBy<VaultBuffCoder>]
    public const string BikersJerseyVaultCard = "pref_vault_buff_key_Epic_1";

    [StringPrefKey("VltCrdShrf"), ShortenedBy<VaultBuffCoder>]
    public const string SheriffsBadgeVaultCard = "pref_vault_buff_key_Epic_2";

    [StringPrefKey("VltCrdDclr"), ShortenedBy<VaultBuffCoder>]
    public const string DeclarationVaultCard = "pref_vault_buff_key_Legendary_0";

    [StringPrefKey("VltCrdCmpss"), ShortenedBy<VaultBuffCoder>]
    public const string WanderlustCompassVaultCard = "pref_vault_buff_key_Rare_3_WorkerSpeedBuff";

    [StringPrefKey("VltCrdGrll"), ShortenedBy<VaultBuffCoder>]
    public const string SmokyBbqGrillVaultCard = "pref_vault_buff_key_Rare_4_ExpeditionTimeBuff";

    [StringPrefKey("VltCrdMtcl"), ShortenedBy<VaultBuffCoder>]
    public const string VintageMotorcycleVaultCard = "pref_vault_buff_key_Rare_5_BadRoadSpeedBuff";

    [StringPrefKey("VltCrdScrMch"), ShortenedBy<VaultBuffCoder>]
    public const string SecretMechanicsManualVaultCard = "pref_vault_buff_key_Rare_6_AllStationsInstantBuff";

    [StringPrefKey("VltCrdAntRd"), ShortenedBy<VaultBuffCoder>]
    public const string AntiqueRadioVaultCard = "pref_vault_buff_key_Rare_7_InvestorPowerBuff";

    [StringPrefKey("VltCrdHghCr"), ShortenedBy<VaultBuffCoder>]
    public const string HighwayCrownVaultCard = "pref_vault_buff_key_Epic_3_HighwayKingsCrown";

    [StringPrefKey("VltCrdBnTrs"), ShortenedBy<VaultBuffCoder>]
    public const string BanditsTreasureVaultCard = "pref_vault_buff_key_Epic_4_BanditsTreasure";

    [StringPrefKey("VltCrdFndK"), ShortenedBy<VaultBuffCoder>]
    public const string FoundersKeyVaultCard = "pref_vault_buff_key_Epic_5_FoundersKey";

    [StringPrefKey("VltCrdFrBts"), ShortenedBy<VaultBuffCoder>]
    public const string FreedomBootsVaultCard = "pref_vault_buff_key_Epic_6_FreedomBoots";

    [StringPrefKey("VltCrdMrShd"), ShortenedBy<VaultBuffCoder>]
    public const string MirroredShadesVaultCard = "pref_vault_buff_key_Epic_7_MirroredShades";

    [StringPrefKey("VltCrdTmTrv"), ShortenedBy<VaultBuffCoder>]
    public const string TimeTravelersWatchVaultCard = "pref_vault_buff_key_Legendary_1_TimeTravelersWatch";

    [StringPrefKey("VltCrdGhRdJ"), ShortenedBy<VaultBuffCoder>]
    public const string GhostRidersJacketVaultCard = "pref_vault_buff_key_Legendary_2_GhostRidersJacket";

    [StringPrefKey("VltCrdMnVlP"), ShortenedBy<VaultBuffCoder>]
    public const string MonumentValleyPostcardVaultCard = "pref_vault_buff_key_Legendary_3_MonumentValleyPostcard";

    [StringPrefKey("VltCrdPhxF"), ShortenedBy<VaultBuffCoder>]
    public const string PhoenixFeatherVaultCard = "pref_vault_buff_key_Mythic_0_PhoenixFeather";

    [StringPrefKey("VltCrdClstM"), ShortenedBy<VaultBuffCoder>]
    public const string CelestialMapVaultCard = "pref_vault_buff_key_Mythic_1_CelestialMap";

    [StringPrefKey("VltCrdChrt"), ShortenedBy<VaultBuffCoder>]
    public const string ChariotOfTheGodsVaultCard = "pref_vault_buff_key_Ultimate_0_ChariotoftheGods";

    [StringPrefKey("VltCrdAtlGl"), ShortenedBy<VaultBuffCoder>]
    public const string AtlasGlobeVaultCard = "pref_vault_buff_key_Ultimate_1_AtlassGlobe";

    [StringPrefKey("VltCrdSpcIn"), ShortenedBy<VaultBuffCoder>]
    public const string SpaceInvadersVaultCard = "pref_vault_buff_key_Unique_1_SpaceInvaders";
}
