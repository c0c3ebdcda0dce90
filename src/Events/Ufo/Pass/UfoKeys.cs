namespace Events;

/// <summary>What the visitors' pass saves, apart from the day's quests.</summary>
static class UfoKeys
{
    [IntPrefKey("SITIK")] public const string Run = "SpaceInvadersTimerIndexKey";
    [IntPrefKey("SIEvtNum")] public const string Number = "SpaceInvadersEventNumber";
    [IntPrefKey("SIALSI")] public const string Announced = "SpaceInvadersAnnounceLastShownIndex";
    [IntPrefKey("TtrSpcInv")] public const string LessonEnded = "SpaceInvadersFirstEventTutorialEnded";
    [StringPrefKey("SpInvTmr")] public const string OnTheRoad = "SpaceInvadersTimedOperationTimer";
    [StringPrefKey] public const string Levels = "LteBattlePassSpaceInvadersKey";

    [StringPrefKey("SpInvPrg"), SpaceInvadersPrefKey] public const string Track = "Space_invaders_event_progress";
    [IntPrefKey("SpcInvQstMain"), SpaceInvadersPrefKey] public const string Quests = "SpaceInvaders_Quests_Key_";
    [StringPrefKey("SpcInvQstCcl"), SpaceInvadersPrefKey] public const string Day = "SpaceInvaders_QuestsCycleDate";
    [IntPrefKey("SpcInvSvnr"), SpaceInvadersPrefKey] public const string Souvenirs = "SpaceInvadersSouvenirs";
    [StringPrefKey("SIRewRTK"), SpaceInvadersPrefKey] public const string Rest = "SpaceInvadersRewRenew";
    [IntPrefKey("CshSpcInv"), SpaceInvadersPrefKey] public const string Cash = "SpaceInvadersCash";
}
