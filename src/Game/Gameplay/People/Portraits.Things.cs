<<<<<<< HEAD
=======
using System.Numerics;
>>>>>>> next
using Engine;

namespace Game;

<<<<<<< HEAD
partial class Portraits
{
    /// <summary>Before an empty ground, standing on the lower edge of its picture.</summary>
    public Sprite Of(Thing thing) => Take(thing, thing.Name, async () =>
    {
        var mesh = await Background.Run(thing.Build);
        var seat = Enter(new Node(thing.Name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material } });
        var sight = new CloseUp(thing.Yaw, thing.Pitch, FieldOfView, default, 10, 1).Frame(mesh.Positions).Ground(mesh.Positions);
        _camera.Lighting = thing.Lighting;
        _camera.Transform.SetPose(Booth + sight.Eye, sight.Rotation);
        return seat;
    });
=======
/// <summary>A small thing that cards and buttons show. Its builder works within about a metre around the middle.</summary>
/// <param name="Yaw">From where it is seen: around it and down at it, in degrees.</param>
/// <param name="Roll">How far it leans to the side.</param>
public sealed record Trinket(string Name, Action<MeshBuilder> Build, float Yaw = -22, float Pitch = 14, float Roll = 0)
{
    /// <summary>For whoever wants to show it alive.</summary>
    public Node ToModel()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        using (mesh.At(roll: Roll))
            Build(mesh);
        return new(Name) { new MeshRenderer { Mesh = mesh.Build(Name), Material = SignPainter.Material } };
    }
}

partial class Portraits
{
    static readonly Lighting ThingLight = Lighting.Display with { ToSun = new(-.5f, .9f, .8f), Surfaces = new(.74f, .68f, .74f), Rim = .5f };

    /// <summary>The whole thing before an empty ground.</summary>
    public Sprite Of(Trinket thing) => Take(thing, thing.Name, () => Place(thing));

    Node Place(Trinket thing)
    {
        const float margin = 1.04f;
        var model = thing.ToModel();
        var view = new ModelView(model) { Yaw = thing.Yaw, Pitch = thing.Pitch, FieldOfView = FieldOfView };
        view.Frame(1);
        Node.Add(model);
        model.Transform.LocalPosition = Booth;
        model.Transform.LocalScale = new(Enlarged);
        var rotation = Rotations.Euler(thing.Pitch, thing.Yaw);
        var distance = view.Width * margin / 2 / MathF.Tan(float.DegreesToRadians(FieldOfView / 2));
        _camera.Lighting = ThingLight;
        _camera.Transform.SetPose(Booth + (view.Middle + Vector3.Transform(Vector3.UnitZ, rotation) * distance) * Enlarged, rotation);
        return model;
    }
>>>>>>> next
}
