namespace Features;

/// <summary>Lets the gamepad shake in every way that the game knows.</summary>
sealed class HapticsPage(MVibration vibration) : IDebugPage
{
    public string Name => "Haptics";

    public IEnumerable<DebugCommand> More =>
    [
        DebugCommand.Slide("Seconds between two", new(0, 1, .1f, () => (float)vibration.MinHapticInterval, seconds => vibration.MinHapticInterval = seconds)),
        .. Enum.GetValues<HapticType>().Select(kind => DebugCommand.Of($"Feel {kind}", () => vibration.PlayVibro(kind, force: true))),
    ];
}
