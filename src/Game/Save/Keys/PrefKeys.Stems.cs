namespace Game;

/// <summary>Parts from which longer keys are put together.</summary>
public static partial class PrefKeys
{
    public const string CommunityButtonUsedKey = "CB_Visit_";
    public const string HammerTime = "HOP_time_";
    public const string HammerAttempts = "HOP_attempts_";
    public const string GemTime = "SAGB_time_";
    public const string SlotTime = "LESM_time";
    public const string BourbonTime = "BAAB_time_";
    public const string GemAttempts = "SAGB_attempts_";
    public const string BourbonAttempts = "BAAB_attempts_";
    public const string SlotAttempts = "LESM_attempts";
    public const string AdsDataViewNumber = "ADC_AdsNumbers_";
}
