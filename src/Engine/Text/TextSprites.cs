namespace Engine;

/// <summary>Pictures that texts can hold, by number or by name.</summary>
public sealed class TextSprites(params IReadOnlyList<Sprite> sprites)
{
    static readonly Dictionary<string, TextSprites> Sets = [];

    /// <summary>The set of texts that name none.</summary>
    public static TextSprites Common { get; } = new();

    readonly List<Sprite> _sprites = [.. sprites];

    /// <summary>Height of a picture as a share of the font size.</summary>
    public float Height { get; init; } = 1.25f;

    /// <summary>How far above the baseline pictures have their middle. The default is that of capitals.</summary>
    public float Middle { get; init; } = .355f;

    public void Add(params IEnumerable<Sprite> sprites) => _sprites.AddRange(sprites);

    public Sprite? Find(int index) => index >= 0 && index < _sprites.Count ? _sprites[index] : null;

    public Sprite? Find(string name) => _sprites.Find(sprite => sprite.Name == name);

    /// <summary>Makes a set known under the name that tags call it by.</summary>
    public static void Register(string name, TextSprites set) => Sets[name] = set;

    public static TextSprites? Named(string name) => Sets.GetValueOrDefault(name);
}
