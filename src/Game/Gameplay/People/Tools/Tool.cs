using Engine;

namespace Game;

/// <summary>
/// A thing to work with. In one hand it starts at the fist: ahead (-z) is where a held stick points, down (-y) where the arm
/// does. Between both hands it stays level.
/// </summary>
sealed partial class Tool
{
    Tool(Action<MeshBuilder> build, bool between = false)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        (Mesh, IsBetweenHands) = (mesh.Build("tool"), between);
    }

    public Mesh Mesh { get; }
    public bool IsBetweenHands { get; }

    static readonly Lazy<Dictionary<string, Tool>> ByState = new(() => new()
    {
        ["ProcessGas"] = Nozzle(), ["ProcessWash"] = Sponge(), ["Hammer"] = Hammer(), ["Serve"] = Tray(), ["Carry"] = Crate(),
        ["TalkOnPhone"] = Phone(), ["UsePhone"] = Phone(), ["Kick"] = Bat(), ["ShotGunOut"] = Rifle(), ["Aim"] = Rifle(), ["TakePhoto"] = Camera(),
        ["Extinguish"] = Extinguisher(), ["Drill"] = Drill(), ["Pick"] = Pickaxe(), ["WalkTorch"] = Torch(), ["Sweep"] = Broom(),
        ["Dig"] = Spade(), ["ReadMap"] = Map(),
    });

    /// <summary>What a person needs for what they are doing, if anything.</summary>
    public static Tool? For(string state) => ByState.Value.GetValueOrDefault(state);
}
