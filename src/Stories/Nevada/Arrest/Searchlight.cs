using System.Numerics;

namespace Stories;

/// <summary>A searchlight that wanders over the street, passes the person whom it looks for, and comes back.</summary>
sealed class Searchlight(Vector3 target) : Component
{
    const float Above = .1f, Size = 6.4f, Astray = 5, Calm = 2.6f;

    static readonly Material OnGround = new("ui_plain") { Transparent = true, DepthWrite = false, Blend = Blend.Add };

    float _time;

    public static Node Make(Vector3 target)
    {
        var light = new Node("searchlight") { new Searchlight(target), new SpriteRenderer { Sprite = Surfaces.Halo(0xFFE8B8), Size = new(Size), Material = OnGround } };
        light.Transform.LocalRotation = Rotations.Euler(90, 0);
        return light;
    }

    protected override void OnUpdate()
    {
        _time += Delta;
        var astray = Astray * MathF.Exp(-_time) * MathF.Cos(_time * Calm) + .12f * MathF.Sin(_time);
        Transform.Position = target + new Vector3(astray, Above, astray * .3f);
    }
}
