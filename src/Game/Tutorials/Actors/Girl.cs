using System.Numerics;

namespace Game;

/// <summary>Lily, as she stands in the level.</summary>
public sealed class Girl : SceneCharacter
{
    const float CrawlingSpeed = .85f, TripTime = 1.5f, StandUpTime = 1.3f, DiveTime = 1.2f, SwimmingDepth = .8f;

    /// <inheritdoc cref="SceneCharacter.Make"/>
    public static Girl Make() => Make<Girl>(DialoguePlayerType.Girl);

    /// <summary>Crawls straight ahead, falls flat, and gets back on her feet.</summary>
    public async Task Show(Pose start, float distance, CancellationToken token)
    {
        TeleportTo(start);
        Feel(Mood.Sad);
        await Slide("Crawling", start.Position + start.Forward * distance, distance / CrawlingSpeed, token);
        Act("Trip");
        Feel(Mood.Asleep);
        await Wait.Seconds(TripTime, token);
        Act("StandUp");
        Feel(Mood.Worried);
        await Wait.Seconds(StandUpTime, token);
    }

    public void SetLayIdleAnimation() => Act("LayIdle");
    public void StandUpBeachAnimation() => Act("StandUpBeach");
    public void PointFinger() => Act("Point");
    public void SetKneel() => Act("Kneel");
    public void UseDevice(bool start) => Act(start ? "UsePhone" : "Idle");

    public void ChangeToSwimSuit()
    {
        Fx.Play(Node.Parent!, Fx.Puff(), Transform.Position + Vector3.UnitY);
        ChangeInto(Cast.LilyAtTheBeach);
    }

    public void ChangeToNormal() => ChangeInto(Cast.Lily);

    /// <summary>Dives to a point. Ends as she meets the water; then she sinks in to the neck, and swims until she is placed elsewhere.</summary>
    public async Task GirlDive(Vector3 endPoint, CancellationToken token)
    {
        await Slide("Dive", endPoint, DiveTime, token);
        _ = this.MoveTo(endPoint - SwimmingDepth * Vector3.UnitY, .4f).Ease(Ease.InOutSine).Link(Node).OnComplete(() => Act("Swim"));
    }
}
