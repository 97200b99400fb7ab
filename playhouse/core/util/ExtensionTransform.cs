/*
 * Sets positions and angles of a transform coordinate by coordinate, and copies children from one
 * object to another. The setters read the whole vector, exchange the part that is meant and assign
 * the result, because changing a coordinate of a copied vector alone wouldn't reach the transform.
 * SetPositionX with 4 turns (1, 2, 3) into (4, 2, 3).
 */
namespace Playhouse.Core;

/// <summary>Changes single coordinates and keeps the others. Without "Local", those of the world are meant.</summary>
public static class ExtensionTransform
{
    public static void SetPositionX(this Transform transform, float x) => transform.Position = transform.Position.WithX(x);
    public static void SetPositionY(this Transform transform, float y) => transform.Position = transform.Position.WithY(y);
    public static void SetPositionZ(this Transform transform, float z) => transform.Position = transform.Position.WithZ(z);
    public static void SetPositionXY(this Transform transform, float x, float y) => transform.Position = (x, y, transform.Position.Z);
    /// <summary>
    /// The Z of the vector is ignored and the transform keeps its own; SetLocalPositionXY does the
    /// same.
    /// </summary>
    public static void SetPositionXY(this Transform transform, Vector3 v) => transform.SetPositionXY(v.X, v.Y);
    public static void SetPositionXYZ(this Transform transform, float x, float y, float z) => transform.Position = (x, y, z);

    public static void SetLocalPositionX(this Transform transform, float x) => transform.LocalPosition = transform.LocalPosition.WithX(x);
    public static void SetLocalPositionY(this Transform transform, float y) => transform.LocalPosition = transform.LocalPosition.WithY(y);
    public static void SetLocalPositionZ(this Transform transform, float z) => transform.LocalPosition = transform.LocalPosition.WithZ(z);
    public static void SetLocalPositionXY(this Transform transform, float x, float y) =>
        transform.LocalPosition = (x, y, transform.LocalPosition.Z);
    public static void SetLocalPositionXY(this Transform transform, Vector3 v) => transform.SetLocalPositionXY(v.X, v.Y);
    public static void SetLocalPositionXYZ(this Transform transform, float x, float y, float z) => transform.LocalPosition = (x, y, z);
    public static void SetLocalPositionXYZ(this Transform transform, Vector3 v) => transform.LocalPosition = v;

    /// <summary>
    /// Turns it in the plane of the screen when the view is along Z; the angles about X and Y stay
    /// as they are.
    /// </summary>
    public static void SetAngleZ(this Transform transform, float z) => transform.Angles = transform.Angles.WithZ(z);
    public static void SetRotationZ(this Transform transform, float z) => transform.SetAngleZ(z);
    /// <summary>
    /// Replaces all three angles, unlike SetRotationZ.
    /// </summary>
    public static void SetRotationXYZ(this Transform transform, Vector3 v) => transform.Angles = v;

    /// <summary>The frontmost; there must be one.</summary>
    public static SceneObject GetLastChildObject(this Transform transform) => transform.Children[^1].SceneObject;

    /// <summary>Copies everything that lies directly below another object.</summary>
    /// <param name="enable">Switches copies of inactive ones on.</param>
    public static void AddChildrenOf(this Transform parent, Transform source, bool enable)
    {
        // Goes through a snapshot, because the copies become children of the parent: if parent and
        // source are the same, the list would grow during the loop.
        foreach (var child in source.Children.ToArray())
        {
            var copy = child.SceneObject.Copy(parent.SceneObject);
            // Without enable, a copy's own state is left alone; false never switches one off.
            if (enable)
                copy.Active = true;
        }
    }
}
