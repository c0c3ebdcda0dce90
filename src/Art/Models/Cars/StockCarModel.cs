using System.Numerics;

namespace Art;

/// <summary>A car of which there are many: put together from the usual parts, in any colour.</summary>
public abstract class StockCarModel(string name) : CarModel(name)
{
    public sealed override Vector3? Rack => Shape.Rack is var (height, ahead) ? new Vector3(0, height, -ahead) * Scale : null;

    protected abstract CarShape Shape { get; }

    public sealed override void Build(MeshBuilder mesh, Finish body, Finish accent, bool withWheels = true) =>
        Build(mesh, body, accent, withWheels ? null : []);

    /// <summary>Adds the cabin, and what makes this kind known from above.</summary>
    protected abstract void Dress(CarParts car);

    protected sealed override CarWheelSet MakeWheels()
    {
        List<float> axles = [];
        Build(new(), Color.White, Color.White, axles);
        var wheel = new Prop($"{Name} wheel", mesh =>
        {
            using (mesh.At(scale: Scale, roll: -90))
                CarParts.Wheel(mesh, Shape);
        }) { IsLively = true, TurnsOver = true };
        return new([.. from ahead in axles.OrderDescending() select new CarAxle(ahead * Scale, Shape.HalfWidth * Scale, Shape.WheelRadius * Scale, wheel)]);
    }

    void Build(MeshBuilder mesh, Finish body, Finish accent, List<float>? axles)
    {
        using (mesh.At(y: Shape.Lift * Scale, scale: Scale))
        {
            var parts = new CarParts(mesh, Shape, Finish.Paint(body), accent, axles);
            parts.Chassis();
            Dress(parts);
        }
    }
}
