using System.Numerics;

namespace Events;

/// <summary>Small stones leap from Josephine, the largest one, into the trucks. Harpert reads to her meanwhile; they have just come to the part with the diamond.</summary>
sealed class DigShow() : LeapingStones(Leap.IntoTheTruck)
{
    /// <summary>Where Harpert stands on the lot, and on how high a crate, so that he is near her ear.</summary>
    public static readonly Vector2 Reader = new(-5, -2.1f);
    public const float Crate = .8f;

    /// <summary>Once the excavation is open, Josephine is up, and nothing gleams where she slept.</summary>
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
