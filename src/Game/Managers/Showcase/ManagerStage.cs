namespace Game;

/// <summary>The whole screen for a manager's great moment: his colours, a headline, his rarity on a ribbon, and a tap that leads on.</summary>
public sealed class ManagerStage(Kit kit) : Component
{
    internal RewardStage Backdrop { get; init; }
    internal Label Hint { get; init; }
    internal Node Behind { get; init; }
    internal Node Ribbon { get; init; }

    public Button Tap { get; internal init; }

    public bool CanContinue { set => Tap.Interactable = Hint.Node.ActiveSelf = value; }

    public void Show(ManagerRarity rarity)
    {
        Backdrop.Look = ManagersVisualConfig.GetColorConfig(rarity);
        Ribbon.Holding(kit.RarityRibbon(rarity));
    }

    public void Cheer() => Behind.With(kit.Effect(Ambience.Confetti(900)).At(Corner.Center, 0, -100));
}

partial class Kit
{
    public ManagerStage ManagerStage(string title, params ReadOnlySpan<Node> parts)
    {
        var backdrop = RewardStage();
        var stage = new ManagerStage(this)
        {
            Backdrop = backdrop, Tap = TapArea().Fill(), Ribbon = Node.Ui("ribbon").At(Corner.Center, 0, 745),
            Behind = Node.Ui("behind"), Hint = TapHint(), CanContinue = false,
        };
        backdrop.Node.Add(stage);
        var headline = Text(title, Letters.Title(120, Inking.Ink)).Sized(1200, 160).At(Corner.Center, 0, 930);
        var show = Node.Ui("show").At(Corner.Center, 0, -120).With(stage.Behind, headline, stage.Ribbon).With(parts);
        return stage.With(Effect(Ambience.Twinkles(new(1200, 1300), 0xFFFFFF)), show, stage.Hint, stage.Tap);
    }
}
