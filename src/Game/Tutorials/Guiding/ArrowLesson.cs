namespace Game;

/// <summary>A lesson without words: an arrow stands at what the player could tap next, for as long as there is such a thing. Everything else works as ever.</summary>
public abstract class ArrowLesson(string endedKey, BaseTutorialService tutorials, MUI ui, Signpost signpost) : BaseTutorial(endedKey)
{
    protected MUI Ui => ui;

    /// <summary>What the player could tap next, asked in every frame. Its arrow is hidden while another lesson leads the player.</summary>
    protected abstract Node? Next { get; }

    /// <summary>What the arrow mustn't hide, asked as it appears.</summary>
    protected virtual IReadOnlyList<Rect> Others => [];

    public override void Subscribe() => Disposable.Add(signpost.PointAt(() => Next is { } next && !IsLed ? next : null, findOthers: () => Others));

    protected override void OnEnded() => Dispose();

    bool IsLed => tutorials.Tutorials.Any(tutorial => tutorial is QueuedTutorial { IsPlaying: true });
}
