using System.Numerics;

namespace Engine;

/// <summary>Place, rotation and size of a node, relative to its parent and in the world.</summary>
public class Transform : IPlaced
{
    Vector3 _position;
    Quaternion _rotation = Quaternion.Identity;
    Vector3 _scale = Vector3.One;
    Matrix4x4 _world;
    bool _stale = true;

    public Node Node { get; internal set; }

    /// <summary>Rises whenever the pose in the world changes, through a parent too.</summary>
    public int Version { get; private set; }

    public virtual Vector3 LocalPosition
    {
        get => _position;
        set
        {
            if (_position == value)
                return;
            _position = value;
            Invalidate();
        }
    }

    public Quaternion LocalRotation
    {
        get => _rotation;
        set
        {
            if (_rotation == value)
                return;
            _rotation = value;
            Invalidate();
        }
    }

    /// <summary>May be negative on an axis, which mirrors.</summary>
    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            if (_scale == value)
                return;
            _scale = value;
            Invalidate();
        }
    }

    public Matrix4x4 LocalMatrix =>
        Matrix4x4.CreateScale(LocalScale) * Matrix4x4.CreateFromQuaternion(LocalRotation) * Matrix4x4.CreateTranslation(LocalPosition);

    public Matrix4x4 WorldMatrix
    {
        get
        {
            if (!_stale)
                return _world;
            _world = Parent is { } parent ? LocalMatrix * parent.WorldMatrix : LocalMatrix;
            _stale = false;
            return _world;
        }
        set
        {
            var local = value;
            if (Parent is { } parent && Matrix4x4.Invert(parent.WorldMatrix, out var inverse))
                local = value * inverse;
            if (!Matrix4x4.Decompose(local, out var scale, out var rotation, out var position))
                return;
            (LocalPosition, LocalRotation, LocalScale) = (position, rotation, scale);
        }
    }

    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = Parent is { } parent ? parent.ToLocal(value) : value;
    }

    public Quaternion Rotation
    {
        get => Parent is { } parent ? Quaternion.Normalize(parent.Rotation * LocalRotation) : LocalRotation;
        set => LocalRotation = Parent is { } parent ? Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value) : value;
    }

    /// <summary>The product of all scales from the root down.</summary>
    public Vector3 Scale => Parent is { } parent ? LocalScale * parent.Scale : LocalScale;

    public Vector3 Forward => Vector3.Transform(-Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    internal Resting<Vector3> RestingScale => field ??= new(() => LocalScale, scale => LocalScale = scale, Vector3.Add);
    internal Resting<Vector3> RestingPosition => field ??= MakeRestingPosition();
    internal Resting<Quaternion> RestingRotation => field ??= new(() => LocalRotation, rotation => LocalRotation = rotation, Quaternion.Multiply);

    Transform IPlaced.Transform => this;
    Transform? Parent => Node?.Parent?.Transform;

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, WorldMatrix);

    public Vector3 ToLocal(Vector3 world) =>
        Matrix4x4.Invert(WorldMatrix, out var inverse) ? Vector3.Transform(world, inverse) : Vector3.Zero;

    public void SetPose(Vector3 position, Quaternion rotation) => (Position, Rotation) = (position, rotation);

    /// <summary>Under a parent without extent on an axis, the scale there stays as it is.</summary>
    internal void SetPose(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        SetPose(position, rotation);
        var (local, parent) = (LocalScale, Parent?.Scale ?? Vector3.One);
        for (var axis = 0; axis < 3; axis++)
            if (parent[axis] != 0)
                local[axis] = scale[axis] / parent[axis];
        LocalScale = local;
    }

    private protected virtual Resting<Vector3> MakeRestingPosition() => new(() => LocalPosition, position => LocalPosition = position, Vector3.Add);

    /// <summary>Reading a pose reads those above it too, so that below a stale pose all are stale.</summary>
    private protected virtual bool IsStale => _stale;

    private protected virtual void MarkStale() => _stale = true;

    internal void Invalidate()
    {
        if (IsStale)
            return;
        MarkStale();
        Version++;
        for (int i = 0, count = Node.Children.Count; i < count; i++)
            Node.Children[i].Transform.Invalidate();
    }
}
