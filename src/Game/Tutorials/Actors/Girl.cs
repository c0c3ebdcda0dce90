using Engine;

namespace Game;

/// <summary>Lily, as she stands in the level.</summary>
public sealed class Girl : SceneCharacter
{
    const float CrawlingSpeed = .85f, TripTime = 1.5f, StandUpTime = 1.3f;

    /// <inheritdoc cref="SceneCharacter.Make"/>
    public static Girl Make() => Make<Girl>(DialoguePlayerType.Girl);

    /// <summary>Crawls straight ahead, falls flat, and gets back on her feet.</summary>
    public async Task Show(Pose start, float distance, CancellationToken token)
    {
        TeleportTo(start);
        Feel(Mood.Sad);
        Act("Crawling");
        await this.MoveTo(start.Position + start.Forward * distance, distance / CrawlingSpeed).Ease(Ease.Linear).Link(Node).Wait(token);
        token.ThrowIfCancellationRequested();
        Act("Trip");
        Feel(Mood.Asleep);
        await Wait.Seconds(TripTime, token);
        Act("StandUp");
        Feel(Mood.Worried);
        await Wait.Seconds(StandUpTime, token);
    }
}
