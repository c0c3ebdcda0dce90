using Engine;

namespace Game;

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
}
