namespace Game;

public enum Quality { Low, Normal }

/// <summary>The player's choice between beauty and a cool machine. It belongs to the machine, not to the saved game.</summary>
public sealed class MQuality(Runtime runtime)
{
    public const int LowFps = 30, HighFps = 60;

    static IKeyValueStore Device => PrefsManager.Device;

    public Quality CurrentQuality { get; private set; }
    public int CurrentFps => runtime.Display.FrameRate;

    internal void OnAwake()
    {
        SetQuality((Quality)Device.GetInt(PrefKeys.SavedQuality, (int)Quality.Normal));
        runtime.Display.FrameRate = Math.Max(1, Device.GetInt(PrefKeys.SavedFps, HighFps));
    }

    public void SetQuality(Quality quality)
    {
        CurrentQuality = quality == Quality.Low ? Quality.Low : Quality.Normal;
        runtime.Display.SetQuality($"{CurrentQuality}");
        Device.SetInt(PrefKeys.SavedQuality, (int)CurrentQuality);
    }

    /// <summary>Switches between the low and the high frame rate.</summary>
    public void ChangeFps()
    {
        runtime.Display.FrameRate = CurrentFps == LowFps ? HighFps : LowFps;
        Device.SetInt(PrefKeys.SavedFps, CurrentFps);
    }
}
