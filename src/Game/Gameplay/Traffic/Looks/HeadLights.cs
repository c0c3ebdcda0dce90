using SkiaSharp;

namespace Game;

/// <summary>What a car's lamps throw on the road, in places where it is dark.</summary>
public sealed class HeadLights(CarKind kind) : Component
{
    /// <summary>Metres of lit ground before and behind the car, and its width.</summary>
    const float Reach = 7, Trail = 1.2f, Width = 4.4f;

    /// <summary>The glow of a night in which the lamps shine at their brightest.</summary>
    const float DarkestNight = 2.4f;

    /// <summary>Canvas units to a metre: light is soft.</summary>
    const float Detail = 20;

    static readonly Material Light = new("ui_plain") { Transparent = true, DepthWrite = false, Blend = Blend.Add };
    static readonly Sprite Beams = new("beams", new Drawing(Width * Detail, Reach * Detail, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4) };
        paint.Shader = SKShader.CreateLinearGradient(new(0, Reach * Detail), new(0, 0), [new(0xB0FFDC96), new(0x50FFC878), new(0)],
            [0, .4f, .92f], SKShaderTileMode.Clamp);
        foreach (var side in new[] { -1, 1 })
        {
            var lamp = (Width / 2 + side * .7f) * Detail;
            using var beam = Shape.Path($"M{lamp - 5} {Reach * Detail} H{lamp + 5} L{lamp + side * 8 + 17} 8 H{lamp + side * 8 - 17} Z");
            canvas.DrawPath(beam, paint);
        }
    }) { Detail = 1 });
    static readonly Sprite Rear = new("rear lights", new Drawing(Width * Detail, Trail * 2 * Detail, canvas =>
    {
        using var paint = new SKPaint { Color = new(0xB0FF2A1E), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6) };
        canvas.DrawOval(Width / 2 * Detail, Trail * Detail, Width * .3f * Detail, Trail * .4f * Detail, paint);
    }) { Detail = 1 });

    ICurrentLevel _level;

    public void Construct(ICurrentLevel level) => _level = level;

    protected override void OnStart()
    {
        if (!_level.Level.IsDressed || _level.Level.Plan.Light.Glow <= 0)
            return;
        var tint = Color.White.WithAlpha(Math.Min(1, _level.Level.Plan.Light.Glow / DarkestNight));
        Add(Beams, -kind.Front - Reach / 2 + .2f, tint);
        Add(Rear, kind.Coupling + Trail * .3f, tint);
    }

    void Add(Sprite sprite, float z, Color tint)
    {
        var light = new Node("light") { new SpriteRenderer { Sprite = sprite, Size = sprite.Size / Detail, Material = Light, Tint = tint } };
        light.Transform.LocalPosition = new(0, .12f, z);
        light.Transform.LocalRotation = Rotations.Euler(90, 0);
        Node.Add(light);
    }
}
