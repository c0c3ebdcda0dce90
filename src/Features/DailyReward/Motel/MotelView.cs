using System.Numerics;
using static Features.MotelPlan;

namespace Features;

/// <summary>The motel, and on its doors what each day gives. A long page can be scrolled; the camera rides along.</summary>
sealed class MotelView(ModelView camera, ScrollView scroll, MotelPlan plan, IReadOnlyList<MotelDoor> doors) : Component
{
    /// <summary>How much of the ground is in the picture.</summary>
    internal const float Sunk = .36f;

    public MotelDoor DoorOf(int day) => doors[Math.Clamp(day, plan.Page.FirstDay, plan.Page.LastDay) - plan.Page.FirstDay];

    public void Show(int today, bool isClaimed)
    {
        foreach (var door in doors)
            door.State = door.Day < today || door.Day == today && isClaimed ? DoorState.Got : door.Day == today ? DoorState.Current : DoorState.Locked;
    }

    /// <summary>Brings the floor of a day into the middle.</summary>
    public void Focus(int day)
    {
        Runtime.Current.Ui.LayOut(Rect);
        var below = (plan.DoorOf(day).Y - FloorHeight + Sunk) * Scale;
        scroll.Offset = scroll.Offset with { Y = Math.Clamp(scroll.Range.Y - below, 0, scroll.Range.Y) };
    }

    protected override void OnCreate() => scroll.Changed += Follow;
    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        scroll.Content.Height = (plan.Height + Sunk) * Scale;
        Follow();
    }

    void Follow()
    {
        var bottom = (scroll.Range.Y - scroll.Offset.Y) / Scale - Sunk;
        // Shadows are only whole near the ground. So the house sinks as the camera climbs, in steps that leave nothing below the ground in sight.
        var sunk = MathF.Floor(bottom / .8f) * .8f;
        camera.Model.Transform.LocalPosition = new(0, -sunk, 0);
        camera.Width = camera.Rect.Width / Scale;
        camera.Middle = new(0, camera.Rect.Height / 2 / Scale + bottom - sunk, 0);
    }
}

static class Motels
{
    /// <summary>Without the shade below things: it would change whenever the house sinks.</summary>
    static readonly Lighting Morning = Lighting.Display with
    {
        ToSun = new(-.45f, .42f, 1), Sun = new Vector3(1, .88f, .7f) * 2.9f, Sky = new Vector3(.62f, .74f, 1) * .85f, Bounce = new Vector3(1, .72f, .6f) * .55f,
        Surfaces = new(.92f), ContactShadows = false,
    };

    public static MotelView Motel(this Kit kit, DailyRewardService daily, Portraits pictures)
    {
        var plan = Of(daily.Page);
        var model = MotelModel.House(plan);
        var doors = plan.Rooms.Select(Room).ToList();
        foreach (var place in plan.SpareDoors)
        {
            var machine = MotelModel.IceMachine.Standing();
            machine.Transform.LocalPosition = new(place, -1);
            model.Add(machine);
        }
        if (plan.Page.IsFirstWeek)
            doors.Add(Make("booth", new BoothDoor("manager_epic_entertainment", daily.RewardOf(DailyPage.Week), Bella(model))).At(Corner.Bottom, 0, MotelView.Sunk * Scale));

        var content = Node.Ui("doors").Sized(1320, 100).At(Corner.Top).With([.. doors.Select(door => door.Node)]);
        var scroll = Make("rooms", new ScrollView { Content = content.Rect }).Fill().With(content);
        // The list can be dragged by the walls too, and its doors aren't seen above the roof.
        scroll.Node.Add(new Image { Color = Color.Clear });
        scroll.Node.Add(new Mask());
        var camera = Make("camera", new ModelView(model) { Pitch = 5, FieldOfView = 9, Lighting = Morning, Detail = 1 }).Fill();
        return Make("motel", new MotelView(camera, scroll, plan, doors)).With(camera, scroll);

        MotelDoor Room(int day)
        {
            var (place, frame, reward) = (plan.DoorOf(day), new Node("door frame"), daily.RewardOf(day));
            frame.Transform.LocalPosition = new(place, -.88f);
            model.Add(frame);
            var door = new RoomDoor(day, reward, daily.IsSpecial(day), pictures.Of(reward), frame);
            return Make($"day {day}", door).At(Corner.Bottom, place.X * Scale, (place.Y + MotelView.Sunk) * Scale);
        }
    }

    static Node Bella(Node motel)
    {
        var bella = People.MakeCloseUp(ManagerLooks.All["manager_epic_entertainment"]);
        bella.Transform.SetPose(new(-3.15f, -.36f, -.62f), Rotations.Yaw(172));
        bella.Transform.LocalScale = new(1.88f);
        bella.Require<FaceEmotionController>().SetEmotionImmediate(Mood.Happy.Id);
        motel.Add(MotelModel.Booth.Standing(), bella);
        return bella;
    }
}
