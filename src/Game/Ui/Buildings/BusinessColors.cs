namespace Game;

/// <summary>Derives the colours of a business's windows from its own.</summary>
static class BusinessColors
{
    public static HeaderLook Header(this BuildingModel business)
    {
        var color = business.Accent;
        return new(new(Rgb(Color.Lerp(color, Color.White, .2f)), Rgb(color)), Darker(color, .28f), Darker(color, .5f));
    }

    static uint Darker(Color color, float by) => Rgb(Color.Lerp(color, Color.Black, by));

    static uint Rgb(Color color) => Byte(color.R) << 16 | Byte(color.G) << 8 | Byte(color.B);
    static uint Byte(float part) => (uint)Math.Clamp(part * 255 + .5f, 0, 255);
}
