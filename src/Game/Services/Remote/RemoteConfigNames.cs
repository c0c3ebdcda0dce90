namespace Game;

/// <summary>The remote values of the campaign, in the order of the documents in assets/remote.</summary>
public static class RemoteConfigNames
{
    /// <summary>Interstitials, by the moment at which they may come. The placement has the same name without "ads_placement_".</summary>
    public const string
        AdsAppOpen = "ads_app_open",
        AdsAfterNarrative = "ads_placement_after_narrative",
        AdsAfterStarGain = "ads_placement_after_star_gain",
        AdsBeforeStarScreen = "ads_placement_before_star_screen",
        AdsAfterStarScreen = "ads_placement_after_star_screen",
        AdsAfterFirstStarScreen = "ads_placement_after_first_star_screen",
        AdsAfterStationBuying = "ads_placement_after_station_buying",
        AdsAfterUpgradeBuying = "ads_placement_after_upgraid_buying",
        AdsAfterNewLevel = "ads_placement_after_new_level",
        AdsAfterQuestCore = "ads_placement_after_quest_core",
        AdsAfterQuestInEvent = "ads_placement_after_quest_lte",
        AdsNewProgressBar = "ads_placement_new_progress_bar",
        AdsAfterInvestorSkip = "ads_placement_after_investor_skip",
        AdsAfterCardGain = "ads_placement_after_card_gain",
        AdsAfterCardUpgrade = "ads_placement_after_card_upgraid";

    public const string
        LevelBalanceVersion = "level_balance_version",
        GameBalance = "game_balance";

    public const string CameraZoomTilt = "camera_zoom_tilt";

    public const string UseEventLegendaryChests = "use_event_legendary_chests";

    public const string
        DailyChallengeEnabled = "daily_challenge_enabled",
        DailyChallengeConfig = "daily_challenge_config";

    public const string
        UseInvestorV4 = "use_investor_formula_v4",
        InvestorRewardSeconds = "investor_reward_seconds_amount",
        InvestorV4Seconds = "v4_investor_reward_seconds_amount",
        InvestorV4K1Below39 = "investor_k1_before_lvl39",
        InvestorV4K2Below39 = "investor_k2_before_lvl39",
        InvestorV4K1 = "investor_k1",
        InvestorV4K2 = "investor_k2",
        InvestorScaleCoeff = "inv_scale_coef",
        InvestorCDEnabled = "investor_cd_scale_enabled",
        InvestorCD = "investor_cd",
        InvestorShowDuration = "investor_show_duration",
        FirstInvestorIsFree = "first_investor_is_free";

    public const string LessonPauseMinutes = "lesson_pause_minutes";

    public const string StartOffersAutoshowCut = "start_offers_autoshow_cut";

    public const string
        NewLevelTransitionUi = "new_level_transition_ui",
        FirstLevelUpRewardIsFree = "first_level_up_reward_is_free";

    public const string
        ForumUrl = "forum_url",
        VideosUrl = "videos_url",
        StoreUrl = "store_url",
        TermsUrl = "terms_url",
        PrivacyPolicyUrl = "privacy_policy_url",
        CompanyEmail = "company_email";

    public const string
        NewManagerOnboarding = "new_manager_onboarding",
        LevelEventManagersMultiply = "lte_managers_multiply",
        ManagerBourbonMultiplierOfProgress = "managerbourbon_multiplier_of_progress";

    public const string
        PromoCodeRewards = "promo_code_rewards_",
        PersonalPromos = "personal_promos";

    public const string
        StoreIsOpen = "store_is_open",
        ExternalPayments = "external_payments";

    public const string
        ScaleRewardsPlacementVersion1 = "scale_rewards_placement_1",
        ScaleRewardsPlacementVersion2 = "scale_rewards_placement_2",
        ScaleRewardsPlacementVersion3 = "scale_rewards_placement_3",
        WorkshopGemsFree = "workshop_gems_free";

    public const string
        UnlocksByGems = "unlocks_by_gems",
        BuildingUnlockMinGemPrice = "building_unlock_min_gem_price",
        BuildingUnlockMaxGemPrice = "building_unlock_max_gem_price",
        BuildingUnlockGemPriceStep = "building_unlock_gem_price_step",
        SecondsToGemsCoefficient = "seconds_to_gems_coef";
}
