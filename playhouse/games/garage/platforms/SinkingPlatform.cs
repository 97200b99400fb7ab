namespace Playhouse.Games.Garage;

/// <summary>
/// A platform that sinks out of sight to fetch the next part. Its <see cref="Sound"/> tells that something new comes. Platforms that
/// bring something at the same moment are heard as one, since equal sounds would add up to one far louder than all others.
/// </summary>
public abstract class SinkingPlatform : Component
{
    /// <summary>How far down it is out of sight.</summary>
    internal float _depth = 5;

    /// <summary>Seconds down, and as many up.</summary>
    internal float _moveTime = 0.75f;

    /// <summary>The frame in which one was last heard.</summary>
    private static readonly PerRun<int> _heardIn = new();

    private float _platformStartYPosition;

    protected override void OnWake() => _platformStartYPosition = Transform.LocalPosition.Y;

    public virtual void PopIn(Action? onComplete = null) => MoveTo(_platformStartYPosition - _depth, onComplete);

    public virtual void PopUp(Action? onComplete = null) => MoveTo(_platformStartYPosition, onComplete);

    /// <summary>A part that already lies on the platform, unseen, comes up with it. Until it has arrived, no finger feels it.</summary>
    private protected void Bring(SceneObject part)
    {
        var collider = part.Get<Collider>()!;
        collider.Enabled = part.Active = false;
        PopIn(() =>
        {
            part.Active = true;
            TellThatItComes();
            PopUp(() => collider.Enabled = true);
        });
    }

    private void TellThatItComes()
    {
        if (_heardIn.Value == Clock.FrameCount || Get<Sound>() is not { } sound)
            return;
        _heardIn.Value = Clock.FrameCount;
        sound.PlaySound();
    }

    private void MoveTo(float y, Action? onComplete)
    {
        Tweens.Kill(Transform);
        Transform.MoveLocalYTo(y, _moveTime).OnDone(onComplete);
    }
}
