namespace Game;

/// <summary>Who speaks, and on which side of the screen. The part must have a look in <see cref="Speakers"/>.</summary>
public readonly record struct PlayerDialogueConfig(DialogueAlign Align, DialoguePlayerType DialoguePlayerType)
{
    public static readonly PlayerDialogueConfig HeroLeft = new(DialogueAlign.Left, DialoguePlayerType.Hero);
    public static readonly PlayerDialogueConfig HeroRight = new(DialogueAlign.Right, DialoguePlayerType.Hero);
    public static readonly PlayerDialogueConfig BadGuy = new(DialogueAlign.Left, DialoguePlayerType.BadGuy);
    public static readonly PlayerDialogueConfig Girl = new(DialogueAlign.Right, DialoguePlayerType.Girl);
    public static readonly PlayerDialogueConfig GirlLeft = new(DialogueAlign.Left, DialoguePlayerType.Girl);
    public static readonly PlayerDialogueConfig OldMan = new(DialogueAlign.Right, DialoguePlayerType.OldMan);
    public static readonly PlayerDialogueConfig OldManLeft = new(DialogueAlign.Left, DialoguePlayerType.OldMan);
    public static readonly PlayerDialogueConfig Visitor = new(DialogueAlign.Right, DialoguePlayerType.Visitor);
    public static readonly PlayerDialogueConfig VictorsWife = new(DialogueAlign.Right, DialoguePlayerType.VictorsWife);

    /// <summary>Set for somebody who looks different today, or stands in for the part's usual player.</summary>
    public PersonLook? Look { get; init; }

    /// <summary>What stands around the speaker, for somebody who calls from elsewhere.</summary>
    public Prop? Place { get; init; }

    /// <summary>A tune that is heard each time before the speaker begins.</summary>
    public SoundRecipe? Tune { get; init; }

    public PersonLook Appearance => Look ?? Speakers.Looks[DialoguePlayerType];
}

/// <summary>The middle is for somebody whom others talk at from both sides.</summary>
public enum DialogueAlign { Left, Right, Middle }
