namespace Events;

/// <summary>A crayon that lights the track. It writes, too.</summary>
static class CrayonLamp
{
    public static readonly Prop Model = new("crayon lamp", mesh => mesh
        .Crayon(0, 0, Toy.Violet, 3.4f, .26f).Ball(new(0, 3.5f, 0), new(.32f), Finish.Lamp(0xFFF0A0), 1));
}
