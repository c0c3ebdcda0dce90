namespace Art;

/// <summary>A small thing that cards, buttons and shelves show. Keep one instance for all of them: they share its pictures.</summary>
/// <param name="Yaw">Degrees from which the thing is seen: around it, and with the pitch, down at it.</param>
/// <param name="Roll">How far it leans to the side.</param>
public sealed record Trinket(string Name, Action<MeshBuilder> Build, float Yaw = -22, float Pitch = 14, float Roll = 0)
{
    readonly Action<MeshBuilder, Decals>? _buildPainted;

    /// <summary>A thing with pictures or words on it.</summary>
    public Trinket(string Name, Action<MeshBuilder, Decals> Build, float Yaw = -22, float Pitch = 14, float Roll = 0)
        : this(Name, mesh => Build(mesh, new()), Yaw, Pitch, Roll) => _buildPainted = Build;

    /// <summary>On the lower edge of its picture, instead of floating in the middle.</summary>
    public bool Stands { get; init; }

    public Lighting Lighting { get; init; } = Portraits.ThingLight;

    /// <summary>The thing as a model, for those who let it move.</summary>
    public Node ToModel() => ToModel(ToMesh());

    internal (Mesh Mesh, Decals Decals) ToMesh()
    {
        var (mesh, decals) = (new MeshBuilder { CloseUp = true }, new Decals());
        using (mesh.At(roll: Roll))
        {
            if (_buildPainted is null)
                Build(mesh);
            else
                _buildPainted(mesh, decals);
        }
        return (mesh.Build(Name), decals);
    }

    internal Node ToModel((Mesh Mesh, Decals Decals) made) => new(Name) { new MeshRenderer { Mesh = made.Mesh, Material = made.Decals.Material }, made.Decals };
}

/// <summary>How the picture of a thing is drawn.</summary>
public enum ThingStyle
{
    Photograph,

    /// <summary>White lines on nothing, as on a draughtsman's paper.</summary>
    Plan,

    /// <summary>The bare shape with a painted rim, as on a wall for tools.</summary>
    Mark,
}

partial class Portraits
{
    public static readonly Lighting ThingLight = Lighting.Display with { ToSun = new(-.5f, .9f, .8f), Surfaces = new(.74f, .68f, .74f), Rim = .5f };

    /// <summary>The whole thing before an empty ground.</summary>
    public Sprite Of(Trinket thing, ThingStyle style = ThingStyle.Photograph) =>
        Take((thing, style), thing.Name, async () => Place(thing, await Background.Run(thing.ToMesh)), style switch
        {
            ThingStyle.Plan => ThingDrawings.AsPlan,
            ThingStyle.Mark => ThingDrawings.AsMark,
            _ => null,
        });

    Node Place(Trinket thing, (Mesh Mesh, Decals Decals) made)
    {
        var positions = made.Mesh.Positions;
        // Shadows are made for things of this size.
        const float width = 8, margin = 1.04f;
        var sight = new CloseUp(thing.Yaw, thing.Pitch, FieldOfView, default, width, 1).Frame(positions);
        sight = thing.Stands ? sight.Ground(positions) : sight with { Width = sight.Width * margin };
        var model = thing.ToModel(made);
        var scale = width / sight.Width;
        Node.Add(model);
        model.Transform.LocalPosition = Booth;
        model.Transform.LocalScale = new(scale);
        _camera.Lighting = thing.Lighting;
        _camera.Transform.SetPose(Booth + sight.Eye * scale, sight.Rotation);
        return model;
    }
}
