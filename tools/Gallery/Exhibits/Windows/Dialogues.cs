using Engine;
using Game;
using static Game.PlayerDialogueConfig;

namespace Gallery;

/// <summary>People who talk: on the whole screen, and in the level.</summary>
sealed class Dialogues : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<PlayerDialogueScreen>((screen, _) => screen.OpenByFade(new("", new DialogueLine(HeroLeft, "HeroDialogueText12"))));
        yield return new LevelExhibit("story", "talk", level => Talk(level).Detach());
        yield return new LevelExhibit("story", "bubbles", level =>
        {
            var (stage, bubbles) = (level.Get<ICurrentLevel>().Level.Node, level.Get<DialogueBubbleController>());
            (float X, float Z, BubbleContent Says)[] talkers =
                [(-16, 2, new("HeroBubbleText5")), (4, -8, new("HeroBubbleText4")), (0, 10, new(Icon: Icon.Pump)), (8, 18, new("HeroBubbleText6", Icon.Gift) { OnTap = bubbles.FreeAll })];
            foreach (var (x, z, says) in talkers)
            {
                var hero = Hero.Make();
                stage.Add(hero.Node);
                hero.TeleportTo(new(new(x, 0, z), Rotations.Yaw(180)));
                bubbles.Show(hero.DialoguePoint, says);
            }
        });
    }

    /// <summary>Two who take turns, read by somebody who taps every three seconds.</summary>
    static async Task Talk(Scope level)
    {
        var screen = level.Get<MUI>().GetWindow<PlayerDialogueScreen>();
        screen.OpenByFade(new("",
            new(BadGuy, "BadGuyDialogueText0", Mood.Smirk),
            new(HeroRight, "HeroDialogueText1", Mood.Cool) { Emoji = Emoji.Wow },
            new(BadGuy, "BadGuyDialogueText1", Mood.Grumpy, PlayerDialogueAnimation.FistShake) { Emoji = Emoji.AngryAir },
            new(Girl, "GirlDialogueText1", Mood.Happy) { Object = Icon.Map },
            new(HeroLeft, "HeroDialogueText11", Mood.Starry) { Emoji = Emoji.BlowingKiss },
            new(Visitor, "VisitorDialogueText0", Mood.Angry, PlayerDialogueAnimation.HandsUp) { Emoji = Emoji.ExplodingHead }));
        while (true)
        {
            await Wait.Seconds(3.1);
            screen.Node.All<Button>().First().Click();
        }
    }
}
