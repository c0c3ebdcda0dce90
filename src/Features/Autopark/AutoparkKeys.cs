namespace Features;

static class AutoparkKeys
{
    [IntPrefKey("AprkTtrIntr")] public const string IsIntroEnded = "IsAutoparkIntroEnded";
    [IntPrefKey("AprkTtrUpgr")] public const string IsUpgradeLessonEnded = "IsAutoparkUpgradeLessonEnded";
    [IntPrefKey("AprkTtrStr")] public const string IsStarLessonEnded = "IsAutoparkStarLessonEnded";
    [StringPrefKey("AprkSv")] public const string AutoparkSave = "AutoparkSave";
    [IntPrefKey("AprkAdPrtAtt")] public const string AutoparkAdPartsAttempts = "AutoparkAdPartsAttempts";
    [IntPrefKey("AprkAdCrAtt")] public const string AutoparkAdRareCarAttempts = "AutoparkAdRareCarAttempts";
    [StringPrefKey("AprkAdPrtTm")] public const string AutoparkAdPartsTime = "AutoparkAdPartsTime";
    [StringPrefKey("AprkAdCrTm")] public const string AutoparkAdRareCarTime = "AutoparkAdRareCarTime";
}
