using System.Numerics;

namespace Stories;

/// <summary>Red and blue in turns, on the roof and all over the street.</summary>
sealed class PoliceLight(Camera camera) : Component
{
    const float Turn = .8f;

    static readonly Material InAir = new("ui_plain") { Transparent = true, DepthWrite = false, DepthTest = false, Blend = Blend.Add };
    static readonly Material OnGround = new("ui_plain") { Transparent = true, DepthWrite = false, Blend = Blend.Add };

    readonly List<(SpriteRenderer Lamp, SpriteRenderer Pool, int Side)> _lights = [];

    public static Node Make(Camera camera) => new("police light") { new PoliceLight(camera) };

    protected override void OnCreate()
    {
        foreach (var (side, color) in new[] { (-1, 0xFF2848u), (1, 0x3A70FFu) })
        {
            var lamp = Light(color, new(3.6f, 3), InAir, new(side * PoliceCarModel.LampAside, PoliceCarModel.LampHeight, .3f));
            var pool = Light(color, new(8, 7), OnGround, new(side * 2.4f, .09f, -1));
            pool.Transform.LocalRotation = Rotations.Euler(90, 0);
            _lights.Add((lamp, pool, side));
        }
    }

    protected override void OnUpdate()
    {
        foreach (var (lamp, pool, side) in _lights)
        {
            var strength = MathF.Max(.08f, side * MathF.Sin((float)(Clock.Time / Turn % 1) * MathF.Tau));
            (lamp.Tint, pool.Tint) = (Color.White.WithAlpha(strength * .8f), Color.White.WithAlpha(strength * .75f));
            lamp.Transform.Rotation = camera.Transform.Rotation;
        }
    }

    SpriteRenderer Light(uint color, Vector2 size, Material material, Vector3 place)
    {
        var light = new SpriteRenderer { Sprite = Surfaces.Halo(color), Size = size, Material = material };
        var node = new Node("light") { light };
        node.Transform.LocalPosition = place;
        Node.Add(node);
        return light;
    }
}
