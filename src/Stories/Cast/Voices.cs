using static Game.DialogueAlign;

namespace Stories;

/// <summary>
/// The speakers of the scenes, each on his usual side of the screen. To put one on the other side: <c>Turner with { Align = DialogueAlign.Left }</c>.
/// </summary>
static class Voices
{
    public static readonly PlayerDialogueConfig
        June = PlayerDialogueConfig.HeroLeft,
        Lily = PlayerDialogueConfig.Girl,
        Nobody = new(Right, DialoguePlayerType.Anon) { Place = PhoneBooth.CloseUp, Tune = Effects.NobodyCalls },
        Turner = new(Right, DialoguePlayerType.Cop),
        Alvin = new(Right, DialoguePlayerType.Goon),
        RealWorker = new(Right, DialoguePlayerType.FakeWorker),
        Salt = new(Left, DialoguePlayerType.Agents),
        Pepper = new(Right, DialoguePlayerType.Agents) { Look = Players.Pepper };

    /// <summary>The speakers of Oregon. The second Jack answers the first.</summary>
    public static readonly PlayerDialogueConfig
        Sabrina = new(Right, DialoguePlayerType.Sabrina),
        Jack = new(Right, DialoguePlayerType.Lumberjack),
        SecondJack = new(Left, DialoguePlayerType.Lumberjack) { Look = Cast.Jack(1) },
        Larry = new(Right, DialoguePlayerType.Larry);

    /// <summary>The speakers of California. Dusty comes down on Mondays, and goes up washed.</summary>
    public static readonly PlayerDialogueConfig
        Conrad = new(Right, DialoguePlayerType.Conrad),
        Friend = new(Right, DialoguePlayerType.CultistFoam),
        Dusty = new(Right, DialoguePlayerType.Trucker),
        CleanDusty = new(Right, DialoguePlayerType.TruckerClean);
}
