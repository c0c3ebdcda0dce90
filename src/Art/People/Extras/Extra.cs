namespace Art;

/// <summary>What else belongs to a face: beards, glasses, jewels.</summary>
public static partial class Extra
{
    static readonly Finish Gold = Finish.Satin(0xFFCB3A);

    static Finish Strands(PersonLook look) => look.HairColor with { Surface = Surface.Hair };
}
