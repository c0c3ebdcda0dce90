namespace Features;

static class VaultKeys
{
    [IntPrefKey("VltTutEnd")] public const string IsVaultTutorialEnded = "IsVaultTutorialEnded";
    [StringPrefKey("FlshTrTmr")] public const string FlashTrapTimedOperationTimer = "FlashTrapTimedOperationTimer";
}
