using System.Numerics;

namespace Events;

/// <summary>The fair above or beside a festival's ladder. With each step, something new stands there, or somebody comes.</summary>
public abstract class FestivalStage : Component
{
    const float Distance = 25;

    /// <summary>The camera's height, in metres: low enough for sky behind the fair in any window.</summary>
    const float Eye = 1.3f;

    /// <summary>Canvas units of a metre where people stand, in a portrait window.</summary>
    const float Metre = 220;

    /// <summary>How many metres must be visible above the ground for things in the air; in lower windows, the title would cover them.</summary>
    const float Airspace = 5.2f;

    readonly ModelView _view;
    readonly Node _air;
    readonly IReadOnlyList<(int Step, Node Thing)> _growth;

    /// <param name="scene">What is there from the start.</param>
    /// <param name="air">What flies over the fair, where a window is high enough.</param>
    /// <param name="growth">What comes with which step.</param>
    protected FestivalStage(Lighting light, Node scene, Node air, params IReadOnlyList<(int Step, Node Thing)> growth)
    {
        (_growth, _air) = (growth, air);
        scene.Add(air);
        scene.Add([.. growth.Select(grown => grown.Thing)]);
        _view = Make("view", new ModelView(scene) { Lighting = light, LargestDetailed = 1536, IsLively = true }).Fill();
        _view.Node.Add(new LampsOnStage(_view));
    }

    /// <summary>The picture behind the stage.</summary>
    protected abstract Sprite Sky { get; }

    /// <summary>Shows all that has come up to a step, without animation.</summary>
    public void Show(int steps)
    {
        foreach (var (step, thing) in _growth)
            thing.ActiveSelf = step <= steps;
    }

    /// <summary>A step was reached: new things pop up, and everybody cheers.</summary>
    /// <returns>Whether anything is new.</returns>
    public bool Grow(int steps)
    {
        var grown = _growth.Where(grown => grown.Step <= steps && !grown.Thing.ActiveSelf).Select(grown => grown.Thing).ToArray();
        foreach (var thing in grown)
        {
            thing.ActiveSelf = true;
            thing.ScaleTo(thing.Transform.LocalScale.X, .5f).From(Vector3.Zero).Ease(Ease.OutBack).Unscaled();
        }
        Cheer();
        return grown is not [];
    }

    /// <summary>Reacts to a coin that the player has spent here.</summary>
    public abstract void Feed();

    protected abstract void Cheer();

    /// <param name="scale">The size of things against a portrait window.</param>
    /// <param name="foot">The distance from the lower edge to the ground.</param>
    public void Fit(float scale, float foot)
    {
        var metres = Rect.Size / (Metre * scale);
        _air.ActiveSelf = metres.Y - foot / (Metre * scale) > Airspace;
        _view.Open(metres, Distance);
        _view.Middle = new(0, metres.Y / 2 - foot / (Metre * scale), 0);
        _view.Pitch = float.RadiansToDegrees(MathF.Asin((Eye - _view.Middle.Y) / Distance));
    }

    protected override void OnCreate() => Node.Add(new Kit().Surface(Sky).Fill().Node, _view.Node);

    protected static Node Part(string name, Action<MeshBuilder> build) => Stages.Model($"festival {name}", build).Placed();
}
