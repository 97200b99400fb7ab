namespace Playhouse.Games.Dressing;

/// <summary>Stars and a trail that hurry after the first finger, and a burst where it only tapped.</summary>
public sealed class PointerParticles : FingerParticles
{
    /// <summary>How much of the way to the finger is made up for, in shares a second.</summary>
    internal float _speed = 15;

    private Gesture? _gesture;
    private Coroutine? _movingRoutine;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Gestures.TouchStart, OnTouchStart);
        ListenUntilDisabled(Gestures.TouchUp, OnTouchUp);
    }

    public void BeginDrawing(Gesture gesture)
    {
        StopMovingRoutine();
        BeginDrawing(PlaceOf(gesture));
        _gesture = gesture;
        _movingRoutine = StartCoroutine(Follow(gesture));
    }

    public override void StopDrawing()
    {
        StopMovingRoutine();
        _gesture = null;
        base.StopDrawing();
    }

    public void StopMovingRoutine() => _movingRoutine?.Stop();

    private void OnTouchStart(Gesture gesture)
    {
        if (_gesture == null)
            BeginDrawing(gesture);
    }

    private void OnTouchUp(Gesture gesture)
    {
        if (gesture == _gesture)
            EndDrawing();
    }

    private IEnumerator<Wait> Follow(Gesture gesture)
    {
        while (true)
        {
            yield return Wait.NextFrame;
            Transform.Position = Calc.Lerp(Transform.Position, PlaceOf(gesture), Calc.Clamp01(Clock.FrameTime * _speed));
        }
    }

    private static Vector3 PlaceOf(Gesture gesture) => Camera.Main!.ToWorld(gesture.Position);
}
