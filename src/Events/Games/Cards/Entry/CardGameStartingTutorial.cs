using R3;
using static Game.CalendarEventState;
using static Game.PlayerDialogueConfig;

namespace Events;

/// <summary>The first time that the card table is open, the hero goes and has a look. Scarlett explains the bomb, and deals.</summary>
sealed class CardGameStartingTutorial(
    BaseTutorialService tutorials, CardMadnessGame game, CardMadnessButton button, DialogueService dialogues, QuestEvents facts, MUI ui)
    : QueuedTutorial(tutorials, CardMadnessKeys.FirstLessonEnded, Turn)
{
    static readonly QueuedEventType Turn = new(75);

    protected override bool IsNews => true;

    /// <summary>Gone when the event ends in the midst of it.</summary>
    CardMadnessGameScreen? Page => ui.OpenedWindows.OfType<CardMadnessGameScreen>().FirstOrDefault(window => !window.IsClosing);

    public override void Subscribe() => Disposable.Add(game.Event.State.Where(state => state == Active).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        if (game.Event.State.CurrentValue != Active)
            return;
        var guide = Run.Guide(typeof(CardMadnessGameScreen));
        await guide.Settle();
        var column = ui.GetWindow<GameScreen>().ColumnOf(button.Type);
        // The button may have come in this very moment, and needs its place first.
        await Wait.Frames(2, token);
        await column.Focus(button.Type, token);
        using (column.Freeze())
            await guide.Lead(() => button.Button.Node, () => Page is not null || game.Event.State.CurrentValue != Active, "cards_lesson_button");
        // Who is there has found it, whatever happens now.
        End();
        await guide.Expect(() => Page is null || game.IsIdle, seconds: 20);
        if (Page is not { } page || game.IsPlaying)
            return;
        using (Run.Take(() => page.Table.IsTalking = true, () => page.Table.IsTalking = false))
            await dialogues.PlayAsync(new("card_game_starting",
                new(HeroLeft, "cards_first_1", Mood.Happy), new(ScarlettVoice.Right, "cards_first_2", Mood.Smirk, PlayerDialogueAnimation.HandWavingShort),
                new(HeroLeft, "cards_first_3", Mood.Smile), new(HeroLeft, "cards_first_4", Mood.Worried, PlayerDialogueAnimation.Thinking),
                new(ScarlettVoice.Right, "cards_first_5", Mood.Kiss), new(ScarlettVoice.Right, "cards_first_6", Mood.Smirk)), token);
        game.PayFirstDeck();
        await guide.Lead(() => page.Table.Start.Node, () => Page is null || game.IsPlaying);
        facts.OnCardMadnessTutorCompleted();
    }
}

/// <summary>Apart from the game itself, for games without lessons.</summary>
sealed class CardMadnessLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Tutorial<CardGameStartingTutorial>(TutorialOrder.CardMadness)
        .Tutorial<CardGameCompletedTutorial>(TutorialOrder.CardMadnessShop);
}
