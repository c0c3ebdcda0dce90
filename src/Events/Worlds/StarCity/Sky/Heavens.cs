using static Engine.Finish;

namespace Events;

/// <summary>What lies far below the road: clouds of light, stars, a planet and its moon.</summary>
static class Heavens
{
    static readonly Prop Stars = new("stars", mesh =>
    {
        var random = new Random(11);
        for (var i = 0; i < 1500; i++)
        {
            var size = .09f + MathF.Pow(random.NextSingle(), 5) * .36f;
            var (x, z) = (random.NextSingle() * 300 - 150, random.NextSingle() * 300 - 230);
            mesh.Quad(new(x, 0, z + size * 1.3f), new(x + size, 0, z), new(x, 0, z - size * 1.3f), new(x - size, 0, z),
                Neon((i % 7) switch { 0 => 0xFFD9A0, 1 or 2 => 0x9CE8FF, _ => 0xFFFFFF }));
        }
    });

    /// <summary>A thing far below, which never moves or casts a shadow.</summary>
    static Node Far(Prop thing) => new(thing.Name) { new MeshRenderer { Mesh = thing.Mesh, Material = SignPainter.Material, CastsShadow = false } };

    public static IEnumerable<Node> All() =>
    [
        .. from cloud in new (float X, float Z, float Size, uint Color, float Strength)[]
            {
                (10, -200, 120, 0xE0705A, .16f), (60, -160, 150, 0x2A5CA8, .4f), (-50, -130, 130, 0x1E7C8C, .4f), (40, -20, 110, 0x2A9C9A, .3f),
                (-60, -20, 100, 0x5A4AB0, .3f),
            }
            select SoftLight.Of("nebula", new(cloud.Size), Color.Hex(cloud.Color, cloud.Strength), shines: false).At(cloud.X, -96, cloud.Z),
        Far(Stars).At(0, -88), Far(Planet.Ringed).At(1, -66, -50), Moons.Green.Moving().At(1, -52, -44).Scaled(.8f).Circling(new(50, 40), 120, 200),
    ];
}
