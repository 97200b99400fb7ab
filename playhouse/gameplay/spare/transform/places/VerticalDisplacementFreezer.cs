namespace Playhouse.Gameplay;

/// <summary>Lets its object move left and right only.</summary>
public sealed class VerticalDisplacementFreezer : Component, IPositionSetter
{
    private float _initPositionY;

    protected override void OnWake() => _initPositionY = Transform.Position.Y;

    public void SetPosition(Vector2 position) => Transform.Position = (position.X, _initPositionY);
}
