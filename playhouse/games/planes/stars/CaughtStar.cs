/*
 * Adds catching to a rocking star. InitStar makes it ready and starts its motion; the plane's
 * trigger, or a direct call, leads to InteractionAnimation, which works once until InitStar runs
 * again. Subclasses learn of the catch at once through OnCaught, and through Hide when the pop
 * ends.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>A star that the plane catches, once: it sounds, sparkles and pops.</summary>
public abstract class CaughtStar : RotatingStar, ITriggerEnter
{
    /// <summary>Whether it also goes up and down.</summary>
    internal bool canMove;

    private const float Rise = 1;
    private const float PopSize = 0.7f;
    private const float PopSeconds = 0.2f;

    private Sound? _soundPlayer;
    private float _defaultYPosition;

    internal bool IsCaught { get; private set; }

    public override void InitStar()
    {
        IsCaught = false;
        _soundPlayer = Get<Sound>();
        // Read before the base call, which runs RotateAnimation and needs this height.
        _defaultYPosition = Transform.LocalPosition.Y;
        base.InitStar();
        ScaleAnimation();
    }

    public override void RotateAnimation()
    {
        if (canMove)
        {
            // Back to the resting height first, or a restarted swing would begin wherever the last
            // one was stopped.
            Transform.LocalPosition = Transform.LocalPosition with { Y = _defaultYPosition };
            Transform.MoveLocalYTo(_defaultYPosition + Rise, _time * 3).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
        }
        base.RotateAnimation();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.IsPlane())
            InteractionAnimation();
    }

    public void InteractionAnimation()
    {
        if (IsCaught)
            return;
        IsCaught = true;
        _soundPlayer?.PlaySound();
        // The endless pulse would otherwise fight the pop over the scale. A star at scale 1 pops
        // to 1.7.
        KillTweens();
        particle?.Play();
        var size = star.Transform.Scale.X;
        star.Transform.ScaleTo((size + PopSize, size + PopSize, size), PopSeconds).Ease(Ease.InSine).OnDone(Hide);
        OnCaught();
    }

    /// <summary>Called when it has been caught.</summary>
    private protected abstract void OnCaught();

    /// <summary>Called when it has popped.</summary>
    private protected abstract void Hide();

    private protected void KillTweens()
    {
        Tweens.Kill(star.Transform);
        Tweens.Kill(Transform);
    }
}
