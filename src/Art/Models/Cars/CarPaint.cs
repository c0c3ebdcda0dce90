namespace Art;

/// <summary>The colour of a car's body and that of its stripes, boards and luggage straps.</summary>
public readonly record struct CarPaint(Color Body, Color Accent)
{
    static readonly Color Red = Color.Hex(0xE8392F);

    /// <summary>All colours of the traffic.</summary>
    public static readonly IReadOnlyList<CarPaint> All =
    [
        new(Red, Color.White), Of(0x2E8BFF), Of(0xFFC62E), Of(0x21B08A), Of(0xFF7A2E),
        Of(0x46C3E8), Of(0x7A5BE0), Of(0xF26D9B), new(Color.White, Red), Of(0x39404F),
    ];

    static CarPaint Of(uint rgb) => new(Color.Hex(rgb), Color.White);
}
