namespace Playhouse.Gameplay;

/// <summary>Measures a rectangle when first asked, and then only when told to.</summary>
public abstract class ShapeBounds : Component, IObjectShapeBounds
{
    /// <summary>Units on each side that belong to it as well, so that things placed by it keep apart.</summary>
    internal float _margin;

    private ShapeBorderPositionValues? _shapeBorderPositionValues;

    public void InitializeShapeBounds()
    {
        var bounds = Measure();
        _shapeBorderPositionValues = new ShapeBorderPositionValues(
            bounds.Min.X - _margin, bounds.Min.Y - _margin, bounds.Max.X + _margin, bounds.Max.Y + _margin);
    }

    public ShapeBorderPositionValues GetValue()
    {
        if (_shapeBorderPositionValues == null)
            InitializeShapeBounds();
        return _shapeBorderPositionValues!;
    }

    protected abstract Bounds Measure();
}
