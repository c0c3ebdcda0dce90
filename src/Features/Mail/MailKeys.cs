namespace Features;

/// <summary>What is saved of the mailbox. The live-ops client keeps its own marks on the backend's letters.</summary>
static class MailKeys
{
    [StringPrefKey("LcMlDt")] public const string LocalMailsData = "LocalMailsData";
    [StringPrefKey("ScrMlDlvd")] public const string ScriptedMailsDelivered = "ScriptedMailsDelivered";
    [IntPrefKey("TtrLvlUpBtn")] public const string LevelUpButtonTutorialEnded = "LevelUpButtonTutorialEnded";
    [IntPrefKey("TtrRd")] public const string RoadTutorialEnded = "RoadTutorialEnded";
    [StringPrefKey("WlcmMssg")] public const string WelcomeMessageVersion = "WelcomeMessageVersion";
}
