namespace Stories;

static class EvidenceKeys
{
    [IntPrefKey("NvBtlLstLvl")] public const string NevadaBattlePassLastLevel = "LastLevelInNevada";
    [IntPrefKey("OgBtlLstLvl")] public const string OregonBattlePassLastLevel = "LastLevelInOregon";
    [IntPrefKey("ClBtlLstLvl")] public const string CaliforniaBattlePassLastLevel = "LastLevelInCalifornia";
    [IntPrefKey("EvTutEnd")] public const string EvidenceTutorialEnded = "EvidenceTutorialEnded";
    [IntPrefKey("EvMpTutEnd")] public const string EvidenceMapTutorialEnded = "EvidenceMapTutorialEnded";
}
