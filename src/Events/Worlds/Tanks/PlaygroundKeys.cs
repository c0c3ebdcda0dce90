namespace Events;

static class PlaygroundKeys
{
    [StringPrefKey("SltMchSvDt"), LevelEventPrefKey] public const string Machine = "SlotMachineSaveData";

    /// <summary>How often the button beside the pass was pressed.</summary>
    [IntPrefKey("BPBCLCKD"), LevelEventPrefKey] public const string Pressed = "BPButtonClicked";
}
