namespace Engine;

/// <summary>The present values of an animator's parameters. All are kept as numbers: a flag or trigger that is set is 1.</summary>
sealed class AnimatorValues(AnimatorController controller)
{
    readonly float[] _values = [.. controller.Parameters.Select(parameter => parameter.Default)];
    readonly List<int> _spent = [];

    public float this[string name] => _values[controller.Require(name)];

    public float this[int index]
    {
        get => _values[index];
        set => _values[index] = value;
    }

    public void Reset()
    {
        for (var i = 0; i < _values.Length; i++)
            _values[i] = controller.Parameters[i].Default;
    }

    /// <summary>Marks the triggers that a transition used. All layers see them until <see cref="DropSpent"/>.</summary>
    public void Spend(int[] used)
    {
        foreach (var index in used)
            if (controller.Parameters[index].Kind == ParameterKind.Trigger)
                _spent.Add(index);
    }

    public void DropSpent()
    {
        foreach (var index in _spent)
            _values[index] = 0;
        _spent.Clear();
    }
}
