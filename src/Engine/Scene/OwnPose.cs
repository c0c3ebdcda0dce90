using System.Numerics;

namespace Engine;

/// <summary>What a transform was set to, whatever its parents make of it.</summary>
readonly struct OwnPose
{
    readonly Vector3 _position, _scale;
    readonly Quaternion _rotation;
    readonly Vector2 _anchorMin, _anchorMax, _pivot, _anchoredPosition, _sizeDelta;

    public OwnPose(Transform transform)
    {
        (_position, _rotation, _scale) = (transform.LocalPosition, transform.LocalRotation, transform.LocalScale);
        if (transform is Rect rect)
            (_anchorMin, _anchorMax, _pivot, _anchoredPosition, _sizeDelta) =
                (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.AnchoredPosition, rect.SizeDelta);
    }

    public void Restore(Transform transform)
    {
        (transform.LocalPosition, transform.LocalRotation, transform.LocalScale) = (_position, _rotation, _scale);
        if (transform is Rect rect)
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.AnchoredPosition, rect.SizeDelta) =
                (_anchorMin, _anchorMax, _pivot, _anchoredPosition, _sizeDelta);
    }
}
