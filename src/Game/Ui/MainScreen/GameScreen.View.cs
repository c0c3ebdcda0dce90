using Engine;

namespace Game;

partial class GameScreen
{
    Group _content;
    RoundButton _settingsButton;
    GameScreenScroll _leftScroll, _rightScroll;

    /// <summary>Between what the player owns and the buttons at the sides.</summary>
    protected abstract Node Top(Kit kit);

    /// <summary>Beside money and gems: what else one often needs here.</summary>
    protected virtual CurrencyPanel Third(Kit kit, float width) => kit.Balance(RewardId.CurrencyAdTicket, width: width);

    /// <summary>Three quests at once, in a row above the main button, which is lower then.</summary>
    public virtual bool HasQuestTrio => false;

    /// <summary>Of the bar along the lower edge.</summary>
    public virtual Tones BarTones => Tones.Dock;

    protected override Node Build(Kit kit)
    {
        var screen = Node.Ui("content").Fill();
        screen.Add(_content = new());
        screen.With(
            kit.Balance(RewardId.Money, canBuy: false).At(Corner.TopLeft, 40, -29).With(MultiplierBadge.Create(kit, RewardId.Money, TagLook.Green)),
            kit.Balance(RewardId.CurrencyGem, width: 315).At(Corner.TopLeft, 491, -29)
                .With(MultiplierBadge.Create(kit, RewardId.CurrencyGem, TagLook.Purple)),
            Third(kit, 260).At(Corner.TopLeft, 850, -29),
            _settingsButton = kit.RoundButton(Icon.Gear).At(Corner.TopRight, -31, -20).Lockable(),
            Top(kit),
            LevelQuestViewContainer = LevelQuestViewContainer.Create(kit, HasQuestTrio),
            _leftScroll = GameScreenScroll.Create(kit, GameScreenScrollData.Left),
            _rightScroll = GameScreenScroll.Create(kit, GameScreenScrollData.Right));
        return Lying.Framed(screen);
    }
}
