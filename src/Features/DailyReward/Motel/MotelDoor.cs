using System.Numerics;

namespace Features;

enum DoorState { None, Locked, Current, Got }

/// <summary>The door of a day. Its origin is the middle of the doorstep.</summary>
abstract class MotelDoor(int day) : Component
{
    protected static readonly Kit Kit = new();

    public int Day => day;

    /// <summary>Whether the gift is still to come, stands in the open door today, or was taken. Then a check hangs there.</summary>
    public DoorState State
    {
        get;
        set
        {
            if (field == value)
                return;
            var wasCurrent = field == DoorState.Current;
            field = value;
            Node.DestroyChildren();
            Show(value);
            if (value == DoorState.Got)
                Check(isNew: wasCurrent);
        }
    }

    /// <summary>Where the gift is seen.</summary>
    public virtual Node Room => Node;

    /// <summary>Opens the door when the player first sees that its day has come.</summary>
    public abstract void Open();

    protected abstract void Show(DoorState state);

    /// <summary>Where the check hangs, in metres from the doorstep.</summary>
    protected abstract Vector2 CheckPlace { get; }

    /// <summary>Places a part, in metres from the doorstep.</summary>
    protected T Put<T>(T part, float x, float y) where T : IPlaced
    {
        this.With(part.At(Corner.Bottom, Corner.Center, x * MotelPlan.Scale, y * MotelPlan.Scale).Transform.Node);
        return part;
    }

    protected void PutPlate(float x, float y, bool isSpecial = false)
    {
        Put(Kit.Surface(Surfaces.Panel(Tones.Navy, 25, width: 5, shadow: false)).Sized(168, 50), x, y)
            .With(Kit.Text("daily_day", Letters.Outlined(36), day).Fill(new(8, 2)));
        if (isSpecial)
            Put(Kit.Icon(Icon.Star, 66), x - .78f, y + .04f);
    }

    protected void PutToday(float x, float y) => Put(Kit.Ribbon("daily_today", new(0xFF6A5C, 0xD92B3A), 0x8A1018, 246, 76), x, y);

    void Check(bool isNew)
    {
        var check = Put(Kit.Icon(Icon.Done, 124), CheckPlace.X, CheckPlace.Y);
        if (isNew)
            check.ScaleTo(1, .4f).From(new Vector3(.2f)).Delay(.2).Ease(Ease.OutBackBy(2.5)).Unscaled();
    }
}
