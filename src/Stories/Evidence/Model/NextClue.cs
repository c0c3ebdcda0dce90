namespace Stories;

/// <summary>Tells the player where the next scene of the story waits for him, and on which level each clue is found.</summary>
sealed class NextClue(Evidence evidence, CoreTutorialService scenes, GameStats stats, ICurrentLevel current)
{
    /// <summary>In Nevada, a plan follows after so many clues.</summary>
    const int BeforePlan = 5;

    /// <summary>The text in the player's language. Empty: no scene is left.</summary>
    public string Text
    {
        get
        {
            if (evidence.IsPlanDue || scenes.GetNextEvidenceTutorials() is not { } next)
                return "";
            var isHere = next.TutorialLevelIndex == stats.LevelNumber % Campaign.LevelsInState;
            var key = (evidence.Case.State == StateName.Nevada ? evidence.Found - BeforePlan : -1) switch
            {
                < 0 => isHere ? "next evidence: {0} level {1}" : "next evidence: on level {0}",
                0 => isHere ? "prepare the plan: after {0} level {1}" : "prepare the plan: in the beginning of {0}",
                _ => "execute the plan: after {0} level {1}",
            };
            var place = Campaign.Levels[(int)next.State * Campaign.LevelsInState + next.TutorialLevelIndex].Id;
            // Some scenes come before anything is built. No player knows a level 0.
            return isHere
                ? key.Localized($"{current.Level.Sites[next.TutorialStationIndex].Plot.Business}".Localized(), Math.Max(1, next.TutorialStationLevel))
                : key.Localized(place.Localized());
        }
    }

    /// <summary>The level on which a clue is found, numbered as the player sees it.</summary>
    public int LevelOf(int step) => evidence.Levels.First
        + (scenes.Tutorials.OfType<IEvidenceTutorial>().FirstOrDefault(scene => scene.TutorialKeyString == evidence.Case.Clues[step].Scene)?.TutorialLevelIndex ?? 0);
}
