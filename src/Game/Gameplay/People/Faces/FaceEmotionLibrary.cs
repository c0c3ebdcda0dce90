namespace Game;

/// <summary>All faces that dialogues ask for.</summary>
public sealed class FaceEmotionLibrary(params Emotion[] emotions)
{
    /// <summary>Moods, and those that single people wear in their own way.</summary>
    public static readonly FaceEmotionLibrary Shared = new(
    [
        .. Mood.All,
        Mood.Angry with { Id = "alex angry" },
        Mood.Sad with { Id = "alex sad" },
        Mood.Surprised with { Id = "alex surprise" },
        Mood.Starry with { Id = "alex stars eyes" },
        Mood.Grumpy with { Id = "winston angry" },
        Mood.Grumpy with { Id = "victor angry" },
        Mood.Smirk with { Id = "victor smile" },
        Mood.Angry with { Id = "lily angry" },
        Mood.Sad with { Id = "lily sad" },
        Mood.Kiss with { Id = "lily kiss" },
        Mood.Grin with { Id = "fake_worker_smile" },
        Mood.Kiss with { Id = "ScarlettKiss" },
    ]);

    public IReadOnlyList<Emotion> Emotions => emotions;

    public Emotion? TryGet(string? id) => Array.Find(emotions, emotion => emotion.Id == id);
}
