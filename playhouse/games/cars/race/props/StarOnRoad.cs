/*
 * Swings a star picture until a wheel touches it, then bursts it and removes the object. Enabling
 * starts endless tweens from a fixed pose and keeps them in a list, so that disabling or catching
 * can kill them together. Once caught, it neither animates nor reacts again.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A star to be caught.</summary>
public sealed class StarOnRoad : Component, ITriggerEnter
{
    internal ParticleEmitter particle = null!;

    /// <summary>Its picture, a part of its object.</summary>
    internal SceneObject star = null!;

    /// <summary>It bobs up and down.</summary>
    internal bool canMove;

    private const float Lean = 10;
    private const float Swelling = 0.3f;
    private const float Burst = 0.7f;
    private const float BurstSeconds = 0.2f;
    private const float ParticleSeconds = 3;

    private readonly List<Tween> _tweens = [];
    private float _scaleValue;
    private float _time;
    private float _rotateDelta;
    private float _defaultYPosition;
    private bool _isCatched;

    protected override void OnWake()
    {
        _scaleValue = star.Transform.Scale.X;
        // One random beat paces it all: at 0.8 the lean takes 0.8 seconds, the swelling 1.6 and
        // the bobbing 2.4.
        _time = Chance.Range(0.7f, 1);
        _rotateDelta = Chance.Half() ? Lean : -Lean;
        _defaultYPosition = Transform.LocalPosition.Y;
    }

    protected override void OnEnable()
    {
        if (!_isCatched)
            Animate();
    }

    protected override void OnDisable() => StopAnimation();

    public void OnTriggerEnter(Collider other)
    {
        if (_isCatched || other.Get<CarWheel>() == null)
            return;
        _isCatched = true;
        Get<Sound>()?.PlaySound();
        // The endless swelling must end first, or it would write the same scale as the burst.
        StopAnimation();
        particle.Play();
        star.Transform.ScaleTo(Grown(star.Transform.Scale.X, Burst), BurstSeconds).Ease(Ease.InSine).OnDone(() => star.Active = false);
        // The object outlives its hidden picture, which is gone after 0.2 seconds, so that the
        // particles can finish.
        SceneObject.Destroy(ParticleSeconds);
    }

    private void Animate()
    {
        var picture = star.Transform;
        picture.Angle = _rotateDelta;
        picture.Scale = Grown(_scaleValue, 0);
        if (canMove)
        {
            // A killed tween leaves the height wherever it was.
            Transform.LocalPosition = Transform.LocalPosition with { Y = _defaultYPosition };
            Swing(Transform.MoveLocalYTo(_defaultYPosition + 1, 3 * _time));
        }
        Swing(picture.TurnLocalTo(-_rotateDelta, _time));
        Swing(picture.ScaleTo(Grown(_scaleValue, Swelling), 2 * _time));
    }

    private void Swing(Tween tween) => _tweens.Add(tween.Ease(Ease.InOutSine).Endless(Loop.BackAndForth));

    private void StopAnimation()
    {
        foreach (var tween in _tweens)
            tween.Kill();
        _tweens.Clear();
    }

    /// <summary>
    /// Depth stays unswollen: scale 1 by 0.3 gives (1.3, 1.3, 1).
    /// </summary>
    private static Vector3 Grown(float scale, float by) => new(scale + by, scale + by, scale);
}
