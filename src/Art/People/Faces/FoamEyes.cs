namespace Art;

/// <summary>
/// The smile of a foam head never changes, so its moods are in its lids: they follow the face that is hidden underneath. The eye for the
/// mirror always looks the other way.
/// </summary>
sealed class FoamEyes : Component
{
    public const string Name = "foam eyes";

    const float Mirror = .7f;

    static readonly Finish Cover = Foam.Yellow.Shade(.93f) with { Tinted = true };
    static readonly Lazy<Mesh> White = new(() => Make("foam eye", mesh => mesh.Ball(default, new(1), Finish.Satin(0xFFFFFF) with { Tinted = true }, 3)));
    static readonly Lazy<Mesh> Pupil = new(() => Make("foam pupil", mesh => mesh.Ball(new(0, 0, .8f), new(.52f, .58f, .26f), Finish.Glass(0x241C3A), 3)
        .Ball(new(-.19f, .24f, 1.02f), new(.15f, .17f, .07f), Finish.Lamp(0xFFFFFF), 2).Ball(new(.2f, -.22f, 1.01f), new(.07f, .08f, .05f), Finish.Lamp(0xFFFFFF), 1)));

    /// <summary>Half a ball, open below.</summary>
    static readonly Lazy<Mesh> Lid = new(() => Make("foam lid", mesh =>
    {
        var rings = Enumerable.Range(0, 9).Select(i => i * MathF.PI / 2 / 8.2f).Select(up => Ring.Circle(MathF.Sin(up) * 1.09f, MathF.Cos(up) * 1.09f, 28)).ToArray();
        mesh.Loft([Ring.Circle(-.05f, 1, 28), Ring.Circle(-.06f, 1.12f, 28), .. rings], [Cover.Shade(.8f), Cover.Shade(.86f), Cover], Caps.Top, Cover, 60);
    }));

    readonly List<(Node Eye, Node Pupil, Node Lid, int Side)> _eyes = [];
    FaceShapes? _face;
    int _shown = -1;

    protected override void OnCreate()
    {
        _face = Node.Parent?.All<FaceShapes>().FirstOrDefault();
        var front = new Node("front").At(0, Physique.HeadHeight * .49f).Turned(180).Scaled(Physique.HeadHeight);
        foreach (var (x, y, radius) in Foam.Eyes)
        {
            var place = Foam.Front(x, y, -radius * .5f);
            Node pupil = Part(Pupil), lid = Part(Lid), eye = new Node("eye") { pupil, lid }.At(place.X, place.Y, place.Z).Scaled(radius);
            eye.Add(new MeshRenderer { Mesh = White.Value, Moves = true });
            front.Add(eye);
            _eyes.Add((eye, pupil, lid, Math.Sign(x)));
        }
        Node.Add(front);
        Look();
    }

    protected override void OnLateUpdate()
    {
        if (_face is not null && _face.Version != _shown)
            Look();
    }

    void Look()
    {
        _shown = _face?.Version ?? 0;
        var wide = Math.Max(Share("round"), Share("brows up") * .5f);
        var closed = Math.Clamp(Share("lids") * .5f + Share("blink") + Share("glare") * .3f + Share("brows worried") * .1f, 0, 1);
        var slant = Share("brows worried") * 20 - (Share("brows down") + Share("glare")) * 12;
        var (across, up) = ((Share("look right") - Share("look left")) * 26, (Share("look up") + Share("brows worried") * .45f) * 20);
        foreach (var (eye, pupil, lid, side) in _eyes)
        {
            var direction = side == 0 ? -Mirror : 1;
            pupil.Transform.LocalRotation = Rotations.Euler(side == 0 ? 8 : up - 3, side * 7 - across * direction);
            lid.Transform.LocalRotation = Rotations.Euler(-float.Lerp(-48 - 26 * wide, 74, closed), 0, -side * slant);
            eye.Transform.LocalScale = new(Foam.Eyes[_eyes.FindIndex(other => other.Eye == eye)].Radius * (1 + .1f * wide));
        }
    }

    float Share(string shape) => _face?.IndexOf(shape) is >= 0 and var index ? _face[index] / 100 : 0;

    static Node Part(Lazy<Mesh> mesh) => new("part") { new MeshRenderer { Mesh = mesh.Value, Moves = true } };

    static Mesh Make(string name, Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build(name);
    }
}
