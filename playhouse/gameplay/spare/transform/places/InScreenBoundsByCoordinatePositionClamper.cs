namespace Playhouse.Gameplay;

/// <summary>Brings its object back on its line, then back on the screen, wherever it was asked to go.</summary>
public sealed class InScreenBoundsByCoordinatePositionClamper : Component, IPositionSetter
{
    internal IPositionSetter _coordinateFreezer = null!;
    internal IPositionSetter _inScreenClamper = null!;

    public void SetPosition(Vector2 position)
    {
        _coordinateFreezer.SetPosition(Transform.Position);
        _inScreenClamper.SetPosition(Transform.Position);
    }
}
