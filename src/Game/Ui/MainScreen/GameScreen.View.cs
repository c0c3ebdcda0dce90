namespace Game;

partial class GameScreen
{
    Group _content;
    RoundButton _settingsButton;
    GameScreenScroll _leftScroll, _rightScroll;

    /// <summary>The part between the currencies and the buttons at the sides.</summary>
    protected abstract Node Top(Kit kit);

    /// <summary>One or two more currencies, beside money and gems.</summary>
    protected virtual IReadOnlyList<CurrencyPanel> Others(Kit kit) => [kit.Balance(RewardId.CurrencyAdTicket, width: 260)];

    /// <summary>Three quests at once, in a row above the main button, which is lower then.</summary>
    public virtual bool HasQuestTrio => false;

    /// <summary>The colours of the bar along the lower edge.</summary>
    public virtual Tones BarTones => Tones.Dock;

    /// <summary>The button that leads from a page back to the level.</summary>
    public virtual (Sprite Icon, string Text) WayBack => (Icon.Road, "highway");

    protected override Node Build(Kit kit)
    {
        var screen = Node.Ui("content").Fill();
        screen.Add(_content = new());
        var others = Others(kit);
        var (money, gems, gap) = others.Count == 1 ? (414, 315, 37) : (290, 275, 37);
        screen.With(
            kit.Balance(RewardId.Money, canBuy: false, width: money).At(Corner.TopLeft, 40, -29),
            kit.Balance(RewardId.CurrencyGem, width: gems).At(Corner.TopLeft, 40 + money + gap, -29),
            _settingsButton = kit.RoundButton(Icon.Gear).At(Corner.TopRight, -31, -20).Lockable(),
            Top(kit),
            LevelQuestViewContainer = LevelQuestViewContainer.Create(kit, HasQuestTrio),
            _leftScroll = GameScreenScroll.Create(kit, GameScreenScrollData.Left),
            _rightScroll = GameScreenScroll.Create(kit, GameScreenScrollData.Right));
        foreach (var (place, panel) in others.Index())
            screen.With(panel.At(Corner.TopLeft, 40 + money + gems + 2 * gap + place * (panel.Rect.Width + gap), -29));
        foreach (var panel in screen.All<CurrencyPanel>())
            panel.Plus?.Lockable();
        return Lying.Framed(screen);
    }
}
