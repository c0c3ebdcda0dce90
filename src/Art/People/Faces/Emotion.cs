namespace Art;

/// <summary>A face by name. What it doesn't mention is at rest.</summary>
public sealed record Emotion(string Id, params BlendShapeWeight[] Weights);

/// <summary>How strongly, from 0 to 100, a face does one of the things it can.</summary>
public readonly record struct BlendShapeWeight(string Name, float Weight)
{
    public static implicit operator BlendShapeWeight((string Name, float Weight) pair) => new(pair.Name, pair.Weight);
}
