namespace Events;

/// <summary>The events in the garden to which its owners react.</summary>
public enum BackyardNews { Missed, Near, Found, OutOfShovels, ChestOpened }

/// <summary>How the owners react: Victor to the digging, and Vivian to Victor.</summary>
static class Reactions
{
    public static ((string Movement, Emotion Mood) His, (string Movement, Emotion Mood) Hers) To(BackyardNews news) => news switch
    {
        BackyardNews.Missed => (("CoolPose", Mood.Grin), ("Thinking", Mood.Cool)),
        BackyardNews.Near => (("Stress", Mood.Worried), ("Pose", Mood.Smirk)),
        BackyardNews.Found => (("HandsUp", Mood.Sad), ("Spectate", Mood.Happy)),
        BackyardNews.OutOfShovels => (("Cheer", Mood.Happy), ("FistShake", Mood.Grumpy)),
        _ => (("MakeCry", Mood.Sad), ("BlowKiss", Mood.Grin)),
    };
}
