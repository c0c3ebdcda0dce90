namespace Art;

/// <summary>
/// A thing to work with. In one hand it starts at the fist: ahead (-z) is where a held stick points, down (-y) where the arm
/// does. What mustn't be tipped, and what is held with both hands, stays level.
/// </summary>
sealed partial class Tool
{
    readonly Lazy<Mesh> _mesh;

    Tool(Action<MeshBuilder> build, bool between = false, bool level = false)
    {
        _mesh = new(() =>
        {
            var mesh = new MeshBuilder { CloseUp = true };
            build(mesh);
            return mesh.Build("tool");
        });
        (IsBetweenHands, IsLevel) = (between, level);
    }

    /// <summary>Built for the first person who needs it.</summary>
    public Mesh Mesh => _mesh.Value;

    public bool IsBetweenHands { get; }
    public bool IsLevel { get; }

    static readonly Lazy<Dictionary<string, Tool>> ByState = new(() => new()
    {
        ["ProcessGas"] = Nozzle(), ["ProcessWash"] = Sponge(), ["Hammer"] = Hammer(), ["Serve"] = Tray(), ["Carry"] = Crate(), ["Hold"] = Crate(),
        ["TalkOnPhone"] = Phone(), ["UsePhone"] = Phone(), ["Kick"] = Bat(), ["ShotGunOut"] = SoapGun(), ["Aim"] = Rifle(), ["TakePhoto"] = Camera(),
        ["Extinguish"] = Extinguisher(), ["Drill"] = Drill(), ["Pick"] = Pickaxe(), ["WalkTorch"] = Torch(), ["HoldTorch"] = Torch(), ["Sweep"] = Broom(),
        ["Dig"] = Spade(), ["ReadMap"] = Map(), ["Inspect"] = Lens(), ["Underline"] = Clipboard(), ["TakeNotes"] = Notebook(),
        ["Wring"] = WrungHat(), ["EatPie"] = Pie(),
    });

    /// <summary>What a person needs for what they are doing, if anything.</summary>
    public static Tool? For(string state) => ByState.Value.GetValueOrDefault(state);
}
