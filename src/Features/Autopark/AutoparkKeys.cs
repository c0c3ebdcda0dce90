namespace Features;

static class AutoparkKeys
{
    [StringPrefKey("AprkSv")] public const string AutoparkSave = "AutoparkSave";
    [IntPrefKey("AprkAdPrtAtt")] public const string AutoparkAdPartsAttempts = "AutoparkAdPartsAttempts";
    [IntPrefKey("AprkAdCrAtt")] public const string AutoparkAdRareCarAttempts = "AutoparkAdRareCarAttempts";
    [StringPrefKey("AprkAdPrtTm")] public const string AutoparkAdPartsTime = "AutoparkAdPartsTime";
    [StringPrefKey("AprkAdCrTm")] public const string AutoparkAdRareCarTime = "AutoparkAdRareCarTime";
}
