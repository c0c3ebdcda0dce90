namespace Features;

/// <summary>Where the player's faces and frames are saved, and that he was paid for his name.</summary>
static class ProfileKeys
{
    [StringPrefKey("AvtrDt")] public const string AvatarData = "AvatarData";
    [StringPrefKey("FrameDt")] public const string FrameData = "FrameData";
    [IntPrefKey("PlNmUxSt")] public const string PlayerNameUxState = "PlayerNameUxState";
    [IntPrefKey("PlNmUxAsk")] public const string PlayerNameUxAsked = "PlayerNameUxAsked";
    [IntPrefKey("PrfHntEnd")] public const string ProfileHintEnded = "ProfileHintEnded";
    [IntPrefKey("SprKyAdv")] public const string SpareKeyAdvised = "SpareKeyAdvised";
}
