using System.Numerics;

namespace Game;

/// <summary>The shadow of something in the air, on flat ground.</summary>
sealed class AirborneShadow(Lighting light, Transform above) : Component
{
    /// <param name="half">Half of the size of what throws it.</param>
    public static Node Make(Lighting light, Transform above, Vector3 half) =>
        new("shadow") { new AirborneShadow(light, above), new GroundShadow { Box = new(-half, half), Strength = .3f } };

    protected override void OnLateUpdate()
    {
        var (thing, sun) = (above.Position, light.ToSun);
        Transform.Position = thing with { Y = .3f } - sun with { Y = 0 } * (thing.Y / sun.Y);
    }
}
