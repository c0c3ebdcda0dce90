namespace Game;

/// <summary>A strip with something for sale, above the income for an absence.</summary>
public interface IOfflineStrip
{
    const float Width = 1100, Height = 176;

    bool IsAvailable { get; }

    Node Build(Kit kit);
}
