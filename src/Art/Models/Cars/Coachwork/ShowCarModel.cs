namespace Art;

/// <summary>
/// A car of which there is only one, in its own colours. From close by it has every screw; on the road it is as plain as the
/// others, and costs no more to draw.
/// </summary>
public abstract class ShowCarModel : CarModel
{
    static readonly MeshShelf<(CarModel Car, string Part, bool InSilver)> Shelf = new();
    static readonly uint Silver = Color.Hex(0xD5DEEE).WithAlpha((byte)Surface.Polished / 255f).Packed;

    readonly ShowWheel[] _wheels;

    private protected ShowCarModel(string name, params ShowWheel[] wheels) : base(name) => _wheels = wheels;

    /// <summary>As collectors see it, standing on its wheels.</summary>
    /// <param name="inSilver">The car looks as it does until the player has found it.</param>
    public Mesh CloseUp(bool inSilver = false) => Get("whole", inSilver, mesh => Build(mesh, default, default));

    internal Mesh GetBody(bool inSilver) => Get("body", inSilver, mesh => Build(mesh, default, default, withWheels: false));

    /// <summary>The right wheel of an axle, around its middle.</summary>
    internal Mesh GetWheel(int axle, bool inSilver) => Get($"wheel {axle}", inSilver, mesh => Wheels.Axles[axle].Wheel.AddTo(mesh, 0, 0));

    public sealed override void Build(MeshBuilder mesh, Finish body, Finish accent, bool withWheels = true)
    {
        using var size = mesh.At(scale: Scale);
        Dress(mesh);
        if (withWheels)
            foreach (var wheel in _wheels)
                foreach (var side in new[] { 1, -1 })
                    using (mesh.At(side * wheel.HalfTrack, wheel.Radius, -wheel.Ahead, side > 0 ? 0 : 180))
                        wheel.Build(mesh);
    }

    /// <summary>Adds all but the wheels.</summary>
    private protected abstract void Dress(MeshBuilder mesh);

    protected sealed override CarWheelSet MakeWheels() => new(
    [
        .. from wheel in _wheels
           orderby wheel.Ahead descending
           select new CarAxle(wheel.Ahead * Scale, wheel.HalfTrack * Scale, wheel.Radius * Scale, new($"{Name} wheel", mesh =>
           {
               using (mesh.At(scale: Scale))
                   wheel.Build(mesh);
           })),
    ]);

    Mesh Get(string part, bool inSilver, Action<MeshBuilder> build) => Shelf.Get((this, part, inSilver), () =>
    {
        if (inSilver)
            return Polish(Get(part, false, build));
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build($"{Name}, {part}");
    });

    static Mesh Polish(Mesh mesh) => new($"{mesh.Name} in silver", mesh.Positions, mesh.Normals,
        [.. mesh.Positions.Select(_ => MeshBuilder.Blank)], [.. mesh.Positions.Select(_ => Silver)], mesh.Indices);
}
