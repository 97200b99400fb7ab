namespace Playhouse.Gameplay;

/// <summary>Knows the rectangle that an object covers in the world.</summary>
public interface IObjectShapeBounds : IValueGetter<ShapeBorderPositionValues>
{
    /// <summary>Measures it anew.</summary>
    void InitializeShapeBounds();
}
