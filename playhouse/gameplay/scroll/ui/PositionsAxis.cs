namespace Playhouse.Gameplay;

/// <summary>Lets the same code serve rows and columns.</summary>
public static class PositionsAxis
{
    /// <summary>The coordinate along which it scrolls, to read or to write.</summary>
    public static ref float GetAxisProp(ref Vector2 position, ScrollType type) =>
        ref type == ScrollType.Horizontal ? ref position.X : ref position.Y;

    /// <inheritdoc cref="GetAxisProp(ref Vector2, ScrollType)"/>
    public static ref float GetAxisProp(ref Vector3 position, ScrollType type) =>
        ref type == ScrollType.Horizontal ? ref position.X : ref position.Y;

    /// <summary>The way from a target to the content, both points of the world, as the parent measures it.</summary>
    public static Vector2 GetInverseDistance(Transform parentContent, Vector2 target, Vector2 content) =>
        parentContent.ToLocal(content) - parentContent.ToLocal(target);
}
