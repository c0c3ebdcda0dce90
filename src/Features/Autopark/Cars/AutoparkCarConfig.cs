namespace Features;

/// <summary>A car that can be collected, as it comes out of its chest.</summary>
/// <param name="Id">Names it in saves and in the balance.</param>
/// <param name="Rarity">Unless the balance says otherwise.</param>
public sealed record AutoparkCarConfig(string Id, RewardId Reward, AutoparkCarRarity Rarity, AutoparkCarFuel Fuel, ShowCarModel Model)
{
    static readonly Lighting Studio = Lighting.Display with { IsStudio = true };

    public string NameTerm => $"autopark_{Id}_name";

    /// <summary>What people say about it.</summary>
    public string JokeTerm => $"autopark_{Id}_joke";

    /// <summary>The colour that comes closest to the car's own paint, which never changes.</summary>
    public required CarSubtype Color { get; init; }

    public float TopSpeed { get; init; } = 12.5f;

    /// <inheritdoc cref="CarKind.IsTooTallForTheWash"/>
    public bool IsTooTallForTheWash { get; init; }

    /// <summary>For cards and lists, where a picture costs no more than an icon.</summary>
    public Trinket Photo => field ??= new(Model.Name, mesh =>
    {
        using (mesh.At(turn: 212))
            mesh.Copy(new Node(Id) { new MeshRenderer { Mesh = Model.CloseUp(inSilver: false), Material = SignPainter.Material } });
    }, Yaw: 0, Pitch: 12) { Lighting = Studio };

    /// <summary>How it drives in the traffic. Made when it first does.</summary>
    public CarKind Kind => field ??= new(Model) { TopSpeed = TopSpeed, Colors = [Color], IsTooTallForTheWash = IsTooTallForTheWash };
}
