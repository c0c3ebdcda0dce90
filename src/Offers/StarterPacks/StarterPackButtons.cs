using R3;

namespace Offers;

/// <summary>Stands at the side of the main screen while a pack is on sale.</summary>
abstract class StarterPackButton<TWindow>(StarterPack pack, MUI ui, ClocksService clocks, Linker level) : ISideButton where TWindow : Window
{
    public abstract GameScreenScrollElementType Type { get; }

    protected abstract RoundButton Make(Kit kit);

    public RoundButton Build(Kit kit)
    {
        var button = Make(kit);
        button.Clicked += () => ui.ShowWindowByFade<TWindow>(WindowOpenSource.Manual);
        level.Own(clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ =>
        {
            button.Node.ActiveSelf = pack.IsOnSale;
            button.Text = pack.Left.FormatTimeEV4Max2();
        }));
        return button;
    }
}

sealed class ComboPackButton(ComboPack pack, MUI ui, ClocksService clocks, Linker level) : StarterPackButton<ComboPackWindow>(pack, ui, clocks, level)
{
    public override GameScreenScrollElementType Type => GameScreenScrollElementType.StarterPackOffer;
    protected override RoundButton Make(Kit kit) => kit.RoundEventButton(Icon.Burger, new(0xFFB42A, 0xF07A1E));
}

sealed class ChestPackButton(ChestPack pack, MUI ui, ClocksService clocks, Linker level) : StarterPackButton<ChestPackWindow>(pack, ui, clocks, level)
{
    public override GameScreenScrollElementType Type => GameScreenScrollElementType.ChestOffer;
    protected override RoundButton Make(Kit kit) => kit.RoundEventButton(ChestLook.Red.Icon, new(0x5CD6CC, 0x1E7F8C));
}
