using System.Numerics;

namespace Features;

/// <summary>Where everything is in the motel that has a door for each day. Measures are metres, from the middle of its foot.</summary>
/// <param name="Floors">Of rooms.</param>
/// <param name="Foot">On what height the rooms begin: above the booth of a fortune teller, or on the ground.</param>
sealed record MotelPlan(DailyPage Page, int Floors, float Foot)
{
    public const int DoorsInRow = 3;
    public const float RoomWidth = 3.3f, FloorHeight = 3.45f, Lobby = 3.5f;

    /// <summary>Canvas units for a metre.</summary>
    public const float Scale = 1320 / 10.6f;

    /// <summary>The first week ends at the booth, where somebody waits in person.</summary>
    public static MotelPlan Of(DailyPage page) => page.IsFirstWeek
        ? new(page, 2, Lobby)
        : new(page, (page.LastDay - page.FirstDay + DoorsInRow) / DoorsInRow, 0);

    public float Height => Foot + Floors * FloorHeight;

    /// <summary>How much of the house is seen at once.</summary>
    public const float SeenHeight = Lobby + 2 * FloorHeight;

    /// <summary>The days with a room of their own.</summary>
    public IEnumerable<int> Rooms => Enumerable.Range(Page.FirstDay, Page.LastDay - Page.FirstDay + (Page.IsFirstWeek ? 0 : 1));

    /// <summary>The doorsteps of the last floor that no day needs.</summary>
    public IEnumerable<Vector2> SpareDoors => Page.IsFirstWeek ? [] : Enumerable.Range(Page.LastDay + 1, Floors * DoorsInRow - Rooms.Count()).Select(DoorOf);

    /// <summary>The middle of a doorstep. Days go from left to right and from the top down.</summary>
    public Vector2 DoorOf(int day)
    {
        var place = day - Page.FirstDay;
        return new((place % DoorsInRow - 1) * RoomWidth, Foot + (Floors - 1 - place / DoorsInRow) * FloorHeight);
    }
}
