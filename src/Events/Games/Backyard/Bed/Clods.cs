namespace Events;

/// <summary>The earth and stones that a spade throws into the air.</summary>
static class Clods
{
    static readonly Mesh Clod = new MeshBuilder().Rock(default, new(.5f), new Finish(Color.White) { Tinted = true }, 3, .3f).Build("clod");
    static readonly Curve Shrink = new(new(0, 1), new(.7f, .9f), new(1, 0));

    public static readonly IReadOnlyList<Color> Earth = [Color.Hex(0x7E4A2E), Color.Hex(0x5E3422), Color.Hex(0x70A252), Color.Hex(0x88B866), Color.Hex(0x8A5434)];
    public static readonly IReadOnlyList<Color> Pebbles = [Color.Hex(0xC9CCDA), Color.Hex(0x9AA0B8), Color.Hex(0xE4E6F0)];
    public static readonly IReadOnlyList<Color> Petals = [Color.Hex(0xE0203A), Color.Hex(0xFF7A9A), Color.Hex(0xC01830)];

    /// <param name="width">The width of the ground that is hit, in metres.</param>
    public static ParticleSystem Burst(IReadOnlyList<Color> colors, float width, int count = 22) => new()
    {
        Mesh = Clod, Duration = .1f, Bursts = [new(0, count)], Palette = colors, Lifetime = (.55f, .95f), StartSpeed = (1.8f, 4.8f), StartSize = (.06f, .2f),
        SizeOverLife = Shrink, StartAngle = (0, 360), Spin = (-400, 400), Gravity = new(0, -10, 0), Shape = new(EmitterKind.Cone) { Radius = width * .4f, Angle = 42 },
    };
}
