namespace Game;

/// <summary>The card of a manager who can be found by now, and says where.</summary>
public sealed class ManagerUINotFoundCard : ManagerUICard
{
    /// <summary>For the face of somebody who is still missing.</summary>
    internal static readonly Material Haze = new("ui_tint");

    static ManagerUINotFoundCard() => Haze.Set("_TintColor", Color.Hex(0x6A84C8, .72f));

    Label _source;

    /// <summary>Beside those whom the player has, he is seen as through a haze.</summary>
    public bool IsDimmed { set => Portrait.Material = value ? Haze : null; }

    public void Initialize(ManagerCardConfig config)
    {
        Dress(config, config.Colors, config.Name);
        _source.SetText($"manager_found_in_{config.Source}");
        _source.Style = Letters.Outlined(36, config.Colors.Dark);
    }

    protected override Node Decorate(Kit kit, Node face) => face.With(_source = kit.Value("").Sized(Width - 50, 56).At(Corner.Bottom, 0, 25));
}
