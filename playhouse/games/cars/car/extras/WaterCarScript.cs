/*
 * Looks at the car twice a second from a coroutine and tells the animator whether it is dragged or
 * moves faster than Calm in either direction. A loaded track starts the coroutine. The finish and
 * a loaded garage stop it and clear the flag.
 */
namespace Playhouse.Games.Cars;

/// <summary>Tells the animator of a car that carries water whether the water is stirred.</summary>
public sealed class WaterCarScript : Component
{
    internal Animator _animator = null!;

    private const float Calm = 2;

    private static readonly NameId _isMoving = "IsMoving";

    private Coroutine? _animateFish;

    protected override void OnEnable()
    {
        ListenUntilDisabled(EndOfRace.DisableComponents, DisableAnimator);
        ListenUntilDisabled(ScenesManager.OnGarageLoaded, DisableAnimator);
        ListenUntilDisabled(ScenesManager.OnTrackLoaded, EnableAnimator);
    }

    public void EnableAnimator()
    {
        // A second loop would take the place of the first in the field, and the first could then
        // no longer be stopped from here.
        if (_animateFish is not { IsRunning: true })
            _animateFish = StartCoroutine(AnimateFish());
    }

    /// <summary>The water comes to rest.</summary>
    public void DisableAnimator()
    {
        _animateFish?.Stop();
        _animator.Set(_isMoving, false);
    }

    private IEnumerator<Wait> AnimateFish()
    {
        yield return Wait.Seconds(2);
        var pause = Wait.Seconds(0.5f);
        while (true)
        {
            // Without a car, the flag keeps its last value.
            if (CarWheel.instance is { } car)
                _animator.Set(_isMoving, car.isDragging || MathF.Abs(car.rb2d.Velocity.X) > Calm);
            yield return pause;
        }
    }
}
