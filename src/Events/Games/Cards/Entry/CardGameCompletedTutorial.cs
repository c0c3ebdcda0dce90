using static Game.PlayerDialogueConfig;

namespace Events;

/// <summary>When the first whole deck is won, Scarlett tells of the exchange, and an arrow leads to the free present there.</summary>
sealed class CardGameCompletedTutorial(BaseTutorialService tutorials, CardMadnessGame game, DialogueService dialogues, MUI ui) : BaseTutorial(CardMadnessKeys.SecondLessonEnded)
{
    static readonly Logger Log = Logger.For<CardGameCompletedTutorial>();

    ExchangeWindow? Shop => ui.Open<ExchangeWindow>();

    public override void Subscribe() => game.DeckWon = Play;

    public override void Dispose()
    {
        game.DeckWon = null;
        base.Dispose();
    }

    /// <summary>Plays the lesson. If a step of it takes too long, the game goes on without it.</summary>
    async Task Play(CardTable table, CancellationToken token)
    {
        game.DeckWon = null;
        End();
        try
        {
            await Lead(table, token);
        }
        catch (TimeoutException error)
        {
            Log.Error(error, TutorialKeyString);
        }
    }

    async Task Lead(CardTable table, CancellationToken token)
    {
        using var run = tutorials.BeginRun();
        using var leaving = token.Register(run.Dispose);
        var guide = run.Guide(typeof(CardMadnessGameScreen), typeof(ExchangeWindow));
        await guide.Settle();
        using (run.Take(() => table.IsTalking = true, () => table.IsTalking = false))
            await dialogues.PlayAsync(new("card_game_completed",
                new(ScarlettVoice.Right, "cards_second_1", Mood.Surprised), new(HeroLeft, "cards_second_2", Mood.Happy, PlayerDialogueAnimation.PointigUp),
                new(ScarlettVoice.Right, "cards_second_3", Mood.Smirk), new(ScarlettVoice.Right, "cards_second_4", Mood.Cool), new(ScarlettVoice.Right, "cards_second_5", Mood.Smile)), run.Token);
        if (game.Exchange.IsAway)
            return;
        await guide.Lead(() => table.Shop.Node, () => Shop is not null);
        await guide.Lead(() => Shop?.Present?.Node, () => game.Exchange.Present is null);
        if (Shop is { } shop)
            await guide.LetStay(shop, shop.Words);
    }
}
