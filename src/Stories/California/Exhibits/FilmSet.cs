using System.Numerics;

namespace Stories;

/// <summary>A place of the campaign with people who hold still, seen through the bars of a scene.</summary>
sealed class FilmSet
{
    const uint Dusk = 0x0E1230;
    const float BarHeight = 176;

    readonly Node _canvas = Node.Ui("canvas"), _bubbles = Node.Ui("bubbles").Fill();

    public FilmSet(Runtime game, LevelPlan plan, Func<Site, BuildingLook> look, Lighting? light = null)
    {
        var level = LevelBuilder.Build(plan);
        foreach (var lot in level.Node.All<BuildingView>())
            lot.Look = look(lot.Site);
        Map = level.Map;
        Light = light ?? plan.Light;
        Eye = new() { Lighting = Light };
        game.Scenes.Active.Add(level.Node);
        game.Scenes.Active.Add(new Node("eye") { Eye });
        game.Scenes.Active.Add(Actors);
        if (Light.Glow >= ActorLight.Night)
            Actors.Add(new ActorLight());
        _canvas.Add<Canvas>();
        _canvas.Add(_bubbles);
        game.Scenes.Active.Add(_canvas);
        foreach (var edge in new[] { Corner.Top, Corner.Bottom })
        {
            var bar = Node.Ui("bar").Sized(9000, BarHeight).At(edge);
            bar.Add(new Image { Color = Color.Hex(Dusk), TakesTaps = false });
            _canvas.Add(bar);
        }
    }

    public LevelMap Map { get; }
    public Lighting Light { get; }
    public Camera Eye { get; }
    public Node Actors { get; } = new("actors");
    public Node Canvas => _canvas;

    /// <summary>Comes first. From then on places are metres to the right, up, and towards the viewer; who is turned by 0 degrees looks away from him.</summary>
    /// <param name="middle">On the ground.</param>
    /// <param name="sun">Where it stands for this picture, seen from the middle.</param>
    /// <param name="height">At which he looks.</param>
    public void Film(Vector3 middle, float yaw, float distance, float pitch, float height, float fieldOfView = 30, Vector3? sun = null)
    {
        if (sun is { } from)
            Eye.Lighting = Light with { ToSun = Vector3.Transform(from, Rotations.Yaw(yaw)) };
        Actors.Transform.SetPose(middle, Rotations.Yaw(yaw));
        var rotation = Rotations.Euler(pitch, yaw);
        Eye.Lens = new(fieldOfView, .5f, 600);
        Eye.Transform.SetPose(middle + new Vector3(0, height, 0) + Vector3.Transform(Vector3.UnitZ, rotation) * distance, rotation);
    }

    /// <summary>Somebody in the middle of a movement. At 180 degrees he looks south, to where the camera mostly is.</summary>
    public Node Play(PersonLook look, Stance stance, Emotion mood, Vector3 place, float yaw, float pitch = 0, float roll = 0, float size = 1)
    {
        var person = new Node(look.Name) { new Figure(look, fine: true).Build(), new FaceEmotionController(new FaceEmotionLibrary(mood)) };
        Actor.Play("pose", .2f, false, _ => stance).Freeze(person, 0);
        person.Add(new GroundShadow { Box = new(new(-.3f, 0, -.26f), new(.3f, 1.55f, .26f)) });
        Put(person, place, yaw, pitch, roll, Physique.Scale * size);
        person.Require<FaceEmotionController>().SetEmotionImmediate(mood.Id);
        return person;
    }

    public Node Put(Node thing, Vector3 place, float yaw = 0, float pitch = 0, float roll = 0, float size = 1)
    {
        thing.Transform.LocalScale = new(size);
        thing.Transform.LocalPosition = place;
        thing.Transform.LocalRotation = Rotations.Euler(pitch, yaw, roll);
        Actors.Add(thing);
        return thing;
    }

    /// <summary>Into a fist, as it would stand in the world.</summary>
    public Node Give(Node person, int side, Node thing, float yaw = 0, float pitch = 0, float roll = 0, float size = 1, Vector3 off = default) =>
        Put(thing, Seen(person.Find(Physique.Hand(side))!.Transform.ToWorld(new Vector3(0, -.09f, 0))) + off, yaw, pitch, roll, size);

