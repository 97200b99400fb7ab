namespace Playhouse.Gameplay;

/// <summary>Lets the objects of a row grow as they come to the center.</summary>
public class ScrollResizingModifier : BaseScrollModifier
{
    protected float MinObjectSize { get; private set; } = 0.6f;

    protected float MaxObjectSize { get; private set; } = 1;

    public void SetObjectSize(float minSize, float maxSize) => (MinObjectSize, MaxObjectSize) = (minSize, maxSize);

    protected override void OnInitChilds() => UpdateScrollObjectsScale();

    protected override void OnUpdateContentPosition() => UpdateScrollObjectsScale();

    protected virtual void UpdateScrollObjectsScale()
    {
        foreach (var child in _childObjects)
            child.Scale = GetCurrentScaleByPosition(child.Position);
    }

    protected Vector3 GetCurrentScaleByPosition(Vector3 position)
    {
        var slots = MathF.Abs(Along(position)) / _distanceBetweenObjects;
        return Vector3.One * Calc.Clamp(MaxObjectSize - slots * MinObjectSize, MinObjectSize, MaxObjectSize);
    }
}
