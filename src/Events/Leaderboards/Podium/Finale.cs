namespace Events;

/// <summary>How a race ends at its place.</summary>
/// <param name="Case">The winner's prize lies in it.</param>
/// <param name="OnHead">What the second host has there. Everybody needs both hands to applaud.</param>
sealed record Finale(Sprite Case, Prop? OnHead = null)
{
    /// <summary>What he stands in.</summary>
    public Prop? Below { get; init; }

    /// <summary>He bears it with his own face.</summary>
    public void Befall(Node person, PersonLook look)
    {
        if (OnHead is null)
            return;
        person.Require<FaceEmotionController>().SetEmotionImmediate(look.Mood.Id);
        person.Carry(OnHead.Moving());
        if (Below is not null)
            person.Add(Below.Standing());
    }
}

static class Heads
{
    /// <summary>Puts something on top of whatever somebody wears.</summary>
    public static void Carry(this Node person, Node thing)
    {
        var head = person.Find(Physique.Head)!;
        var top = head.All<MeshRenderer>().Max(part => part.Bounds.Max.Y) - head.Transform.Position.Y;
        head.Add(thing);
        thing.At(0, top / person.Transform.LocalScale.Y - .06f);
    }
}
