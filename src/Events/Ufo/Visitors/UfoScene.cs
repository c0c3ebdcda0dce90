using System.Numerics;
using SkiaSharp;

namespace Events;

/// <summary>The visitors on a clear night, with the cow in their beam. The more levels the player has, the higher she floats.</summary>
sealed class UfoScene : Component
{
    const float Distance = 30;

    /// <summary>The height of the camera above the ground, in metres.</summary>
    const float Eye = 4.6f;

    /// <summary>Canvas units of a metre, in a portrait window.</summary>
    const float Metre = 128;

    static readonly Lighting Night = Lighting.Portrait with
    {
        ToSun = new(-.5f, .8f, 1), Sun = new Vector3(.96f, .92f, 1) * 2.5f, Sky = new Vector3(.6f, .56f, 1) * .9f, Bounce = new Vector3(.6f, 1, .7f) * .6f, Surfaces = new(.9f), Rim = 1.2f,
    };

    static readonly Sprite Sky = new("visitors' night", new(640, 1200, canvas =>
    {
        canvas.Wash(0, 1200, (0x0E0A3E, 0), (0x2A1C86, .35f), (0x4A2CB4, .6f), (0x1E1458, 1));
        var chance = new Random(7);
        for (var i = 0; i < 150; i++)
            canvas.Fill(Shape.Circle(chance.Next(640), chance.Next(900), .7f + chance.NextSingle() * (i % 12 == 0 ? 2.4f : 1.1f)), 0xFFFFFF, .35f + chance.NextSingle() * .6f);
    }));

    /// <summary>The saucer's beam, which falls on the list and fades there.</summary>
    static readonly Sprite Beam = new("visitors' beam", new(600, 700, canvas =>
    {
        foreach (var inset in new[] { 0, 45 })
        {
            using var shape = Shape.Path($"M{208 + inset * .4f} 0 H{392 - inset * .4f} L{588 - inset} 700 H{12 + inset} Z");
            using var fade = SKShader.CreateLinearGradient(new(0, 0), new(0, 690), [Inking.Tone(0xA8FFB8, .42f), Inking.Tone(0x9CFFC8, 0)], SKShaderTileMode.Clamp);
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
            using var paint = new SKPaint { IsAntialias = true, Shader = fade, MaskFilter = soft };
            canvas.DrawPath(shape, paint);
        }
    }) { Detail = 1 });

    readonly Visitors _visitors = new();
    readonly Node _cow = Stages.Model("cow abroad", Cow.Build).Placed();
    readonly Node _passenger;
    readonly ModelView _view;
    readonly Image _beam = new Kit().Surface(Beam);
    float _height;

    public UfoScene()
    {
        _passenger = new("passenger") { _cow.At(0, -1, 0) };
        _view = Make("view", new ModelView(new("visit") { _visitors.Ship, _passenger }) { Lighting = Night, LargestDetailed = 1536, IsLively = true }).Fill();
    }

    /// <summary>Builds the models. They are kept as long as the result is.</summary>
    public static object Rehearse() => (new Visitors(), Stages.Model("cow abroad", Cow.Build));

    /// <summary>The scene for a poster: the saucer over the pasture, where another cow waits.</summary>
    public static ModelView Alone() => new(new("visit")
    {
        Stages.Model("pasture", Pasture.Build).Placed(), Fx.Ray(Color.Hex(0xB8FFA8), 2.1f, .9f, 4.2f, .9f).At(0, Pasture.Height, 0), new Visitors().Ship,
        new Node("passenger") { Stages.Model("cow abroad", Cow.Build).Placed().At(0, -1, 0) }.At(0, -2.3f, .5f).Turned(20),
        Stages.Model("cow abroad", Cow.Build).Placed().At(-3, Pasture.Height, -3).Turned(-50).Scaled(.8f),
    })
    {
        Pitch = 6, Width = 8, Middle = new(0, .1f, 0), Detail = 1, Lighting = Night,
    };

    /// <param name="levels">The share of all levels that the player has reached.</param>
    public void Show(float levels) => _height = levels;

    public void Cheer() => _visitors.Cheer();

    /// <summary>The saucer flies in from the side.</summary>
    public void Arrive()
    {
        _visitors.Ship.Transform.KillTweens();
        _visitors.Ship.MoveLocalTo(Vector3.Zero, 1).From(new Vector3(-14, 2.4f, 0)).Ease(Ease.OutBack).Unscaled();
        _beam.FadeTo(1, .5f).From(0).Delay(.7f).Unscaled();
    }

    /// <param name="scale">The size of things against a portrait window.</param>
    /// <param name="middle">The place of the saucer's middle, from the upper left corner.</param>
    public void Fit(float scale, Vector2 middle)
    {
        var metres = Rect.Size / (Metre * scale);
        _view.Open(metres, Distance);
        _view.Middle = new(metres.X / 2 - middle.X / (Metre * scale), middle.Y / (Metre * scale) - metres.Y / 2, 0);
        _view.Pitch = float.RadiansToDegrees(MathF.Asin((Eye - _view.Middle.Y) / Distance));
        _beam.Sized(1100 * scale, 1300 * scale).At(Corner.TopLeft, Corner.Top, middle.X, -middle.Y - 20 * scale);
    }

    protected override void OnCreate() => Node.Add(Firmament.Of(new(), Sky), _beam.Node, _view.Node);

    protected override void OnUpdate()
    {
        var time = Clock.SwayTime();
        _passenger.Transform.LocalPosition = new(0, -2.5f + _height * .5f + .12f * MathF.Sin(time * 1.3f), 1);
        _passenger.Transform.LocalRotation = Rotations.Euler(6 * MathF.Sin(time * .7f), time * 14, 8 * MathF.Sin(time * .9f));
    }
}
