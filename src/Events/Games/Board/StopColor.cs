using static Engine.Finish;

namespace Events;

/// <summary>The colours of the wheel's sectors and of the stops. Nothing else on the board has them.</summary>
public enum StopColor { Green, Blue, Yellow, Lavender }

/// <summary>The plastic of which toys are made.</summary>
/// <param name="Line">The outline of what is written on it.</param>
sealed record StopPlastic(Finish Side, Finish Top, uint Line)
{
    static readonly StopPlastic[] All =
    [
        new(Satin(0x1E8A34), Satin(0x3FB84A), 0x0F4A1C), new(Satin(0x1650C0), Satin(0x2A86F4), 0x0C2E78),
        new(Satin(0xE07A00), Satin(0xFFAE12), 0x8A3E04), new(Satin(0x6A2EC8), Satin(0x9A5CF0), 0x3A1478),
    ];

    public static StopPlastic Of(StopColor color) => All[(int)color];
}
