/*
 * Lets a part fall into water and come back for another use. OnWake stores its starting place, and
 * OnEnable returns it there, unfrozen, with its collider on and its splash off. A trigger contact
 * with something tagged as water then freezes the body, splashes, starts a sinking tween and plays
 * a sound. While it is enabled, a plane landing makes its collider ignore that plane and the
 * hero's face.
 */
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>A block of ice that splashes into the water and sinks. When it is switched on again, it is back in its place.</summary>
public sealed class IceFortressPart : Component, ITriggerEnter
{
    internal string _tagWater = "Water";
    internal ParticleEmitter _splash = null!;

    /// <summary>Only its first clip is played.</summary>
    internal SingleSoundCategory? soundHittingWater;

    /// <summary>How deep it sinks, in units.</summary>
    internal float _immersionDistance = 10;

    /// <summary>In seconds.</summary>
    internal float _immersionDuration = 5;

    private const float SplashSeconds = 0.2f;
    private const BodyAxes All = BodyAxes.X | BodyAxes.Y | BodyAxes.Rotation;

    private Body _body = null!;
    private Collider _collider = null!;
    private Vector3 _place;
    private Tween? _sinking;

    protected override void OnWake()
    {
        _body = Get<Body>()!;
        _collider = Get<Collider>()!;
        _place = Transform.LocalPosition;
    }

    protected override void OnEnable()
    {
        (Transform.LocalPosition, Transform.LocalRotation) = (_place, Quaternion.Identity);
        Stop(frozen: BodyAxes.None);
        _splash.Emits = false;
        _collider.Enabled = true;
        ListenUntilDisabled(PlaneLandingController.onLanding, LetPlanePass);
    }

    protected override void OnDisable()
    {
        // A toggle left over from this use could switch the splash on after OnEnable has put it
        // out.
        CancelDelays(ToggleSplash);
        _sinking?.Kill();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != _tagWater)
            return;
        // With the collider off, a second water contact can't toggle the splash out of step.
        _collider.Enabled = false;
        Stop(frozen: All);
        ToggleSplash();
        // The toggle only flips the state: the call above starts the splash and this one ends it,
        // which relies on OnEnable having switched it off.
        Delay(ToggleSplash, SplashSeconds);
        _sinking?.Kill();
        // The depth counts from where it met the water: from a local Y of 3 it sinks to -7.
        _sinking = Transform.MoveLocalYTo(Transform.LocalPosition.Y - _immersionDistance, _immersionDuration);
        if (soundHittingWater is { _sounds: [var sound, ..] } sounds)
            SoundsPlayer.instance?.PlaySoundOneShot(sound, Transform.Position, sounds._volume, sounds._maxDistance);
    }

    private void Stop(BodyAxes frozen)
    {
        _body.Stop();
        _body.Frozen = frozen;
    }

    private void ToggleSplash() => _splash.Emits = !_splash.Emits;

    private void LetPlanePass()
    {
        if (PlaneData.instance?.currentPlaneHitTrigger is { } plane)
            _collider.Ignore(plane.hitTriggerCollider);
        if (HeroPlanes.instance?.heroFaceCollider is { } face)
            _collider.Ignore(face);
    }
}
