using static Game.TutorialKey;

namespace Game;

/// <summary>
/// Writes into the event log how far players come: in each lesson, whether they end it, and of the first two levels, the cellar, the car park, the
/// mine and the daily rewards every step, so that one can read where they give up.
/// </summary>
sealed class CoreTutorialStepsLogger(CoreTutorialService tutorials, MAnalytics analytics, PlayTimeService playTime, GameStats stats)
{
    static readonly Dictionary<TutorialKey, (int Number, string Name)> Steps = new()
    {
        [FirstStationUnlocked] = (1, "first_station_build"),
        [FirstQuestClaimed] = (2, "first_claim_reward"),
        [FirstStationUpgraded] = (3, "first_station_upgraded"),
        [SecondQuestClaimed] = (4, "second_claim_reward"),
        [EmployeeBought] = (5, "hire_petrol_attendant"),
        [AntagonistArrived] = (13, "competitor_arrive"),
        [AntagonistLeft] = (14, "competitor_left"),
        [ManagerOnboardingChapter2Start] = (16, "chapter2_start"),
        [ManagerOnboardingIntroCutscene] = (17, "alex_intro_cutscene_start"),
        [ManagerOnboardingAlexAssigned] = (18, "alex_assigned"),
        [ManagerOnboardingAlexIntroFinish] = (19, "alex_intro_cutscene_finish"),
        [ManagerOnboardingCarWashChestClaimed] = (26, "carwash_quest_chest_claim"),
        [ManagerOnboardingWinstonAssigned] = (27, "winston_assigned"),
        [ManagerOnboardingToiletChestClaimed] = (34, "joe_card_claimed"),
        [ManagerOnboardingChapter3StagedChest] = (36, "chapter3_10_quest_chest"),
        [ManagerOnboardingUpgradeStart] = (37, "manager_upgrade_tutorial_start"),
        [ManagerOnboardingCollectionOpen] = (38, "manager_tutorial_collection_open"),
        [ManagerOnboardingAlexUpgraded] = (39, "manager_tutorial_card_upgraded"),
        [ManagerOnboardingUpgradeFinish] = (40, "manager_upgrade_tutorial_finish"),
        [ManagerOnboardingLilyStart] = (44, "lvl2_requirements_tut_start"),
        [ManagerOnboardingLilyEnd] = (45, "lvl2_requirements_tut_finish"),
        [FreeChestTutorialStarted] = (46, "free_chest_tutorial_start"),
        [FreeChestTutorialCollected] = (47, "free_chest_tutorial_claim"),
        [Lvl2FirstStationBuild] = (48, "lvl2_first_station_build"),
        [Lvl2FirstStationChestOpen] = (49, "lvl2_first_station_chest_open"),
        [Lvl2FirstStationManagerAssigned] = (52, "lvl2_first_station_manager_assigned"),
    };

    /// <summary>Steps of players who meet their managers on the second level.</summary>
    static readonly Dictionary<TutorialKey, (int Number, string Name)> LateSteps = new()
    {
        [ManagerOnboardingCollectionOpen] = (50, "squad_collection_opened"),
        [ManagerOnboardingAlexUpgraded] = (51, "manager_card_upgraded"),
    };

    /// <summary>Steps of players who have got their managers for an old save, wherever they are. They are counted apart, and one tap may be two of them.</summary>
    static readonly (TutorialKey Key, string Name)[] OldSaveSteps =
    [
        (ManagerOnboardingUpgradeStart, "start_screen_open"), (ManagerOnboardingCollectionOpen, "tap_managers_icon"),
        (ManagerOnboardingCollectionOpen, "show_dialogue_screen"), (ManagerCardOpened, "tap_manager_card"), (ManagerCardOpened, "show_upgrade_screen"),
        (ManagerCardRaised, "tap_upgrade_button"), (ManagerOnboardingAlexUpgraded, "tap_to_continue"), (ManagerCardClosed, "close_upgrade_screen"),
        (ManagerSeatShown, "tap_assign_button"), (ManagerSeatShown, "show_assign_screen"), (ManagerSeatTaken, "tap_assign_manager"),
        (ManagerSeatTaken, "tap_assign_button"), (ManagerSeatClosed, "close_assign_screen"), (Lvl2FirstStationManagerAssigned, "show_automation_screen"),
        (ManagerProfitRead, "close_automation_screen"),
    ];

    const int FirstOldSaveStep = 52;

    /// <summary>Steps of the lessons on cars, which the player may come to on any level.</summary>
    static readonly Dictionary<TutorialKey, (int Number, string Name)> CarSteps = new()
    {
        [AutoparkChestGot] = (101, "autopark_chest_got"),
        [AutoparkChestOpened] = (102, "autopark_chest_opened"),
        [AutoparkFirstTapButton] = (103, "autopark_first_tap_button"),
        [AutoparkCarPopupOpened] = (104, "autopark_car_popup_opened"),
        [AutoparkTutorial1Finish] = (105, "autopark_tutorial_1_finish"),
        [AutoparkPartsGot] = (201, "autopark_parts_got"),
        [AutoparkCarLevel2] = (202, "autopark_car_level_2"),
        [AutoparkCarLevel3] = (203, "autopark_car_level_3"),
        [AutoparkTutorial2Finish] = (204, "autopark_tutorial_2_finish"),
    };

