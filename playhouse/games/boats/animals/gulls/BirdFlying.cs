/*
 * Parents a gull to a spot on the current boat and flies it in local coordinates, so that its path
 * follows the boat. Hero's activity and inactivity events only set a flag; OnFrame compares that
 * flag and the boat's state with where the gull is heading and starts GoToBoat or FlyOut. Both
 * replace the one running sequence through Fly. A click or the finish calls FlyOut directly.
 */
using Playhouse.Games.Garage;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>A gull that rests on the boat while the child does, and flies off at the next touch.</summary>
public sealed class BirdFlying : Component
{
    internal SoundClip? _birdFlyAwaySound;
    internal Animator _animator = null!;

    /// <summary>How far it first rises as it leaves.</summary>
    private const float Rise = 1.6f;

    // Seen from the boat: where it waits at first, and to where it flies away.
    private static readonly Vector2 _waiting = (25, 20);
    private static readonly Vector2 _away = (22, 25);

    private Sequence? _flight;
    private bool _looksLeft;
    private bool _isTouched = true;
    /// <summary>
    /// Stays true after landing, so it covers both the approach and the sitting, and OnFrame starts
    /// each only once.
    /// </summary>
    private bool _isFlyingToBoat;
    private bool _isFlyingOut;
    private bool _canFlyToBoat;

    private static bool IsBoatAtRest =>
        BoatDrag.instance is { isBoatSelected: true, isDraging: false } && Hero.instance is not { isUnderWater: true };

    protected override void OnStart()
    {
        // Without a boat that offers a place, the gull removes itself before it subscribes to
        // anything.
        if (BoatData.instance?.CurrentBoatDrag?.birdPlace is not { } place)
        {
            SceneObject.Destroy();
            return;
        }
        Transform.SetParent(place);
        Transform.Scale = Vector3.One;
        // Must come before the position, which depends on the drawn side: a gull that looks left
        // waits at X 25, to the right of the boat.
        Rotate(Chance.Half());
        Transform.LocalPosition = (_looksLeft ? _waiting.X : -_waiting.X, _waiting.Y);
        _canFlyToBoat = true;
        ListenUntilDestroyed(Hero.onActivityAction, Touched);
        ListenUntilDestroyed(Hero.onInactivityAction, TouchEnded);
        ListenUntilDestroyed(Finish.onFinish, OnFinish);
        // It hangs on the boat, which outlives the scene.
        ListenUntilDestroyed(SceneTransition.OnSceneLoadStart, SceneObject.Destroy);
    }

    protected override void OnFrame()
    {
        if (!_canFlyToBoat || !IsBoatAtRest)
        {
            // Once the boat moves or is disturbed, rest alone doesn't bring the gull back: a new
            // inactivity event must clear this first.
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

    protected override void OnDestroy() => _flight?.Kill();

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
        _isFlyingToBoat = true;
        // A flight out that is cut short here doesn't reach its own last call, which would have
        // cleared this.
        _isFlyingOut = false;
        Rotate(looksLeft: Transform.LocalPosition.X > 0);
        Fly(new Sequence()
            .Append(Transform.MoveLocalTo((_looksLeft ? 1 : -1, 1, 0), SeaGull.ApproachSeconds))
            .Call(() => _animator.Set(SeaGull.IsBoatDetected, true))
            .Append(Transform.MoveLocalTo(Vector3.Zero, SeaGull.LandSeconds)));
    }

    public void FlyOut()
    {
        _isFlyingToBoat = false;
        _isFlyingOut = true;
        _animator.Set(SeaGull.IsBoatDetected, false);
        // It leaves the way it looks: from (0, 0) looking left it rises to (-1, 1.6), then goes to
        // (-22, 25), and next time comes back looking right.
        var side = _looksLeft ? -1 : 1;
        var start = Transform.LocalPosition;
        Fly(new Sequence()
            .Append(Transform.MoveLocalTo((start.X + side, start.Y + Rise, 0), SeaGull.RiseSeconds))
            .Append(Transform.MoveLocalTo((side * _away.X, _away.Y, 0), SeaGull.LeaveSeconds))
            .Call(() => _isFlyingOut = false));
    }

    private void Touched() => _isTouched = true;

    private void TouchEnded() => _isTouched = false;

    private void OnFinish()
    {
        FlyOut();
        // Keeps OnFrame from sending it back after the finish.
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
