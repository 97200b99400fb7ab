using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Shows how to steer: the hand points at this object, which goes up and down.</summary>
public sealed class FlightTutorial : Component
{
    private const float StartDelay = 0.5f;
    private const float RestSeconds = 0.5f;
    private const float WaySeconds = 1;

    internal HintHand _hand = null!;

    /// <summary>Knows a child who needs the hand to stay.</summary>
    internal HandCaller? _caller;

    /// <summary>How far up the hand goes.</summary>
    internal float _moveDistanceY = 5;

    /// <summary>In shares of the picture, from its left.</summary>
    internal float _startViewportPositionX = 0.6f;
    internal float _startLocalPositionY = -2.5f;

    private Tween? _fingerMovementTween;
    private Tween? _callTween;

    private bool IsNeeded => _caller is { IsHelping: true };

    /// <summary>Worked out each time: as the room starts, the camera is still where the hall had it.</summary>
    private float _startPositionX
    {
        get
        {
            var camera = MSMainCamera.instance!.camera;
            return camera.FromViewport((_startViewportPositionX, 0, -camera.Transform.Position.Z)).X;
        }
    }

    protected override void OnStart()
    {
        SetInitialPosition();
        ListenUntilDestroyed(Signals.Get<ShowDelayedTutorialSignal>(), ShowTutorial);
        ListenUntilDestroyed(Signals.Get<ShowTutorialSignal>(), ShowTutorialOnTap);
        ListenUntilDestroyed(Signals.Get<HideTutorialSignal>(), MakeWay);
    }

    protected override void OnDestroy() => StopFinger();

    /// <param name="delay">Seconds.</param>
    public void ShowTutorial(float delay)
    {
        StopCoroutines(WaitAndShowDragHint);
        if (!IsNeeded)
            StartCoroutine(WaitAndShowDragHint(delay));
    }

    public void ShowTutorialOnTap()
    {
        HideTutorial();
        ShowFinger();
    }

    public void HideTutorial()
    {
        HideFinger();
        StopCoroutines(WaitAndShowDragHint);
    }

    public IEnumerator<Wait> WaitAndShowDragHint(float delay)
    {
        yield return Wait.Seconds(delay);
        ShowFinger();
    }

    public void ShowFinger()
    {
        _callTween?.Kill();
        _callTween = Tweens.Call(StartDelay, Slide).InRealTime();
    }

    public void HideFinger()
    {
        StopFinger();
        _hand.Hide();
    }

    public void SetInitialPosition()
    {
        Transform.Position = Transform.Position.WithX(_startPositionX);
        Transform.LocalPosition = Transform.LocalPosition.WithY(_startLocalPositionY);
    }

    /// <summary>A finger steers, and the hand leaves that to a child who can do without.</summary>
    private void MakeWay()
    {
        if (IsNeeded)
            StopCoroutines(WaitAndShowDragHint);
        else
            HideTutorial();
    }

    private void Slide()
    {
        // The button that asks for it can still be touched as it goes away.
        if (!FlightEvents.instance!.IsFlying)
            return;
        StopFinger();
        SetInitialPosition();
        _hand.BeginGesture(Transform).Down().FadeIn();
        _fingerMovementTween = new Sequence()
            .Interval(RestSeconds)
            .Append(Transform.MoveLocalYTo(_startLocalPositionY + _moveDistanceY, WaySeconds).Ease(Ease.InOutSine))
            .Interval(RestSeconds)
            .Append(Transform.MoveLocalYTo(_startLocalPositionY, WaySeconds).Ease(Ease.InOutSine))
            .Endless();
    }

    private void StopFinger()
    {
        _callTween?.Kill();
        _fingerMovementTween?.Kill();
    }
}
