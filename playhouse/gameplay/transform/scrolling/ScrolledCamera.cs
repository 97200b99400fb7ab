namespace Playhouse.Gameplay;

/// <summary>
/// A camera that a finger leads across a large background: what the finger took hold of stays below it. It never shows the
/// background's edges, also while it zooms.
/// </summary>
// Whoever asks where things are seen asks later in the frame.
[HookOrder(-1)]
public sealed class ScrolledCamera : Component, IConditionalValueGetter<Vector3>
{
    internal ScreenPositionClamper _background = null!;
    internal ScrollableObject _grip = null!;
    internal ScrollDirectionMovement _glide = null!;

    /// <summary>Raised in every frame once the camera has its place: for far layers, which move along.</summary>
    internal readonly SceneEvent _placed = new();

    /// <summary>Units for each notch of the mouse wheel.</summary>
    private const float WheelStep = 1.2f;

    /// <summary>Null until it is to leave its first place.</summary>
    private Vector2? _goal;
    private Vector2 _held;
    private Tween? _pan;

    public bool IsPanning => _pan is { IsRunning: true };

    private Vector2 Goal => _goal ??= Transform.Position;

    protected override void OnLateFrame()
    {
        if (Touches.Count > 0)
            _pan?.Kill();
        _glide.SetPosition(Goal);
        _placed.Raise();
    }

    /// <param name="at">The point of the world that is to stay below the finger.</param>
    public void TakeHold(Vector2 at) => _held = at;

    /// <param name="at">The point of the world that is below the finger now.</param>
    public void Scroll(Vector2 at)
    {
        // Each step counts from where the camera is now, as it is the camera that has moved the point.
        _grip.BeginScroll(_held);
        _grip.Scroll(at);
    }

    /// <summary>Follows the mouse wheel along the background's longer side.</summary>
    /// <param name="notches">Down or to the right positive.</param>
    public void Turn(float notches)
    {
        var size = _background._boundSize.Size;
        var way = size.X >= size.Y ? Vector2.Right : Vector2.Down;
        // Not from beyond an edge, or the way back would begin there.
        GoTo((Vector2)GetValue(Goal) + way * notches * WheelStep);
    }

    /// <summary>Glides there, as far as the background allows now and once the camera has zoomed.</summary>
    public void GoTo(Vector2 place)
    {
        _pan?.Kill();
        _goal = place;
    }

    /// <summary>Shows the background on the way to a place. Any touch ends it, and so does whatever else moves the camera.</summary>
    public void PanTo(Vector2 place, float seconds, float delay = 0)
    {
        _pan?.Kill();
        _pan = Tweens.To(this, static camera => camera.Goal, static (camera, goal) => camera._goal = goal, place, seconds)
            .Ease(Ease.InOutSine).Delay(delay).BoundTo(this);
    }

    /// <summary>The nearest position from which no edge is seen.</summary>
    public Vector3 GetValue(Vector3 position)
    {
        // A background that goes the other way would be seen alike.
        var (camera, background) = (Transform.Position, _background.Transform.Position);
        return camera + background - _background.GetValue(background + camera - position);
    }
}
