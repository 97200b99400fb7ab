namespace Playhouse.Games.Cars;

/// <summary>A platform that sinks out of sight to fetch the next part.</summary>
public abstract class SinkingPlatform : Component
{
    /// <summary>How far down it is out of sight.</summary>
    internal float _depth = 5;

    private const float MoveSeconds = 0.75f;

    private float _platformStartYPosition;

    protected override void OnWake() => _platformStartYPosition = Transform.LocalPosition.Y;

    public void PopIn(Action? onComplete = null) => MoveTo(_platformStartYPosition - _depth, onComplete);

    public void PopUp(Action? onComplete = null) => MoveTo(_platformStartYPosition, onComplete);

    /// <summary>A part that already lies on the platform, unseen, comes up with it. Until it has arrived, no finger feels it.</summary>
    private protected void Bring(SceneObject part)
    {
        var collider = part.Get<Collider>()!;
        collider.Enabled = part.Active = false;
        PopIn(() =>
        {
            part.Active = true;
            PopUp(() => collider.Enabled = true);
        });
    }

    private void MoveTo(float y, Action? onComplete)
    {
        Tweens.Kill(Transform);
        Transform.MoveLocalYTo(y, MoveSeconds).OnDone(onComplete);
    }
}
