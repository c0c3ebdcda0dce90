namespace Game;

/// <summary>Freezes and dims what the player sees, while the same level is made anew underneath.</summary>
sealed class FadedScreenshotLoadingFader : SceneFader
{
    Texture? _screenshot;

    protected override float FadeInTime => .3f;

    protected override async Task Prepare(CancellationToken token)
    {
        await Wait.EndOfFrame(token);
        _screenshot = Runtime.Current.Display.Capture();
    }

    protected override IEnumerable<Node> Build(Kit kit) => [kit.Frozen(_screenshot), kit.Veil(Color.Hex(0x120E30, .6f))];
}

partial class Kit
{
    /// <summary>A captured screen in its place; without one, darkness.</summary>
    public Graphic Frozen(Texture? screen) => screen is null ? Veil(Color.Black) : Make("frozen", new RawImage(screen)).Fill();
}
