namespace Game;

/// <summary>How loud the player likes something, from 0 to 1. Whether he hears it at all has a key of its own, which older saves have, too.</summary>
static class SavedVolume
{
    public static float Get(string isOn, string volume) => PrefsManager.GetBool(isOn, true) ? Math.Clamp(PrefsManager.GetFloat(volume, 1), 0, 1) : 0;

    public static void Set(string isOn, string volume, float value)
    {
        PrefsManager.SetBool(isOn, value > 0);
        if (value > 0)
            PrefsManager.SetFloat(volume, value);
    }
}
