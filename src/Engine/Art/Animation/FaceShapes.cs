namespace Engine;

/// <summary>What a face can do, each from 0, not at all, to 100, fully. Several add up to an expression.</summary>
public sealed class FaceShapes(params string[] names) : Component
{
    readonly float[] _weights = new float[names.Length];

    public int Count => names.Length;

    /// <summary>Rises with every change, so that the view of the face knows when to draw it anew.</summary>
    public int Version { get; private set; }

    public float this[int index]
    {
        get => _weights[index];
        set
        {
            if (_weights[index] == value)
                return;
            _weights[index] = value;
            Version++;
        }
    }

    public string NameOf(int index) => names[index];

    /// <summary>-1 if the face can't do it.</summary>
    public int IndexOf(string name) => Array.IndexOf(names, name);
}
