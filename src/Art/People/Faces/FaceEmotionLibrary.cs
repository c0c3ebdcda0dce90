/*
 * Looks emotions up by exact id, case included; the first match wins, and an unknown id gives
 * null.
 */
namespace Art;

/// <summary>All faces that dialogues ask for.</summary>
public sealed class FaceEmotionLibrary(params Emotion[] emotions)
{
    public static readonly FaceEmotionLibrary Shared = new([.. Mood.All]);

    public IReadOnlyList<Emotion> Emotions => emotions;

    public Emotion? TryGet(string? id) => Array.Find(emotions, emotion => emotion.Id == id);
}
