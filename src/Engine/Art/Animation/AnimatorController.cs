namespace Engine;

/// <summary>
/// How a kind of figure moves: its states, and the parameters that lead from one state to another. Many animators share it. The first layer
/// moves the whole figure; the others lay their joints over it.
/// </summary>
public sealed class AnimatorController
{
    readonly Dictionary<string, int> _indices = [];

    public AnimatorController(Rig rig, IReadOnlyList<AnimatorParameter> parameters, params AnimatorLayer[] layers)
    {
        (Rig, Parameters, Layers) = (rig, parameters, layers);
        for (var i = 0; i < parameters.Count; i++)
            _indices.Add(parameters[i].Name, i);
        foreach (var layer in layers)
        {
            foreach (var transition in layer.Transitions)
            {
                transition.Target = layer.Find(transition.To);
                transition.Parameters = [.. transition.When.Select(condition => Require(condition.Parameter))];
            }
            foreach (var clip in layer.States.SelectMany(state => state.Motion?.Clips ?? []))
                if (clip.Rig != rig)
                    throw new ArgumentException($"{clip} moves the joints of another rig.");
        }
    }

    public Rig Rig { get; }
    public IReadOnlyList<AnimatorParameter> Parameters { get; }
    public IReadOnlyList<AnimatorLayer> Layers { get; }

    internal IEnumerable<Clip> Clips => Layers.SelectMany(layer => layer.States).SelectMany(state => state.Motion?.Clips ?? []).Distinct();

    internal int IndexOf(string parameter) => _indices.GetValueOrDefault(parameter, -1);

    internal int Require(string parameter) =>
        IndexOf(parameter) is >= 0 and var index ? index : throw new ArgumentException($"There is no parameter {parameter}.");
}
