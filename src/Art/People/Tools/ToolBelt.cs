using System.Numerics;

namespace Art;

/// <summary>Puts into a person's hands what their work needs, and takes it away again.</summary>
public sealed class ToolBelt : Component
{
    /// <summary>From the wrist to the middle of the fist.</summary>
    const float Grip = .055f;

    /// <summary>The states of the animator in which people carry, hold or eat something.</summary>
    const string Carrying = "Carry", Holding = "Hold", Eating = "EatPie";

    /// <summary>Somebody who has drawn a gun aims with it, and not with the rifle of a shooting range.</summary>
    const string Drawn = "ShotGunOut", Aiming = "Aim";

    readonly MeshRenderer _renderer = new() { Material = SignPainter.Material, Moves = true };
    Animator? _animator;
    Transform? _left, _right, _forearm;
    Tool? _tool;
    string? _state;

    /// <summary>What the person carries with both hands, or eats. Its middle lies between the hands. None: a crate, or a pie.</summary>
    public Mesh? Burden
    {
        get;
        set
        {
            if (field == value)
                return;
            // Looked at again, also by somebody who already carries something.
            (field, _state) = (value, null);
        }
    }

    protected override void OnCreate()
    {
        _animator = Get<Animator>();
        (_left, _right, _forearm) = (Find(Physique.Hand(-1)), Find(Physique.Hand(1)), Find(Physique.Elbow(1)));
        Node.Add(new Node("tool") { _renderer });
    }

    protected override void OnLateUpdate()
    {
        if (_animator is null || _left is null || _right is null || _forearm is null)
            return;
        if (!ReferenceEquals(_state, _animator.StateOf()))
        {
            _tool = Tool.For(_state is Drawn && _animator.StateOf() is Aiming ? Drawn : _animator.StateOf());
            _state = _animator.StateOf();
            _renderer.Mesh = _state is Carrying or Holding or Eating && Burden is not null ? Burden : _tool?.Mesh;
        }
        if (_tool is null)
            return;
        var fist = new Vector3(0, -Grip, 0);
        if (_tool.IsBetweenHands)
            PutLevel((_left.ToWorld(fist) + _right.ToWorld(fist)) / 2);
        else if (_tool.IsLevel)
            PutLevel(_right.ToWorld(fist));
        else
            _renderer.Transform.SetPose(_right.ToWorld(fist), Transform.Rotation * Held(_forearm) * _right.LocalRotation);
    }

    void PutLevel(Vector3 place) => _renderer.Transform.SetPose(place, Transform.Rotation);

    Transform? Find(string joint) => Node.Find(joint)?.Transform;

    /// <summary>A held thing swings in the direction in which the person looks, however the elbow stands out.</summary>
    Quaternion Held(Transform forearm)
    {
        var down = Vector3.Transform(-Vector3.UnitY, Quaternion.Conjugate(Transform.Rotation) * forearm.Rotation);
        var ahead = new Vector3(0, -down.Z, down.Y);
        return Rotations.Look(ahead.LengthSquared() < .01f ? Vector3.UnitY : ahead - down * Vector3.Dot(ahead, down), -down);
    }
}
