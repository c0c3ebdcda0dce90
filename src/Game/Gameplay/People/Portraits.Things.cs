using System.Numerics;
using Engine;

namespace Game;

/// <summary>A small thing that cards, buttons and shelves show. Keep one for all who do.</summary>
/// <param name="Yaw">From where it is seen: around it and down at it, in degrees.</param>
/// <param name="Roll">How far it leans to the side.</param>
public sealed record Trinket(string Name, Action<MeshBuilder> Build, float Yaw = -22, float Pitch = 14, float Roll = 0)
{
    /// <summary>On the lower edge of its picture, instead of floating in the middle.</summary>
    public bool Stands { get; init; }

    public Lighting Lighting { get; init; } = Lighting.Display with { ToSun = new(-.5f, .9f, .8f), Surfaces = new(.74f, .68f, .74f), Rim = .5f };

    /// <summary>For whoever wants to show it alive.</summary>
    public Node ToModel() => ToModel(ToMesh());

    internal Mesh ToMesh()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        using (mesh.At(roll: Roll))
            Build(mesh);
        return mesh.Build(Name);
    }

    internal Node ToModel(Mesh mesh) => new(Name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material } };
}

partial class Portraits
{
    /// <summary>The whole thing before an empty ground.</summary>
    public Sprite Of(Trinket thing) => Take(thing, thing.Name, async () => Place(thing, await Background.Run(thing.ToMesh)));

    Node Place(Trinket thing, Mesh mesh)
    {
        // Shadows are made for things of this size.
        const float width = 8, margin = 1.04f;
        var sight = new CloseUp(thing.Yaw, thing.Pitch, FieldOfView, default, width, 1).Frame(mesh.Positions);
        sight = thing.Stands ? sight.Ground(mesh.Positions) : sight with { Width = sight.Width * margin };
        var model = thing.ToModel(mesh);
        var scale = width / sight.Width;
        Node.Add(model);
        model.Transform.LocalPosition = Booth;
        model.Transform.LocalScale = new(scale);
        _camera.Lighting = thing.Lighting;
        _camera.Transform.SetPose(Booth + sight.Eye * scale, sight.Rotation);
        return model;
    }
}
