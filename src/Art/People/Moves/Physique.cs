using System.Numerics;

namespace Art;

/// <summary>The joints of a person, and their measures in metres. People look to -z; their right hand is at +x.</summary>
static class Physique
{
    /// <summary>People look right a little larger than the cars they step out of.</summary>
    public const float Scale = 1.28f;

    public const float HeadHeight = .65f;
    public const float UpperArm = .215f, Forearm = .205f, Thigh = .205f, Shin = .205f;

    /// <summary>From the ground to the hips, and from there to the waist.</summary>
    public const float Hips = .47f, Waist = .02f;

    /// <summary>The ankle's height, and how far the foot touches the ground before and behind it.</summary>
    public const float Ankle = Hips - Thigh - Shin, Ball = .11f, Heel = .08f;

    public const string Body = "body", Chest = "chest", Head = "head";

    /// <summary>Left and right, by their side of the x axis.</summary>
    public static readonly int[] Sides = [-1, 1];

    public static readonly Rig Rig = new(
    [
        Body, Chest, Head,
        .. Sides.SelectMany(side => new[] { Arm(side), Elbow(side), Hand(side), Fingers(side), Pointer(side), Leg(side), Knee(side), Foot(side) }),
    ]);

    public static string Arm(int side) => Name(side, "arm");
    public static string Elbow(int side) => Name(side, "elbow");
    public static string Hand(int side) => Name(side, "hand");
    public static string Fingers(int side) => Name(side, "fingers");
    public static string Pointer(int side) => Name(side, "pointer");
    public static string Leg(int side) => Name(side, "leg");
    public static string Knee(int side) => Name(side, "knee");
    public static string Foot(int side) => Name(side, "foot");

    public static Vector3 Hip(int side) => new(side * .125f, 0, 0);

    static string Name(int side, string joint) => (side < 0 ? "left " : "right ") + joint;
}
