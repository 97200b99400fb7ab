/*
 * Moves a gull between a waiting place off to one side and the bird place on the boat, to which it
 * is attached, so its positions are relative to the boat. The hero's events just set the touched
 * flag; OnFrame reads it together with the boat's state and starts GoToBoat or FlyOut when they
 * disagree with where the gull is heading. Both hand their sequence to Fly, which ends the one
 * before. A click or the finish calls FlyOut directly.
 */
using Playhouse.Games.Garage;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>A gull that rests on the boat while the child does, and flies off at the next touch.</summary>
public sealed class BirdFlying : Component
{
    internal SoundClip? _birdFlyAwaySound;
    internal Animator _animator = null!;

    private const float ApproachSeconds = 3;
    private const float LandSeconds = 1.2f;
    private const float RiseSeconds = 1.2f;
    private const float LeaveSeconds = 5;
    private const float RiseHeight = 1.6f;

    /// <summary>Where it waits, seen from the boat.</summary>
    private static readonly Vector2 _waiting = (25, 20);
    private static readonly Vector2 _away = (22, 25);
    private static readonly NameId _animationParameter = "IsBoatDetected";

    private Sequence? _flight;
    private bool _looksLeft;
    /// <summary>
    /// Starts true, so the gull stays away until the first inactivity signal.
    /// </summary>
    private bool _isTouched = true;
    /// <summary>
    /// Stays true after landing too, until FlyOut, so a perched gull is driven off in the same way
    /// as an approaching one.
    /// </summary>
    private bool _isFlyingToBoat;
    private bool _isFlyingOut;
    private bool _canFlyToBoat;

    /// <summary>
    /// Without a boat this is false, but a missing hero counts as not under water.
    /// </summary>
    private static bool IsBoatAtRest => BoatDrag.instance is { isBoatSelected: true, isDraging: false } && Hero.instance is not { isUnderWater: true };

    protected override void OnStart()
    {
        if (BoatData.instance?.CurrentBoatDrag?.birdPlace is not { } place)
        {
            SceneObject.Destroy();
            return;
        }
        Transform.SetParent(place);
        Transform.Scale = Vector3.One;
        Rotate(Chance.Half());
        // It starts on the side from which it looks towards the boat: looking left, it waits at x
        // = 25.
        Transform.LocalPosition = (_looksLeft ? _waiting.X : -_waiting.X, _waiting.Y);
        _canFlyToBoat = true;
        Hero.onActivityAction += Touched;
        Hero.onInactivityAction += TouchEnded;
        Finish.onFinish += OnFinish;
        // It hangs on the boat, which outlives the scene.
        SceneTransition.OnSceneLoadStart += SceneObject.Destroy;
    }

    protected override void OnFrame()
    {
        if (!_canFlyToBoat || !IsBoatAtRest)
        {
            // Forgets the rest, so once the boat is still again the gull waits for a new
            // inactivity signal.
            _isTouched = true;
            if (_isFlyingToBoat)
                FlyOut();
        }
        else if (_isTouched && _isFlyingToBoat)
        {
            FlyOut();
        }
        else if (!_isTouched && !_isFlyingToBoat)
        {
            GoToBoat();
        }
    }

    /// <summary>
    /// The events would otherwise go on calling a destroyed gull. Removing handlers that were never
    /// added, after an early exit from OnStart, does nothing.
    /// </summary>
    protected override void OnDestroy()
    {
        _flight?.Kill();
        Hero.onActivityAction -= Touched;
        Hero.onInactivityAction -= TouchEnded;
        Finish.onFinish -= OnFinish;
        SceneTransition.OnSceneLoadStart -= SceneObject.Destroy;
    }

    public void BirdClick()
    {
        if (_isFlyingOut)
            return;
        FlyOut();
        BirdFlyAwayPlaySound();
    }

    /// <summary>It stays away from now on.</summary>
    public void DisableBird() => _canFlyToBoat = false;

    public void BirdFlyAwayPlaySound() => SoundsPlayer.instance?.PlaySoundOneShot(_birdFlyAwaySound);

    public void GoToBoat()
    {
        (_isFlyingToBoat, _isFlyingOut) = (true, false);
        Rotate(looksLeft: Transform.LocalPosition.X > 0);
        Fly(new Sequence()
            .Append(Transform.MoveLocalTo((_looksLeft ? 1 : -1, 1, 0), ApproachSeconds))
            .Call(() => _animator.Set(_animationParameter, true))
            .Append(Transform.MoveLocalTo(Vector3.Zero, LandSeconds)));
    }

    public void FlyOut()
    {
        (_isFlyingToBoat, _isFlyingOut) = (false, true);
        _animator.Set(_animationParameter, false);
        // It leaves the way it faces, across the boat: a gull that came from the right rises from
        // 0 to (-1, 1.6) and goes on to (-22, 25), so its next approach is from the left.
        var side = _looksLeft ? -1 : 1;
        var start = Transform.LocalPosition;
        Fly(new Sequence()
            .Append(Transform.MoveLocalTo((start.X + side, start.Y + RiseHeight, 0), RiseSeconds))
            .Append(Transform.MoveLocalTo((side * _away.X, _away.Y, 0), LeaveSeconds))
            .Call(() => _isFlyingOut = false));
    }

    private void Touched() => _isTouched = true;

    private void TouchEnded() => _isTouched = false;

    private void OnFinish()
    {
        FlyOut();
        DisableBird();
    }

    private void Fly(Sequence flight)
    {
        _flight?.Kill();
        _flight = flight;
    }

    private void Rotate(bool looksLeft)
    {
        _looksLeft = looksLeft;
        Transform.LocalAngles = (0, looksLeft ? 180 : 0, 0);
    }
}
