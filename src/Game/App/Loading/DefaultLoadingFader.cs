namespace Game;

/// <summary>A plain cover for moments that have nothing to show.</summary>
/// <param name="atOnce">For what the player shouldn't see another moment.</param>
sealed class DefaultLoadingFader(bool atOnce = false) : SceneFader
{
    /// <summary>Higher than other loading screens, so that it covers the change from one to another.</summary>
    protected override int Order => base.Order + 1;
    protected override float FadeInTime => atOnce ? 0 : .3f;
    protected override float FadeOutTime => .3f;

    protected override IEnumerable<Node> Build(Kit kit) => [kit.Veil(Color.Hex(0x1A1040))];
}

partial class Kit
{
    /// <summary>One colour over everything.</summary>
    public Image Veil(Color color) => Make("veil", new Image { Color = color }).Fill();
}
