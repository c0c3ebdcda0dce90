using System.Numerics;

namespace Events;

/// <summary>What Josephine can spare leaps into the trucks. Harpert reads to her meanwhile; they have just come to the part with the diamond.</summary>
sealed class DigShow() : LeapingStones(Leap.IntoTheTruck)
{
    /// <summary>Where he stands on the lot, and how high: it's her ear that he is after.</summary>
    public static readonly Vector2 Reader = new(-5, -2.1f);
    public const float Crate = .8f;

    /// <summary>She is up, so nothing gleams any more where she slept.</summary>
    protected override void OnEnable()
    {
        if (Station.IsUnlocked.CurrentValue)
            Node.Parent?.Find(QuarrySights.Bedside.Name)?.ActiveSelf = false;
    }

    protected override void Build()
    {
        if (Station.Index != 0)
            return;
        Add(Josephine.Gleam(), Lot(0, 7, -5.4f));
        var reader = Habit.Of(Miners.Harpert, "ReadMap");
        Node.Add(reader);
        reader.Transform.LocalPosition = Lot(Reader.X, Crate, Reader.Y);
        reader.Transform.Rotation = Rotations.Look(new(-Reader.X * Site.ToRoad, 0, -4));
    }
}
