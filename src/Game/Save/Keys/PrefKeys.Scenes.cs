namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey] public const string StartTutorial1Ended = "StartTutorial1Ended";
    [IntPrefKey] public const string VaultTutorial0Ended = "VaultTutorial0Ended";
    [IntPrefKey] public const string GirlTutorialEnded = "GirlTutorialEnded";
    [IntPrefKey] public const string BadFuelTutorialEnded = "BadFuelTutorialEnded";
    [IntPrefKey] public const string FakeWorkersTutorialEnded = "FakeWorkersTutorialEnded";
    [IntPrefKey] public const string AgentsTutorialEnded = "AgentsTutorialEnded";
    [IntPrefKey] public const string PreArrestTutorialEnded = "PrearrestTutorialEnded";
    [IntPrefKey] public const string ArrestTutorialEnded = "ArrestTutorialEnded";
    [IntPrefKey] public const string OregonLevel1TutorialEnded = "OregonLevel1TutorialEnded";
    [IntPrefKey] public const string OregonLevel2DumpTutorialEnded = "OregonLevel2DumpTutorialEnded";
    [IntPrefKey] public const string OregonLevel2BannerTutorialEnded = "OregonLevel2BannerTutorialEnded";
    [IntPrefKey] public const string OregonLevel3PreTutorialEnded = "OregonLevel3PreTutorialEnded";
    [IntPrefKey] public const string OregonLevel3MainTutorialEnded = "OregonLevel3MainTutorialEnded";
    [IntPrefKey] public const string OregonLevel4PreTutorialEnded = "OregonLevel4PreTutorialEnded";
    [IntPrefKey] public const string OregonLevel4MainTutorialEnded = "OregonLevel4MainTutorialEnded";
    [IntPrefKey] public const string OregonLevel5PreTutorialEnded = "OregonLevel5PreTutorialEnded";
    [IntPrefKey] public const string OregonLevel5MainTutorialEnded = "OregonLevel5MainTutorialEnded";
    [IntPrefKey] public const string OregonLevel6PreTutorialEnded = "OregonLevel6PreTutorialEnded";
    [IntPrefKey] public const string OregonLevel6MiddleTutorialEnded = "OregonLevel6MiddleTutorialEnded";
    [IntPrefKey] public const string OregonLevel6MainTutorialEnded = "OregonLevel6MainTutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel1TutorialEnded = "CaliforniaLevel1TutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel2PreTutorialEnded = "CaliforniaLevel2PreTutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel2MainTutorialEnded = "CaliforniaLevel2MainTutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel3PreTutorialEnded = "CaliforniaLevel3PreTutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel3MainTutorialEnded = "CaliforniaLevel3MainTutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel4PreTutorialEnded = "CaliforniaLevel4PreTutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel4MainTutorialEnded = "CaliforniaLevel4MainTutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel5PreTutorialEnded = "CaliforniaLevel5PreTutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel5MainTutorialEnded = "CaliforniaLevel5MainTutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel6PreTutorialEnded = "CaliforniaLevel6PreTutorialEnded";
    [IntPrefKey] public const string CaliforniaLevel6MainTutorialEnded = "CaliforniaLevel6MainTutorialEnded";
}
