namespace Game;

partial class GemBoosterPopup
{
    KitButton _activate;
    Stat _stock;
    Pill _timer;
    Node _rays;
    ParticleSystem _burst;

    protected override Node Build(Kit kit) => kit.Popup("booster_title", HeaderLook.Purple,
        kit.Showcase(RarityLook.Epic, 1010, 620).With(
            _rays = kit.Icon(Surfaces.Rays(0xFFFFFF, 600), 600).Stirring(new Spin(14)),
            kit.Effect(Ambience.Twinkles(new(900, 520))),
            kit.Effect(_burst = Glints.Burst()),
            Gem(),
            kit.Seal($"x{GemBooster.Multiplier}", 230).At(Corner.Center, 250, -130).Stirring(new Wobble()),
            _timer = kit.Timer(size: 54).At(Corner.BottomLeft, 28, 28)),
        kit.Paragraph("booster_text", 1000),
        kit.Row(kit.Stat(Icon.Clock, "booster_lasts", GemBooster.MaxDuration.FormatTimeEV4Max2()), _stock = kit.Stat(Icon.GemBooster, "booster_stock")),
        _activate = kit.Button(Look.Green, "booster_activate").Large());

    /// <summary>The large gem, which the player can tilt with a finger.</summary>
    static Node Gem()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        mesh.Gem(default, 2, 0x1E84F0);
        var view = new ModelView(new("gem") { new MeshRenderer { Mesh = mesh.Build("gem") } })
        {
            Pitch = 10, Middle = new(0, -.3f, 0), Width = 5, Lighting = ChestModel.Light with { Bounce = new(1.3f, 1.7f, 2.2f) }, TakesTaps = true,
        };
        var node = Node.Ui("gem").Sized(620, 620).At(Corner.Center, 0, 40);
        node.Add(view);
        node.Add(new TouchRotator(view));
        return node;
    }
}
