namespace Art;

// What the law does with hats, and what hats do to people.
partial class Move
{
    /// <summary>A lens goes along the brim of whatever is suspected.</summary>
    public static readonly Clip Inspect = Loop("inspect", 4.2f, (0, Closer(0, 0)), (1.6f, Closer(.07f, 5)), (2.4f, Closer(.07f, 3)), (3.6f, Closer(-.03f, -3)));

    static Stance Closer(float along, float turn) => Stand with
    {
        Body = new(0, -.02f, 0), Chest = new(8, -4 + turn, -5), Head = new(-4, -14 + turn, -7),
        RightHand = new(-.02f - along, .7f + along * .3f, .27f), RightFist = (1, 1), LeftHand = OnHip, Elbows = (1.1f, .3f),
    };

    /// <summary>Underlines something on a clipboard, and again, more firmly.</summary>
    public static readonly Clip Underline = Loop("underline", 1.9f,
        (0, Form(0, 10)), (.35f, Form(.13f, 13)), (.5f, Form(.13f, 12)), (.75f, Form(0, 12)), (1.05f, Form(.13f, 14)), (1.3f, Form(.1f, 4)));

    /// <param name="stroke">Metres that the pen has got to.</param>
    static Stance Form(float stroke, float bow) => Stand with
    {
        Head = new(bow, -5, 3), LeftHand = new(-.05f, .24f, .27f), LeftFist = (.8f, .8f),
        RightHand = new(-.1f - stroke, .3f + stroke * .1f, .28f), RightFist = (1, .6f), Elbows = (.15f, .35f),
    };

    public static readonly Clip TakeNotes = Loop("take notes", 1.3f, (0, Page(0, 14)), (.25f, Page(.03f, 15)), (.45f, Page(0, 14)), (.65f, Page(.04f, 16)), (.9f, Page(.01f, 12)));

    static Stance Page(float stroke, float bow) => Stand with
    {
        Head = new(bow, 4, 0), LeftHand = new(-.11f, .34f, .24f), LeftFist = (.7f, .7f),
        RightHand = new(-.13f - stroke, .4f + stroke, .24f), RightFist = (.9f, .5f), Elbows = (.15f, .3f),
    };

    /// <summary>Squeezes something, and listens to it.</summary>
    public static readonly Clip Wring = Loop("wring", 2.6f,
        (0, Squeeze(0, 6, 0)), (.2f, Squeeze(.045f, 10, 2)), (.4f, Squeeze(0, 6, -2)), (.6f, Squeeze(.045f, 10, 2)), (.9f, Squeeze(0, 4, 0)),
        (1.25f, Squeeze(.01f, -2, 20) with { LeftHand = new(-.07f, .5f, .25f), RightHand = new(-.07f, .5f, .25f) }),
        (2.1f, Squeeze(.01f, -2, 22) with { LeftHand = new(-.07f, .5f, .25f), RightHand = new(-.07f, .5f, .25f) }));

    static Stance Squeeze(float tight, float bow, float lean) => Stand with
    {
        Chest = new(bow * .5f, 0, 0), Head = new(bow, 0, lean), LeftHand = new(-.07f - tight, .3f, .28f), RightHand = new(-.07f - tight, .3f, .28f),
        LeftFist = (1, 1), RightFist = (1, 1), Elbows = (.7f, .7f),
    };

    /// <summary>Eats a pie as others eat popcorn at the movies.</summary>
    public static readonly Clip EatPie = Loop("eat pie", 2.8f, (0, Bite(0, 3)), (.7f, Bite(.3f, -3)), (1.2f, Bite(.28f, 0)), (1.8f, Bite(0, 2)));

    static Stance Bite(float up, float bow) => Stand with
    {
        Head = new(bow, 0, 3), RightHand = new(-.02f, .28f, .27f), RightFist = (.5f, .5f),
        LeftHand = new(-.12f - up * .25f, .3f + up, .25f), LeftFist = (.9f, .5f), Elbows = (.3f, .15f),
    };
}