    /// <summary>Steps of the lesson on orders in the cellar, with numbers of their own.</summary>
    static readonly Dictionary<TutorialKey, (int Number, string Name)> OrderSteps = new()
    {
        [OrdersCutsceneStarted] = (1, "cutscene_started"),
        [OrdersCrowbarQuestGiven] = (2, "crowbar_quest_given"),
        [OrdersCrowbarQuestCompleted] = (3, "crowbar_quest_completed"),
        [OrdersWindowOpened] = (4, "order_window_opened"),
        [OrdersOrderAccepted] = (5, "order_accepted"),
        [OrdersStageOneStarted] = (6, "stage_1_started"),
        [OrdersRewardCollected] = (7, "reward_collected"),
        [OrdersChestOpened] = (8, "chest_opened"),
        [OrdersRecipesTabOpened] = (9, "recipes_tab_opened"),
        [OrdersRecipeDetailsOpened] = (10, "recipe_details_opened"),
    };

    /// <summary>Steps of the lesson in the mine, which are counted apart, too.</summary>
    static readonly Dictionary<TutorialKey, (int Number, string Name)> MineSteps = new()
    {
        [MineLessonStarted] = (1, "tutorial_start"),
        [MineEntered] = (2, "tap_next_step"),
        [MineBlockTapped] = (3, "tap_block_dig"),
        [MineDigStarted] = (5, "tap_start_diggin"),
        [MineDrillUsed] = (6, "tap_use_drill"),
    };

    /// <summary>Steps of the lesson on daily rewards.</summary>
    static readonly Dictionary<TutorialKey, (int Number, string Name)> DailySteps = new()
    {
        [DailyRewardsScreenOpened] = (74, "daily_rewards_screen_opened"),
        [DailyRewardsFirstRewardGot] = (75, "daily_rewards_first_reward_got"),
    };

    public void OnAwake()
    {
        foreach (var lesson in tutorials.Tutorials.OfType<QueuedTutorial>())
            lesson.Moved += status => analytics.Send("tutorial", ("id", lesson.TutorialKeyString), ("status", status));
        foreach (var tutorial in tutorials.Tutorials)
            tutorial.StepCompleted += Log;
    }

    void Log(TutorialKey key)
    {
        if (ManagersActivator.IsCompensated && Array.Exists(OldSaveSteps, step => step.Key == key))
            LogOldSave(key);
        else if (OrderSteps.TryGetValue(key, out var order))
            Send("fuel_order_tutorial_step", PrefKeys.LastOrderStep, order);
        else if (CarSteps.TryGetValue(key, out var car))
            LogCar(car);
        else if (MineSteps.TryGetValue(key, out var mine))
            Send("tutorial_step", PrefKeys.LastMineStep, mine, ("gameplay_mode", "gold_rush_event"));
        else if (DailySteps.TryGetValue(key, out var daily))
            Send("tutorial_step", PrefKeys.LastDailyStep, daily);
        else if (stats.LevelNumber > 1)
            return;
        else if (ManagersActivator.IsLateOnboarding && LateSteps.TryGetValue(key, out var late))
            Send("tutorial_step", PrefKeys.LastCoreStep, late);
        else if (Steps.TryGetValue(key, out var step))
            Send("tutorial_step", PrefKeys.LastCoreStep, step);
    }

    /// <summary>A lesson that was broken off is played again, and its steps are counted once.</summary>
    void LogCar((int Number, string Name) step)
    {
        if (PrefsManager.GetInt(PrefKeys.AutoparkStepSent) >= step.Number)
            return;
        PrefsManager.SetInt(PrefKeys.AutoparkStepSent, step.Number);
        Send("tutorial_step", PrefKeys.LastCoreStep, step);
    }

    void LogOldSave(TutorialKey key)
    {
        foreach (var (place, step) in OldSaveSteps.Index())
            if (step.Key == key)
                Send("tutorial_step", PrefKeys.LastOldSaveStep, (FirstOldSaveStep + place, step.Name), ("gameplay_mode", "compensation"));
    }

    /// <param name="last">Where the save has the play time of the step before, which may have been on another day.</param>
    void Send(string report, string last, (int Number, string Name) step, params IEnumerable<(string, object?)> more)
    {
        var now = playTime.PlayTime.CurrentValue;
        analytics.Send(report,
            [("step_name", step.Name), ("step_number", step.Number), ("time_from_last_step", (int)Math.Max(0, now - PrefsManager.GetFloat(last, now))), .. more]);
        PrefsManager.SetFloat(last, now);
    }
}
