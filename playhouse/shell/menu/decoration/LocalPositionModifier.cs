namespace Playhouse.Shell;

/// <summary>Moves things away from where they began, as their platform comes to the middle.</summary>
public sealed class LocalPositionModifier : OnScrollPropertyModifier
{
    internal OnScrollVectorProperty[] _vectorProperties = [];

    private Vector2[] _initialLocalPositions = [];

    protected override void OnStart() =>
        _initialLocalPositions = [.. _vectorProperties.Select(property => (Vector2)property._objectTransform.LocalPosition)];

    public override void ChangeProperty(float percentage)
    {
        for (var i = 0; i < _initialLocalPositions.Length; i++)
            _vectorProperties[i]._objectTransform.LocalPosition = _initialLocalPositions[i] + _vectorProperties[i].At(percentage);
    }
}
