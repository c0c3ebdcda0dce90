namespace Game;

/// <summary>What the player feels in the hands: a gamepad that shakes.</summary>
public sealed class MVibration(Runtime runtime)
{
    double _lastHapticTime = runtime.Clock.RealTime;

    /// <summary>The least number of seconds between two vibrations, unless one is forced. Without a pause they would feel like one long buzz.</summary>
    public double MinHapticInterval { get; set; } = .1;

    public bool IsAvailable => runtime.Host.CanRumble;

    /// <summary>The player's own choice.</summary>
    public bool HapticEnabled
    {
        get => PrefsManager.GetBool(PrefKeys.HapticEnabled, true);
        set => PrefsManager.SetBool(PrefKeys.HapticEnabled, value);
    }

    /// <param name="force">Whether to vibrate even if the last time was only a moment ago.</param>
    public void PlayVibro(VibroEvent happened, bool force = false) => PlayVibro(KindOf(happened), force);

    public void PlayVibro(HapticType kind, bool force = false)
    {
        var now = runtime.Clock.RealTime;
        if (!force && now - _lastHapticTime < MinHapticInterval || !HapticEnabled)
            return;
        _lastHapticTime = now;
        VibrateHaptic(kind);
    }

    /// <summary>Vibrates at once. This doesn't count for the pause between two vibrations.</summary>
    public void VibrateHaptic(HapticType kind)
    {
        if (!HapticEnabled)
            return;
        var (heavy, light, seconds) = kind switch
        {
            HapticType.Selection => (0, .2f, .03f),
            HapticType.SoftImpact => (.2f, 0, .06f),
            HapticType.LightImpact => (0, .35f, .05f),
            HapticType.MediumImpact => (.35f, .35f, .08f),
            HapticType.RigidImpact => (0, .8f, .05f),
            HapticType.HeavyImpact => (.8f, .4f, .12f),
            HapticType.Success => (.3f, .5f, .18f),
            HapticType.Warning => (.5f, .2f, .2f),
            _ => (.7f, .2f, .3f),
        };
        runtime.Host.Rumble(heavy, light, seconds);
    }

    static HapticType KindOf(VibroEvent happened) => happened switch
    {
        VibroEvent.NewStarLevel or VibroEvent.BoardGameReward or VibroEvent.BoardGameCheckpoint or VibroEvent.Unpacking => HapticType.Success,
        VibroEvent.LevelUpgradePurchase or VibroEvent.VibrationEnabled => HapticType.MediumImpact,
        VibroEvent.BoardGameWheelTick => HapticType.Selection,
        _ => HapticType.LightImpact,
    };
}

/// <summary>Events of the game that can be felt.</summary>
public enum VibroEvent
{
    Unpacking, NewStarLevel, GameScreenButton, LevelUpgradePurchase, VibrationEnabled, Tap, AutoCollect,
    BoardGameWheelTick, BoardGameCarHop, BoardGameReward, BoardGameCheckpoint,
}

/// <summary>How something feels.</summary>
public enum HapticType { Selection, Success, Warning, Failure, LightImpact, MediumImpact, HeavyImpact, RigidImpact, SoftImpact }
