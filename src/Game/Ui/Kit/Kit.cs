namespace Game;

/// <summary>
/// The parts that all windows are made of. A window only names its parts and their order. Colours, sizes of letters, distances and the movements of
/// buttons belong to the kit. Measures are canvas units: a tall screen is 1320 wide.
/// </summary>
public sealed partial class Kit
{
    /// <summary>The distance between the edge of the screen and the parts of a window.</summary>
    public const float Margin = 44;

    /// <summary>Between cards, tiles and rows.</summary>
    public const float Gap = 22;

    /// <summary>Between groups of parts.</summary>
    public const float WideGap = 37;

    internal static T Make<T>(string name, T part, float width = 100, float height = 100) where T : Component
    {
        var node = Node.Ui(name);
        node.Rect.Size = new(width, height);
        node.Add(part);
        return part;
    }

    /// <summary>A picture that lets taps through.</summary>
    internal static Image Picture(Sprite sprite, float width, float height) =>
        Make(sprite.Name, new Image(sprite) { TakesTaps = false }, width, height);
}
