using System.Numerics;
using Engine;
using Game;
using SkiaSharp;

namespace Gallery;

/// <summary>What the pictures of Oregon's scenes are made with: a place, a camera, people who keep still, and what they say.</summary>
static class Film
{
    public static readonly Kit Kit = new();

    public static readonly Stance Stand = new() { Body = new(0, -.01f, 0), LeftHand = new(.03f, 0, .02f), RightHand = new(.03f, 0, .02f) };

    static readonly Dictionary<string, Mesh> Made = [];

    public static Node Thing(string name, Action<MeshBuilder> build)
    {
        if (!Made.TryGetValue(name, out var mesh))
        {
            var builder = new MeshBuilder { CloseUp = true };
            build(builder);
            Made[name] = mesh = builder.Build(name);
        }
        return new(name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material } };
    }

    /// <summary>A level as its scenes find it, seen by the scene's camera.</summary>
    public static (LevelMap Map, Camera Camera) Place(Runtime game, LevelPlan plan, Lighting light, Vector3 target, float distance, float pitch, float yaw,
        float fieldOfView = 30, BuildingLook look = BuildingLook.Renovated, Func<BuildingView, bool>? hides = null)
    {
        var level = LevelBuilder.Build(plan);
        foreach (var lot in level.Node.All<BuildingView>().ToArray())
        {
            lot.Look = look;
            if (hides?.Invoke(lot) == true)
                lot.Node.ActiveSelf = false;
        }
        game.Scenes.Active.Add(level.Node);
        var camera = new Camera { Lighting = light, Lens = new(fieldOfView, 2, 600) };
        var node = new Node("camera") { camera };
        var rotation = Rotations.Euler(pitch, yaw);
        node.Transform.SetPose(target + Vector3.Transform(Vector3.UnitZ, rotation) * distance, rotation);
        game.Scenes.Active.Add(node);
        return (level.Map, camera);
    }

    /// <summary>Somebody who keeps still, in close-up. He looks to -Z.</summary>
    public static Node Posed(PersonLook look, Emotion mood, Stance stance, params (string Name, float Weight)[] more)
    {
        var emotions = new FaceEmotionController();
        var person = new Node(look.Name) { emotions, new Figure(look, fine: true).Build() };
        Actor.Play("pose", 1, true, _ => stance).Freeze(person, 0);
        foreach (var part in person.All<MeshRenderer>())
            part.Moves = false;
        emotions.SetEmotionImmediate(mood.Id);
        foreach (var face in person.All<FaceShapes>())
            foreach (var (name, weight) in more)
                face[face.IndexOf(name)] = weight;
        return person;
    }

    /// <summary>Puts a thing on a joint, measured in metres from it.</summary>
    public static Node Hold(this Node person, string joint, Node thing, Vector3 at, Vector3 turn = default, float scale = 1)
    {
        thing.Transform.LocalPosition = at;
        thing.Transform.LocalRotation = Rotations.Euler(turn);
        thing.Transform.LocalScale = new(scale);
        person.Find(joint)!.Add(thing);
        return person;
    }

    /// <summary>Puts a thing into both hands, pointing from the right one to the left.</summary>
    public static Node HoldBetween(this Node person, Node thing, Vector3 lift = default, float scale = 1, bool level = false)
    {
        Vector3 Hand(int side) => person.Find(Physique.Hand(side))!.Transform.ToWorld(new(0, -.055f, 0));
        var (right, left) = (person.Transform.ToLocal(Hand(1)), person.Transform.ToLocal(Hand(-1)));
        thing.Transform.SetPose((right + left) / 2 + lift, level ? Quaternion.Identity : Rotations.Look(left - right));
        thing.Transform.LocalScale = new(scale);
        person.Add(thing);
        return person;
    }

    /// <summary>Puts a thing into one hand that stays upright, whatever the hand does.</summary>
    public static Node HoldUp(this Node person, int side, Node thing, Vector3 lift = default, float turn = 0, float scale = 1)
    {
        thing.Transform.SetPose(person.Transform.ToLocal(person.Find(Physique.Hand(side))!.Transform.ToWorld(new(0, -.08f, 0))) + lift, Rotations.Yaw(turn));
        thing.Transform.LocalScale = new(scale);
        person.Add(thing);
        return person;
    }

    public static Node On(this Node node, float x, float z, float turn, float scale = 1, float y = 0)
    {
        node.Transform.SetPose(new(x, y, z), Rotations.Yaw(turn));
        node.Transform.LocalScale = new(scale);
        return node;
    }

    /// <summary>The place that is seen at a pixel of 720x1280, so many metres from the camera.</summary>
    public static Vector3 At(Camera camera, float x, float y, float distance)
    {
        var perMetre = 640 / (MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)) * distance);
        return camera.Transform.ToWorld(new((x - 360) / perMetre, (640 - y) / perMetre, -distance));
    }

    /// <summary>The ground at a pixel of 720x1280.</summary>
    public static Vector3 Ground(Camera camera, float x, float y) => camera.View.Through(new(x / 720, 1 - y / 1280)).ToHeight(0) ?? default;

    /// <summary>A small board that is painted as finely as a large one.</summary>
    public static void Card(MeshBuilder mesh, string text, float x, float y, float z, float width, float height, SignColors colors)
    {
        var sign = SignPainter.Word(text, width * 5, height * 5, colors);
        mesh.Box(new(x, y - height * .06f, z - .02f), new(width * 1.08f, height * 1.12f, .035f), 0xFFFFFF, .01f)
            .Picture(Side.Upright(new(x, y, z), width, height), sign.UpperLeft, sign.LowerRight, 0xFFFFFF);
    }

    /// <summary>Measures a stage as the camera sees it: x to the right, z towards it.</summary>
    public static Node Set(Runtime game, Vector3 middle, float yaw)
    {
        var set = new Node("set");
        set.Transform.SetPose(middle, Rotations.Yaw(yaw));
        game.Scenes.Active.Add(set);
        return set;
    }

    static readonly Dictionary<string, Sprite> Sketches = [];

    public static Sprite Sketch(string name, float width, float height, Action<SKCanvas> draw) =>
        Sketches.TryGetValue(name, out var known) ? known : Sketches[name] = new(name, new Drawing(width, height, draw) { Detail = 2 });

    /// <summary>A flat picture in the air that looks at the camera.</summary>
    public static Node Floating(Sprite sprite, Vector3 at, float width, float roll = 0)
    {
        var node = new Node(sprite.Name) { new SpriteRenderer { Sprite = sprite, Size = new(width, width * sprite.Size.Y / sprite.Size.X) } };
        node.Transform.LocalPosition = at;
        node.Transform.LocalRotation = Rotations.Euler(0, 0, roll);
        return node;
    }

    /// <summary>A soft ball of scent, breath or dust.</summary>
    public static Sprite Puff(uint color, float alpha) => Sketch($"puff {color:x} {alpha}", 200, 200, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true };
        SKColor At(float share) => SignPainter.Ink(Color.Hex(color, alpha * share));
        paint.Shader = SKShader.CreateRadialGradient(new(100, 100), 98, [At(1), At(.85f), At(.3f), At(0)], [0, .4f, .75f, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(100, 100, 98, paint);
    });

    /// <summary>Bars, and a canvas for what is said.</summary>
    public static Node Screen(Runtime game)
    {
        var canvas = Node.Ui("canvas");
        canvas.Add<Canvas>();
        game.Scenes.Active.Add(canvas);
        foreach (var edge in new[] { Corner.Top, Corner.Bottom })
            canvas.Add(Bar(176, edge));
        return canvas;
    }

    static Node Bar(float height, Vector2 edge)
    {
        var bar = new Image { Color = Color.Hex(0x0E1230), TakesTaps = false };
        Node.Ui("bar").Add(bar);
        return bar.Sized(1320, height).At(edge).Node;
    }

    /// <summary>The button that each scene has.</summary>
    public static void Skip(Node screen) => screen.Add(Kit.Button(Look.Blue, "SKIP").Sized(276, 116).At(Corner.TopRight, -40, -30));

    /// <summary>A bubble with its tip over a head. Pixels of 720x1280.</summary>
    public static void Say(Node screen, Camera camera, Vector3 over, string text, float width, float aside = 0, float up = 0)
    {
        var seen = camera.WorldToViewport(over);
        var lines = text.Count(letter => letter == '\n') + 1;
        var body = Kit.Surface(Surfaces.Bubble(48)).Sized(width, 54 + lines * 56).With(Kit.Text(text, Letters.Paragraph(48)).Fill(new(26, 24, 26, 24)));
        var bubble = Node.Ui("bubble").Sized(0, 0).With(body.At(Corner.Bottom, aside, 40 + up), Kit.Surface(Surfaces.BubbleTip()).Sized(64, 42).At(Corner.Bottom, 0, up));
        screen.Add(bubble.At(Corner.TopLeft, Corner.Bottom, seen.X * 1320, -(1 - seen.Y) * 2347));
    }

    /// <summary>What somebody says in the large bubble.</summary>
    public static void Talk(Node screen, string name, Look plate, string text, int side, int index, int count)
    {
        var dusk = Kit.Icon(Surfaces.Fade(0x0E1230)).Sized(1320, 460).At(Corner.Bottom, Corner.Center, 0, 530);
        dusk.Transform.LocalScale = new(1, -1, 1);
        screen.Add(dusk.Node, Bar(302, Corner.Bottom));
        var words = Kit.Bubble(Kit.Value(text)).At(Corner.Bottom, Corner.Center, 0, 438);
        var tail = Kit.Surface(Surfaces.BubbleTail()).Sized(140, 120).At(Corner.Top, Corner.Bottom, side * 70, 8);
        tail.Transform.LocalScale = new(-side, 1, 1);
        var who = Kit.NamePlate();
        who.Show(name, plate);
        words.With(tail, who.At(Corner.Top, Corner.Center, side * 378, 0), Kit.Surface(Surfaces.MoreMark()).Sized(50, 34).At(Corner.BottomRight, Corner.Center, -68, 50));
        screen.Add(words);
        screen.Add(Kit.Text("tap_to_continue", Letters.Caption(44, 0xC4CCF0)).Sized(1100, 60).At(Corner.Bottom, Corner.Center, 0, 92));
        for (var i = 0; i < count; i++)
        {
            var dot = Kit.Surface(Surfaces.Plate(Tones.White, 13)).Sized(i == index ? 38 : 26, 26).At(Corner.TopLeft, Corner.Center, 76 + i * 48, -88);
            dot.Color = Color.Hex(i == index ? 0xFFC62Eu : 0x56609Au);
            screen.Add(dot);
        }
    }
}
