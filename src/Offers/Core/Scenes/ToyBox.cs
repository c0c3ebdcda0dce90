using SkiaSharp;

namespace Offers;

/// <summary>The box in which a manager is sold.</summary>
sealed class ToyBox
{
    public const float Width = 1180;
    const float Edge = 46;

    static readonly (uint Top, uint Bottom)[] Sea = [(0x5CD0F0, 0x2A9ADC), (0x2E8BFF, 0x1A5AC8), (0x1A4AB0, 0x123C8A)];

    /// <summary>Shows dunes, and leaves room for two bundles below.</summary>
    public static readonly ToyBox Low = new(1330, 322, 880, new(590, 760), [(0xF8C070, 0xE89048), (0xE88A48, 0xC8642C), (0xB85A2C, 0x8A3A18)]);

    /// <summary>Shows the sea, and is as large as the manager in it.</summary>
    public static readonly ToyBox Tall = new(1800, 402, 1230, new(440, 980), Sea);

    /// <summary>The tall box when the manager stands in its middle, with nothing else beside him.</summary>
    public static readonly ToyBox Alone = new(1800, 402, 1230, new(590, 980), Sea);

    readonly (float Top, float Height) _window;

    /// <param name="light">Where the rays behind him come from.</param>
    /// <param name="scenery">Of cardboard: three waves, the farthest first.</param>
    ToyBox(float height, float top, float windowHeight, SKPoint light, (uint Top, uint Bottom)[] scenery)
    {
        (Height, _window) = (height, (top, windowHeight));
        Back = new($"toy box {height} lit at {light.X}", new(Width, height, canvas => DrawBack(canvas, light, scenery)) { Bleed = new(80) });
        Front = new($"foil {height}", new(Width, height, DrawFront) { Bleed = new(10) });
    }

    public float Height { get; }

    /// <summary>The box's side and front, and what is behind the toy.</summary>
    public Sprite Back { get; }

    /// <summary>All that lies before the toy: the edge of the window, its foil, and the hook.</summary>
    public Sprite Front { get; }

    /// <summary>Puts toys behind the window, which cuts off what is beside it.</summary>
    public Node Hold(params ReadOnlySpan<Node> toys)
    {
        var window = Node.Ui("toy").Fill(new(Edge, _window.Top, Edge, Height - _window.Top - _window.Height));
        window.Add(new Mask());
        return window.With(toys);
    }

    /// <summary>The manager himself, alive, and as stiff as he can.</summary>
    /// <param name="middle">The height that is in the middle of the picture, in metres.</param>
    public static ModelView Toy(Kit kit, ManagerCardConfig manager, float width, float height, float middle, float across)
    {
        var look = ManagerLooks.All[manager.ID];
        var figure = People.MakeCloseUp(look);
        figure.Transform.LocalRotation = Rotations.Yaw(170);
        figure.Require<FaceEmotionController>().SetEmotionImmediate(look.Mood.Id);
        return kit.Stage(figure, width, height, new(0, middle, 0), across, 3, 0, 14, Showcase).Posing(figure, "Pose");
    }

    public static readonly Lighting Showcase = Lighting.Portrait with { Surfaces = new(.86f) };

    SKPath Window => Shape.Box(Edge, _window.Top, Width - 2 * Edge, _window.Height, 60);

    void DrawBack(SKCanvas canvas, SKPoint light, (uint Top, uint Bottom)[] scenery)
    {
        using (var side = Shape.Path($"M{Width - 30} 60 L{Width + 44} 20 V{Height - 70} L{Width - 30} {Height} Z", 8))
        {
            canvas.Outline(side, 8);
            canvas.Fill(side, 0x123C8A, 0x0A2460);
        }
        using (var front = Shape.Box(0, 60, Width, Height - 60, 40))
        {
            canvas.Shadow(front, 34, 30, .6f);
            canvas.Outline(front, 9);
            canvas.Fill(front, 0x2E8BFF, 0x1238A0);
        }
        using var window = Window;
        canvas.Fill(window, 0xFFE27A, 0xFF9A1E);
        canvas.Save();
        canvas.ClipPath(window, SKClipOperation.Intersect, true);
        for (var i = 0; i < 24; i++)
            canvas.Turned(i * 15, light.X, light.Y, () => canvas.Fill(Shape.Path($"M{light.X} {light.Y} L{light.X - 90} {light.Y - 1280} H{light.X + 90} Z"), 0xFFF6C0, .5f));
        canvas.Lamp(light.X, light.Y - 60, 620, 0xFFFFFF, .8f);
        foreach (var (index, (top, bottom)) in scenery.Index())
        {
            using var wave = Shape.Path($"M-20 {_window.Top + _window.Height - 248 + 82 * index}" + string.Concat(Enumerable.Repeat(" q40 -56 80 0 t80 0", 9)) + " V1700 H-20 Z");
            canvas.Fill(wave, 0xFFFFFF);
            canvas.Save();
            canvas.Translate(0, 12);
            canvas.Fill(wave, top, bottom);
            canvas.Restore();
        }
        canvas.Restore();
    }

    void DrawFront(SKCanvas canvas)
    {
        using var window = Window;
        var (top, bottom) = (_window.Top - 22, _window.Top + _window.Height + 18);
        canvas.Save();
        canvas.ClipPath(window, SKClipOperation.Intersect, true);
        foreach (var (x, wide, alpha) in new[] { (90f, 90f, .3f), (216, 30, .24f), (900, 130, .2f), (1070, 34, .2f) })
            canvas.Fill(Shape.Path($"M{x + 300} {top} H{x + 300 + wide} L{x + wide - 110} {bottom} H{x - 110} Z"), 0xFFFFFF, alpha);
        canvas.Restore();
        canvas.Line(window, 20, Inking.Ink);
        canvas.Line(window, 9, 0xFFFFFF);
        // Where it hangs from its hook.
        using var hole = Shape.Path("M560 130 h60 a20 20 0 0 1 0 40 h-60 a20 20 0 0 1 0 -40 Z");
        canvas.Fill(Shape.Box(520, 112, 140, 76, 38), 0x123C8A, .8f);
        canvas.Fill(hole, 0x7A1250);
        using var hook = Shape.Box(574, 96, 32, 64, 16);
        canvas.Shadow(hook, 10, 8, .5f);
        canvas.Outline(hook, 6);
        canvas.Fill(hook, 0xFFFFFF, 0x9AA6C0);
    }
}
