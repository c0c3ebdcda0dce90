namespace Shared;

/// <summary>The services that every scene needs.</summary>
public sealed record Studio(
    BaseTutorialService Tutorials, GameStats Stats, Forecourt Forecourt, ICurrentLevel Current, Infos Infos, MUI Ui, MCamera Camera, DialogueService Dialogue,
    DialogueBubbleController Bubbles, MBackMusic Music, StationSounds Sounds, IncomeBoostersPauseService Boosters,
    AdBreaks Ads, QuestEvents QuestEvents, LevelExit Exit, Portraits Portraits, IEnumerable<IEvidencePlan> EvidencePlans);
