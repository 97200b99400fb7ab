namespace Playhouse.Shell;

/// <summary>A thing's offset or scale while its platform is far from the middle (min), and in it (max).</summary>
public sealed record OnScrollVectorProperty(Transform _objectTransform, Vector2 _minValue, Vector2 _maxValue)
{
    public Vector2 At(float percentage) => Calc.Lerp(_minValue, _maxValue, percentage);
}
