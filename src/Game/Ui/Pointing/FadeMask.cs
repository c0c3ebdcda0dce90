using System.Numerics;

namespace Game;

/// <summary>A light in the darkness of a <see cref="FadeScreen"/>, for a part of the interface or of the world.</summary>
/// <param name="Target">The part that the light follows. Null: the light stays where it is.</param>
/// <param name="Size">The size in canvas units.</param>
/// <param name="Radius">The radius of a rectangle's corners. Null: the light is a circle with a soft edge.</param>
public sealed record FadeMask(Transform? Target, Vector2 Size, float? Radius = null)
{
    /// <summary>Measures the target again after the window has changed its size. Null when the target is gone.</summary>
    internal Func<FadeMask?>? Again { get; init; }

    public static FadeMask Circle(Transform? target, float size = 440) => new(target, new(size));
    public static FadeMask Circle(Transform? target, TutorialName step) => Circle(target, CircleOf(step));
    public static FadeMask Rectangle(Transform? target, float width, float height, float radius) => new(target, new(width, height), radius);

    internal static float CircleOf(TutorialName step) => step switch
    {
        TutorialName.StartTutorialUpgradeMarker => 88,
        TutorialName.StartTutorialHandCollectionManager => 140,
        TutorialName.NewLoginTutorialCircle => 150,
        TutorialName.StartTutorialHandCollection or TutorialName.ShopTutorial or TutorialName.EvidenceTutorial or TutorialName.HybridEvent
            or TutorialName.GoldRushTutorial or TutorialName.DailyRewardsMechanic or TutorialName.DailyChallenge => 200,
        TutorialName.EvidenceTutorial_Part_2 => 220,
        TutorialName.ManagerButtonTutorial => 250,
        TutorialName.RenovationTutorial => 300,
        TutorialName.StartTutorialUnpacking => 320,
        TutorialName.EndlessOfferTutorial => 350,
        TutorialName.IncomeBoostButton or TutorialName.EvidenceTutorial_Part_1 => 500,
        TutorialName.DailyRewardsMechanicV1 => 600,
        _ => 440,
    };
}
