using Engine;

namespace Game;

/// <summary>The whole screen for a manager's great moment: his colours, a headline, his rarity on a ribbon, and a tap that leads on.</summary>
public sealed class ManagerStage(Kit kit) : Component
{
    internal RewardStage Backdrop { get; init; }
    internal Label Hint { get; init; }
    internal Node Ribbon { get; init; }

    public Button Tap { get; internal init; }

    public bool CanContinue { set => Tap.Interactable = Hint.Node.ActiveSelf = value; }

    public void Show(ManagerRarity rarity)
    {
        Backdrop.Look = ManagersVisualConfig.GetColorConfig(rarity);
        Ribbon.Holding(kit.RarityRibbon(rarity));
    }

    public void Cheer() => this.With(kit.Effect(Ambience.Confetti(500)).At(Corner.Center, 0, -300));
}

partial class Kit
{
    public ManagerStage ManagerStage(string title, params ReadOnlySpan<Node> parts)
    {
        var backdrop = RewardStage();
        var stage = new ManagerStage(this)
        {
            Backdrop = backdrop, Tap = TapArea().Fill(), Ribbon = Node.Ui("ribbon").At(Corner.Center, 0, 720),
            Hint = TapHint(), CanContinue = false,
        };
        backdrop.Node.Add(stage);
        return stage.With(Text(title, Letters.Title(120, Inking.Ink)).Sized(1200, 160).At(Corner.Center, 0, 920), stage.Ribbon)
            .With(parts).With(stage.Hint, stage.Tap);
    }
}
