using static Game.PlayerDialogueConfig;

namespace Gallery;

/// <summary>People who talk: on the whole screen, in the level, and in the scenes of the story.</summary>
sealed class Dialogues : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<PlayerDialogueScreen>((screen, _) => screen.OpenByFade(new("", new DialogueLine(HeroLeft, "HeroDialogueText12"))));
        yield return new("story", "speakers", game => Interface.Show(game, CharacterPreviewController.Make()));
        foreach (var scene in Robot.Screening.Scenes.Keys)
            yield return new SceneExhibit(scene);
        yield return new LevelExhibit("story", "bubbles", level =>
        {
            var (stage, bubbles) = (level.Get<ICurrentLevel>().Level.Node, level.Get<DialogueBubbleController>());
            (float X, float Z, BubbleContent Says)[] talkers =
                [(-16, 2, new("HeroBubbleText5")), (4, -8, new("HeroBubbleText4")), (0, 10, new(Icon: Icon.Pump)),
                    (8, 18, new("HeroBubbleText6", Icon.Gift) { OnTap = bubbles.FreeAll })];
            foreach (var (x, z, says) in talkers)
            {
                var hero = Hero.Make();
                stage.Add(hero.Node);
                hero.TeleportTo(new(new(x, 0, z), Rotations.Yaw(180)));
                bubbles.Show(hero.DialoguePoint, says);
            }
        });
        yield return new LevelExhibit("story", "actors", Rehearse);
    }

    /// <summary>Everybody with a part, doing what only they do.</summary>
    static void Rehearse(Scope level)
    {
        var (stage, site) = (level.Get<ICurrentLevel>().Level.Node, 0);
        Place(Game.Victor.Make()).StartCry();
        Place(Game.VictorsWife.Make()).StartAnger();
        Place(Game.Victor.Make()).StartDig();
        Place(Game.OldMan.Make()).SetSearching();
        Place(Hero.Make()).ActivateMap(true);
        Place(Hero.Make()).ManageView(isCultistHead: true);
        Place(Game.Girl.Make()).SetKneel();
        var bather = Place(Game.Girl.Make());
        bather.ChangeToSwimSuit();
        bather.SetLayIdleAnimation();

        T Place<T>(T actor) where T : SceneCharacter
        {
            stage.Add(actor.Node);
            actor.TeleportTo(new(new(-4 + site % 4 * 2.4f, 0, 14 + site++ / 4 * 3.5f), Rotations.Yaw(160)));
            return actor;
        }
    }
}
