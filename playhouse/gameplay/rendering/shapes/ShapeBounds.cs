/*
 * Caches the borders that a subclass measures, so later moves of the object don't show until
 * InitializeShapeBounds runs again.
 */
namespace Playhouse.Gameplay;

/// <summary>Measures a rectangle when first asked, and then only when told to.</summary>
public abstract class ShapeBounds : Component, IObjectShapeBounds
{
    private ShapeBorderPositionValues? _shapeBorderPositionValues;

    public void InitializeShapeBounds()
    {
        var bounds = Measure();
        _shapeBorderPositionValues = new ShapeBorderPositionValues(bounds.Min.X, bounds.Min.Y, bounds.Max.X, bounds.Max.Y);
    }

    public ShapeBorderPositionValues GetValue()
    {
        // Borders stored by an earlier InitializeShapeBounds call are returned as they are,
        // without measuring.
        if (_shapeBorderPositionValues == null)
            InitializeShapeBounds();
        return _shapeBorderPositionValues!;
    }

    protected abstract Bounds Measure();
}
