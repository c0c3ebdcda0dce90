namespace Events;

/// <summary>What is special about the end of an event's race.</summary>
/// <param name="Case">The picture of what the winner's prize lies in.</param>
/// <param name="OnHead">What the second host wears on his head, since he needs both hands to applaud.</param>
sealed record Finale(Sprite Case, Prop? OnHead = null)
{
    /// <summary>What the second host stands in.</summary>
    public Prop? Below { get; init; }

    /// <summary>Dresses the second host, who keeps his usual face.</summary>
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
    /// <summary>Puts something on top of a person's hat or hair.</summary>
    public static void Carry(this Node person, Node thing)
    {
        var head = person.Find(Physique.Head)!;
        var top = head.All<MeshRenderer>().Max(part => part.Bounds.Max.Y) - head.Transform.Position.Y;
        head.Add(thing);
        thing.At(0, top / person.Transform.LocalScale.Y - .06f);
    }
}
