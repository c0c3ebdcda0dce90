namespace Game;

public sealed partial class MAnalytics
{
    public void OnDialogueCompleted(string id, int lines, int taps, double seconds) =>
        Send("dialog_completed", ("id", id), ("phrase_count", lines), ("total_taps", taps), ("duration", Math.Round(seconds, 2)));
}
