using System.Numerics;

namespace Game;

/// <summary>A bank of haze around the level. It hides where the land ends from cameras that look towards the horizon, and is off for all others.</summary>
public sealed class GroundFog(MeshRenderer bank) : Component
{
    /// <summary>Degrees that a camera looks down, at which the fog begins to show and at which it is whole.</summary>
    const float Steep = 40, Flat = 24;

    /// <summary>Above the hills, and far enough to reach the horizon.</summary>
    const float Height = 2.8f, Reach = 560;

    /// <summary>Metres outside the clear ellipse over which it thickens, and at which nothing shows through.</summary>
    const float Transition = 20, OpaqueDistance = 22, Density = .85f;

    public static Node Around(LevelMap map)
    {
        var (middle, radii) = (new Vector3(0, Height, (map.North + map.South) / 2), new Vector2(40, (map.South - map.North) / 2));
        var material = new Material("world_groundfog") { Transparent = true, DepthWrite = false, CastsShadow = false };
        material.Set("_Color", map.Plan.Light.Heaven[^1]);
        material.Set("_GroundFogCenter", new Vector4(middle.X, middle.Z, Height, 0));
        material.Set("_GroundFogShape", new Vector4(1 / radii.X, 1 / radii.Y, 1 / Transition, Density));
        material.Set("_GroundFogOpaque", new Vector4(Transition - 4, 1 / (OpaqueDistance - Transition + 4), 1, 0));
        var ring = new MeshBuilder().Loft([Ring.Circle(0, Reach, 32), Ring.Circle(0, radii.X, 32, radii.Y / radii.X)], [Color.White], Caps.None);
        var bank = new MeshRenderer { Mesh = ring.Build("fog"), Material = material, CastsShadow = false, ForcedOff = true, Order = -1 };
        var fog = new Node("fog") { bank, new GroundFog(bank) };
        fog.Transform.LocalPosition = middle;
        return fog;
    }

    protected override void OnLateUpdate()
    {
        var pitch = float.RadiansToDegrees(MathF.Asin(-Runtime.Current.World.MainCamera?.Transform.Forward.Y ?? 1));
        var share = pitch.Remap(Steep, Flat, 0, 1);
        bank.ForcedOff = share == 0;
        bank.Material.Set("_FogParam", new Vector4(0, share, 0, 0));
    }
}
