using System.Numerics;

namespace Events;

/// <summary>A machine from close by. It acts out what is decided already.</summary>
public abstract class MachineStage : Component
{
    const float Distance = 46;

    readonly ModelView _view;

    /// <param name="scene">The machine's foot is in its middle.</param>
    /// <param name="pitch">Degrees from which one looks down at it.</param>
    protected MachineStage(Node scene, Lighting light, float pitch) =>
        _view = Make("machine", new ModelView(scene) { Pitch = pitch, Lighting = light, LargestDetailed = 1536, IsLively = true }).Fill();

    /// <summary>Raised while a prize is shown, with the share of it that has been seen, from 0 to 1.</summary>
    public event Action<Reward, float>? Won;

    /// <summary>The width and height of the whole machine, in metres.</summary>
    public abstract Vector2 Size { get; }

    /// <summary>Where the machine shows what it has given: money first, then gems.</summary>
    public abstract IReadOnlyList<Vector3> Scores { get; }

    /// <summary>Two corners of what a lesson speaks about: what there is to win.</summary>
    public abstract (Vector3 LowerLeft, Vector3 UpperRight) Sight { get; }

    protected MAudio Audio { get; private set; }

    void Construct(MAudio audio) => Audio = audio;

    /// <summary>Shows the machine as it is between two turns.</summary>
    public abstract void Rest();

    public abstract Task Play(MachineTurn turn, CancellationToken token);

    /// <summary>Shows that the player can't pay.</summary>
    public abstract void Refuse();

    /// <param name="foot">The foot of the machine, in units of the canvas from the middle of the picture.</param>
    /// <param name="metre">Units of the canvas for a metre.</param>
    public void Fit(Vector2 foot, float metre)
    {
        _view.Open(Rect.Size / metre, Distance);
        _view.Middle = new Vector3(-foot.X / metre, 0, 0) - Vector3.Transform(Vector3.UnitY, Rotations.Euler(_view.Pitch, 0)) * (foot.Y / metre);
    }

    /// <summary>Where a point of the machine is seen, from the middle of the picture.</summary>
    public Vector2 Seen(Vector3 point) => _view.Seen(point);

    protected void Count(Reward prize, float share) => Won?.Invoke(prize, share);

    protected override void OnCreate() => Node.Add(_view.Node);

    /// <summary>A part of the model that is made once.</summary>
    protected static Node Part(string name, Action<MeshBuilder> build, bool shadow = true) => Stages.Model($"machine {name}", build).Placed(shadow: shadow);
}
