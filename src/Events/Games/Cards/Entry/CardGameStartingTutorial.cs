using static Game.PlayerDialogueConfig;

namespace Events;

/// <summary>Scarlett explains the bomb, and an arrow points to the button that begins the first deck.</summary>
sealed class CardGameStartingTutorial(BaseTutorialService tutorials, CardMadnessGame game, DialogueService dialogues, QuestEvents facts, MUI ui)
    : GameLesson<CardMadnessGameScreen>(tutorials, game, GameScreenScrollElementType.CardMadness, "cards_lesson_button", CardMadnessKeys.FirstLessonEnded, ui)
{
    /// <summary>What Scarlett offers him needs an answer first.</summary>
    protected override bool IsPageIdle => Page is not { Table.Refuse.CanClick: true };

    protected override async Task Teach(CardMadnessGameScreen page, Guide guide, CancellationToken token)
    {
        if (game.IsPlaying)
            return;
        using (Run.Take(() => page.Table.IsTalking = true, () => page.Table.IsTalking = false))
            await dialogues.PlayAsync(new("card_game_starting",
                new(HeroLeft, "cards_first_1", Mood.Happy), new(ScarlettVoice.Right, "cards_first_2", Mood.Smirk, PlayerDialogueAnimation.HandWavingShort),
                new(HeroLeft, "cards_first_3", Mood.Smile), new(HeroLeft, "cards_first_4", Mood.Worried, PlayerDialogueAnimation.Thinking),
                new(ScarlettVoice.Right, "cards_first_5", Mood.Kiss), new(ScarlettVoice.Right, "cards_first_6", Mood.Smirk)), token);
        game.PayFirstDeck();
        await guide.Lead(() => page.Table.Start.Node, () => IsOver || game.IsPlaying);
        facts.OnCardMadnessTutorCompleted();
    }
}

/// <summary>The lessons in a module of their own, since some games run without them.</summary>
sealed class CardMadnessLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services
        .Tutorial<CardGameStartingTutorial>(TutorialOrder.CardMadness)
        .Tutorial<CardGameCompletedTutorial>(TutorialOrder.CardMadnessShop);
}
