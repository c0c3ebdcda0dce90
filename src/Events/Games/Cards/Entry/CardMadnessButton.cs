using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The way to the card table. A mark says that there is a deck to be played, or a quest to be paid.</summary>
sealed class CardMadnessButton(CardMadnessGame game, CardGame cards, GameStats stats, MUI ui, Linker level) : ISideButton
{
    readonly OpenEventButton _button = new(GameScreenScrollElementType.CardMadness, new(0xC48CFF, 0x6A2CD0), (game.Event, Icon.Cards));

    public GameScreenScrollElementType Type => _button.Type;
    public FeatureGate? Gate => _button.Gate;
    public RoundButton Button => _button.Button;

    public RoundButton Build(Kit kit)
    {
        var button = _button.Build(kit);
        _button.Clicked += Enter;
        level.Own(Observable.Merge(stats.Get(RewardId.CurrencyCardMadnessToken).Balance.AsUnitObservable(), game.Event.State.AsUnitObservable(), game.Quests.Ready.AsUnitObservable())
            .Subscribe(_ => _button.HasNews = game.Event.State.CurrentValue == Active && (cards.IsStarted || game.CanPlay || game.Quests.Ready.CurrentValue > 0)));
        return button;
    }

    void Enter()
    {
        if (game.Event.State.CurrentValue == Active)
            game.EnterAsync().Detach();
        else if (game.Event.State.CurrentValue == StartingSoon)
        {
            var popup = ui.GetWindow<CardMadnessComingSoonPopup>();
            popup.Initialize(() => game.Event.State.CurrentValue == StartingSoon ? game.Event.SecondsLeft.CurrentValue : null);
            popup.OpenByFade();
        }
    }
}
