using static Engine.Finish;

namespace Events;

/// <summary>The colours of the playground, as they come in a new box of crayons.</summary>
static class Toy
{
    public static readonly Finish Red = Satin(0xF0453A), Blue = Satin(0x2E8BFF), Yellow = Satin(0xFFC62E), Mint = Satin(0x2FC79A), Pink = Satin(0xFF7AA8),
        Violet = Satin(0x8A5BE8), Orange = Satin(0xFF8A2E), Cream = Satin(0xFFF4DC), Green = Satin(0x5FA03C), Wood = 0xB97A44;

    public static readonly Finish[] All = [Red, Blue, Yellow, Mint, Pink, Violet, Orange];
}
