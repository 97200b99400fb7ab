namespace Playhouse.Gameplay;

/// <summary>Lets its object move up and down only.</summary>
public sealed class HorizontalDisplacementFreezer : Component, IPositionSetter
{
    private float _initPositionX;

    protected override void OnWake() => _initPositionX = Transform.Position.X;

    public void SetPosition(Vector2 position) => Transform.Position = (_initPositionX, position.Y);
}
