namespace Playhouse.Games.Cars;

/// <summary>A wheel of the car. It fades while another one hovers over it, and takes that one's look when it is let go.</summary>
public sealed class WheelDropCell : Component
{
    internal WheelPosition wheelPosition;

    /// <summary>The scale of an ordinary wheel on this car.</summary>
    internal float defaultWheelScale = 1;

    /// <summary>Fits the caterpillar's belt around it; null without one.</summary>
    internal FixSizeTrack? fixSizeTrack;

    private const float FadeSeconds = 0.3f;

    /// <summary>Seconds until the car has stopped rocking: frozen earlier, its wheels would tremble for good.</summary>
    private const float SettleSeconds = 2;

    private CarWheel Drive => SceneObject.GetAbove<CarWheel>()!;

    protected override void OnWake() => ListenUntilDestroyed(ScenesManager.OnGarageLoaded, ResetRotationOfWheel);

    protected override void OnStart() => defaultWheelScale = Transform.Scale.X;

    /// <summary>The garage may be left while a wheel hovers over it, and the kept car goes on.</summary>
    protected override void OnDisable() => SetShown(true, seconds: 0);

    public void OnWheelEnter() => SetShown(false, FadeSeconds);

    public void OnWheelExit() => SetShown(true, FadeSeconds);

    public void OnDrop(Transform wheel, string wheelKey)
    {
        var car = SceneObject.GetAbove<CarView>()!;
        car.delay?.Kill();
        car.ChangeWheel(wheelKey, wheelPosition);
        while (Transform.Children.Count > 0)
            SceneObject.Child(0).DestroyNow();
        car.SetWheel(wheelPosition, wheel.SceneObject);
        FitBelt(wheel.Get<DraggableWheel>()!);
        OnWheelExit();
        Freeze(BodyAxes.None);
        car.delay = Tweens.Call(SettleSeconds, FreezeByX).InRealTime().BoundTo(this);
        ResetRotationOfWheel();
        TakeHome(wheel);
        car.Get<CarBounce>()?.Bounce();
    }

    private void FitBelt(DraggableWheel wheel)
    {
        if (fixSizeTrack is not { } belt)
            return;
        belt.SetNewPointsPositionByWheelSize(wheelPosition, wheel.visualPercentOfScale * (belt.shouldCutByTwo ? 0.5f : 1));
        // The car stands on it.
        Get<CircleCollider>()!.Radius += belt.thickness / Transform.Scale.X;
    }

    /// <summary>Keeps the car from rolling away.</summary>
    public void FreezeByX() => Freeze(BodyAxes.X);

    public void ResetRotationOfWheel()
    {
        foreach (var joint in Drive.wheels)
            joint.Connected!.Angle = 0;
    }

    /// <summary>It glides into its place while the car's own wheel, which looks like it now, appears below it.</summary>
    private void TakeHome(Transform wheel)
    {
        wheel.Get<Collider>()!.Enabled = false;
        wheel.SetParent(Transform);
        wheel.MoveLocalTo(Vector3.Zero, FadeSeconds);
        wheel.ScaleTo(1, FadeSeconds);
        wheel.SceneObject.Destroy(FadeSeconds);
    }

    private void Freeze(BodyAxes axes)
    {
        foreach (var joint in Drive.wheels)
            joint.Connected!.Frozen = axes;
    }

    private void SetShown(bool isShown, float seconds)
    {
        foreach (var animator in SceneObject.GetAllBelow<Animator>())
            animator.Enabled = isShown;
        foreach (var particles in SceneObject.GetAllBelow<ParticleEmitter>())
            if (isShown)
                particles.Play();
            else
                particles.Stop();
        foreach (var picture in SceneObject.GetAllBelow<SpriteRenderer>(Search.All))
        {
            Tweens.Kill(picture);
            if (seconds > 0)
                picture.FadeTo(isShown ? 1 : 0, seconds);
            else
                picture.Color = picture.Color.WithAlpha(isShown ? 1 : 0);
        }
    }
}
