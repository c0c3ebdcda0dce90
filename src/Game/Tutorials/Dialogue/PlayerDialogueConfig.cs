namespace Game;

/// <summary>Who speaks, and on which side of the screen. Only who has a look in <see cref="Speakers"/> has a place here.</summary>
public readonly record struct PlayerDialogueConfig(DialogueAlign Align, DialoguePlayerType DialoguePlayerType)
{
    public static readonly PlayerDialogueConfig HeroLeft = new(DialogueAlign.Left, DialoguePlayerType.Hero);
    public static readonly PlayerDialogueConfig HeroRight = new(DialogueAlign.Right, DialoguePlayerType.Hero);
    public static readonly PlayerDialogueConfig BadGuy = new(DialogueAlign.Left, DialoguePlayerType.BadGuy);
    public static readonly PlayerDialogueConfig Girl = new(DialogueAlign.Right, DialoguePlayerType.Girl);
    public static readonly PlayerDialogueConfig Visitor = new(DialogueAlign.Right, DialoguePlayerType.Visitor);
}

public enum DialogueAlign { Left, Right }
