using System.Numerics;
using SkiaSharp;

namespace Art;

// What the sky does. Each fills the air over a whole level, from a place in its middle.
partial class Fx
{
    static readonly Vector3 Air = new(64, 1, 108);

    static readonly Sprite Streak = new("streak", new Drawing(6, 90, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 90), [new(255, 255, 255, 0), new(255, 255, 255, 255)], SKShaderTileMode.Clamp);
        canvas.DrawRoundRect(1, 0, 4, 90, 2, 2, paint);
    }));

    static readonly Material Bank = new("world_puff") { DepthWrite = false, Transparent = true };

    static readonly Sprite Dot = new("dot", new Drawing(16, 16, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawCircle(8, 8, 6.5f, paint);
    }));

    static readonly Curve Fades = new(new(0, 0, 3, 3), new(.2f, 1), new(.8f, 1), new(1, 0, -3, -3));

    public static ParticleSystem Rain(Color color, float rate = 520) => new()
    {
        Sprite = Streak, Rate = rate, Lifetime = (.5f, .62f), StartSpeed = (-30, -25), StartSize = (.1f, .14f), StartHeight = (1.9f, 3.2f),
        StartAngle = 7,
        StartColor = (color, color.WithAlpha(color.A * .5f)), Shape = new(EmitterKind.Box) { Scale = Air, Position = new(0, 16, 0) }, Loop = true,
    };

    public static ParticleSystem Snow(float rate = 60) => new()
    {
        Sprite = Dot, Rate = rate, Lifetime = (6, 7), StartSpeed = (-2.6f, -2), StartSize = (.14f, .34f), Gravity = new(.12f, 0, 0),
        StartColor = (Color.White, Color.White.WithAlpha(.75f)), Shape = new(EmitterKind.Box) { Scale = Air, Position = new(-2, 15, 0) }, Loop = true,
    };

    /// <summary>Low banks that drift.</summary>
    public static ParticleSystem Mist(Color color, Vector3 size, int count = 12) => new()
    {
        Material = Bank, Rate = count / 20f, Duration = 20, Bursts = [new(0, count)], Lifetime = (18, 24), StartSpeed = 0, StartSize = (11, 19),
        StartHeight = (3.5f, 6),
        StartColor = (color, color.WithAlpha(color.A * .6f)), SizeOverLife = Fades, Gravity = new(.02f, 0, 0), Seed = 4,
        Shape = new(EmitterKind.Box) { Scale = size, Position = new(0, 3.4f, 0) }, Loop = true,
    };

    /// <summary>Sparks or fireflies that rise slowly.</summary>
    public static ParticleSystem Embers(Color color, float rate = 16, float speed = 1.4f) => new()
    {
        Sprite = Dot, Rate = rate, Lifetime = (3, 6), StartSpeed = (.5f * speed, speed), StartSize = (.1f, .26f), SizeOverLife = Fades,
        StartColor = (color, color),
        Shape = new(EmitterKind.Box) { Scale = Air, Position = new(0, 1, 0) }, Loop = true,
    };

    /// <summary>Light in the air that is strongest at its foot. Only its far side is seen, so that it hides nothing.</summary>
    public static Node Ray(Color color, float foot, float top, float height, float strength)
    {
        var mesh = new MeshBuilder();
        using (mesh.Project(point => new(.5f, point.Y / height)))
            mesh.Loft([.. new[] { 0, .5f, 1 }.Select(share => Enumerable.Reverse(Ring.Circle(height * share, float.Lerp(foot, top, share), 40))
                .ToArray())], [new Finish(Color.White)], Caps.None);
        var material = new Material("world_ray") { Transparent = true, DepthWrite = false, CastsShadow = false };
        material.Set("_BaseColor", color.WithAlpha(strength));
        return new("ray") { new MeshRenderer { Mesh = mesh.Build("ray"), Material = material, CastsShadow = false } };
    }
}