    /// <summary>A little ahead of what is held with both hands.</summary>
    public Vector3 Muzzle(Node person) => Seen((person.Find(Physique.Hand(-1))!.Transform.ToWorld(new Vector3(0, -.1f, 0)) + person.Transform.ToWorld(new Vector3(0, .95f, -.62f))) / 2);

    /// <summary>Between both fists.</summary>
    public Vector3 Held(Node person) => Seen(Physique.Sides.Aggregate(Vector3.Zero, (sum, side) => sum + person.Find(Physique.Hand(side))!.Transform.ToWorld(new Vector3(0, -.09f, 0)) / 2));

    Vector3 Seen(Vector3 world) => Actors.Transform.ToLocal(world);

    /// <summary>Light that hangs in the air, or lies on the ground.</summary>
    public Node Shine(uint color, Vector3 place, float size, float strength, bool lies = false)
    {
        var light = new SpriteRenderer
        {
            Sprite = Surfaces.Halo(color), Size = new(size), Tint = Color.White.WithAlpha(strength),
            Material = new("ui_plain") { Transparent = true, DepthWrite = false, DepthTest = lies, Blend = Blend.Add },
        };
        var node = new Node("light") { light };
        Put(node, place);
        if (lies)
            node.Transform.LocalRotation = Rotations.Euler(90, 0);
        else
            node.Transform.Rotation = Eye.Transform.Rotation;
        return node;
    }

    public static readonly Prop Cloud = new("cloud", mesh =>
    {
        foreach (var (aside, up, radius) in new[] { (-9f, 0f, 3.4f), (-4, 2, 5), (2.6f, 2.8f, 6), (8.4f, .4f, 4) })
            mesh.Ball(new(aside, up, 0), new(radius, radius * .8f, radius * .5f), Finish.Lamp(0xFFFFFF), 3);
    });

    public static Node Make(string name, Action<MeshBuilder> build, bool shadow = true)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return new(name) { new MeshRenderer { Mesh = mesh.Build(name), Material = SignPainter.Material, CastsShadow = shadow } };
    }

    public static Node Painted(string name, Action<MeshBuilder, Decals> build)
    {
        var (mesh, decals) = (new MeshBuilder { CloseUp = true }, new Decals());
        build(mesh, decals);
        return new(name) { decals, new MeshRenderer { Mesh = mesh.Build(name), Material = decals.Material } };
    }

    public static Node Car(CarModel model, CarPaint paint) =>
        new("car") { new MeshRenderer { Mesh = model.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body } };

    /// <param name="place">Where the bubble's tip stands.</param>
    public void Say(string text, Vector3 place)
    {
        var tip = new Node("tip");
        tip.Transform.LocalPosition = place;
        Actors.Add(tip);
        _bubbles.Add(DialogueBubble.Over(tip.Transform, Eye, new(text)).Node);
    }

    /// <summary>In the large bubble, as in a dialogue.</summary>
    public void Tell(string who, Look plate, string text, bool isRight = false)
    {
        var (kit, side) = (new Kit(), isRight ? 1 : -1);
        var bar = Node.Ui("bar").Sized(9000, 300).At(Corner.Bottom);
        bar.Add(new Image { Color = Color.Hex(Dusk), TakesTaps = false });
        var name = kit.NamePlate().Show(who, plate).At(Corner.Top, Corner.Center);
        name.Rect.AnchoredPosition = new(side * 378, 0);
        var tail = kit.Surface(Surfaces.BubbleTail()).Sized(140, 120).At(Corner.Top, Corner.Bottom);
        (tail.Rect.AnchoredPosition, tail.Transform.LocalScale) = (new(side * 70, 8), new(-side, 1, 1));
        _canvas.With(bar, kit.Bubble(kit.Value(text)).At(Corner.Bottom, Corner.Center, 0, 438).With(tail, name,
            kit.Surface(Surfaces.MoreMark()).Sized(50, 34).At(Corner.BottomRight, Corner.Center, -68, 50)).Node,
            kit.Text("Tap to continue", Letters.Caption(44, 0xC4CCF0)).Sized(1100, 60).At(Corner.Bottom, Corner.Center, 0, 92).Node);
    }

    public Vector3 Over(Node person, float up = .16f) => Seen(person.Find(Physique.Head)!.Transform.ToWorld(new Vector3(0, Physique.HeadHeight + up, 0)));

    public static Emotion Feel(Emotion mood, params BlendShapeWeight[] more) => new(mood.Id + string.Concat(more), [.. mood.Weights, .. more]);
}
