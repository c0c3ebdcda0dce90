namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("TtrStrt1")] public const string StartTutorial1Ended = "StartTutorial1Ended";
    [IntPrefKey("TtrVlt")] public const string VaultTutorial0Ended = "VaultTutorial0Ended";
    [IntPrefKey("TtrGrl")] public const string GirlTutorialEnded = "GirlTutorialEnded";
    [IntPrefKey("TtrBdFl")] public const string BadFuelTutorialEnded = "BadFuelTutorialEnded";
    [IntPrefKey("TtrFkWrkr")] public const string FakeWorkersTutorialEnded = "FakeWorkersTutorialEnded";
    [IntPrefKey("TtrAgnts")] public const string AgentsTutorialEnded = "AgentsTutorialEnded";
    [IntPrefKey("TtrPreArrst")] public const string PreArrestTutorialEnded = "PrearrestTutorialEnded";
    [IntPrefKey("TtrArrst")] public const string ArrestTutorialEnded = "ArrestTutorialEnded";
    [IntPrefKey("TtrOregLv10")] public const string OregonLevel1TutorialEnded = "OregonLevel1TutorialEnded";
    [IntPrefKey("TtrOregLv20")] public const string OregonLevel2DumpTutorialEnded = "OregonLevel2DumpTutorialEnded";
    [IntPrefKey("TtrOregLv21")] public const string OregonLevel2BannerTutorialEnded = "OregonLevel2BannerTutorialEnded";
    [IntPrefKey("TtrOregLv30")] public const string OregonLevel3PreTutorialEnded = "OregonLevel3PreTutorialEnded";
    [IntPrefKey("TtrOregLv31")] public const string OregonLevel3MainTutorialEnded = "OregonLevel3MainTutorialEnded";
    [IntPrefKey("TtrOregLv40")] public const string OregonLevel4PreTutorialEnded = "OregonLevel4PreTutorialEnded";
    [IntPrefKey("TtrOregLv41")] public const string OregonLevel4MainTutorialEnded = "OregonLevel4MainTutorialEnded";
    [IntPrefKey("TtrOregLv50")] public const string OregonLevel5PreTutorialEnded = "OregonLevel5PreTutorialEnded";
    [IntPrefKey("TtrOregLv51")] public const string OregonLevel5MainTutorialEnded = "OregonLevel5MainTutorialEnded";
    [IntPrefKey("TtrOregLv60")] public const string OregonLevel6PreTutorialEnded = "OregonLevel6PreTutorialEnded";
    [IntPrefKey("TtrOregLv61")] public const string OregonLevel6MiddleTutorialEnded = "OregonLevel6MiddleTutorialEnded";
    [IntPrefKey("TtrOregLv62")] public const string OregonLevel6MainTutorialEnded = "OregonLevel6MainTutorialEnded";
    [IntPrefKey("TtrClf10")] public const string CaliforniaLevel1TutorialEnded = "CaliforniaLevel1TutorialEnded";
    [IntPrefKey("TtrClf20")] public const string CaliforniaLevel2PreTutorialEnded = "CaliforniaLevel2PreTutorialEnded";
    [IntPrefKey("TtrClf21")] public const string CaliforniaLevel2MainTutorialEnded = "CaliforniaLevel2MainTutorialEnded";
    [IntPrefKey("TtrClf30")] public const string CaliforniaLevel3PreTutorialEnded = "CaliforniaLevel3PreTutorialEnded";
    [IntPrefKey("TtrClf31")] public const string CaliforniaLevel3MainTutorialEnded = "CaliforniaLevel3MainTutorialEnded";
    [IntPrefKey("TtrClf40")] public const string CaliforniaLevel4PreTutorialEnded = "CaliforniaLevel4PreTutorialEnded";
    [IntPrefKey("TtrClf41")] public const string CaliforniaLevel4MainTutorialEnded = "CaliforniaLevel4MainTutorialEnded";
    [IntPrefKey("TtrClf50")] public const string CaliforniaLevel5PreTutorialEnded = "CaliforniaLevel5PreTutorialEnded";
    [IntPrefKey("TtrClf51")] public const string CaliforniaLevel5MainTutorialEnded = "CaliforniaLevel5MainTutorialEnded";
    [IntPrefKey("TtrClf60")] public const string CaliforniaLevel6PreTutorialEnded = "CaliforniaLevel6PreTutorialEnded";
    [IntPrefKey("TtrClf61")] public const string CaliforniaLevel6MainTutorialEnded = "CaliforniaLevel6MainTutorialEnded";
}
