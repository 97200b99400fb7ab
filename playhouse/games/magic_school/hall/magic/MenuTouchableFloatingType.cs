/*
 * Draws a new sway and pace at each InitObject, then runs two independent tweens on its own
 * Transform: an endless one in X and a single one in Y. The end of the rise calls OnTapAction, so
 * reaching the top raises the same event and respawn as a touch. Both a tap and Hide kill the two
 * tweens.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Rises and sways, and pops when it is touched or at the top.</summary>
public abstract class MenuTouchableFloatingType : MenuTouchableObject
{
    /// <summary>Seconds of one way to the side.</summary>
    internal Vector2 _minMaxAnimationDurationX = (1, 1);

    /// <summary>Seconds up to the top.</summary>
    internal Vector2 _minMaxAnimationDurationY = (1, 1);

    internal Vector2 _minMaxDistanceX;
    internal float _distanceY = 50;

    private float _distanceX;
    private Vector2 _duration;

    public override void InitObject()
    {
        base.InitObject();
        _distanceX = Chance.Range(_minMaxDistanceX.X, _minMaxDistanceX.Y);
        _duration = (Chance.Range(_minMaxAnimationDurationX.X, _minMaxAnimationDurationX.Y),
            Chance.Range(_minMaxAnimationDurationY.X, _minMaxAnimationDurationY.Y));
        StartAnimation();
    }

    public override void StartAnimation()
    {
        // The base's OnFrame can call InitObject again in mid-rise; tweens left running would pull
        // against the new ones.
        Tweens.Kill(Transform);
        var start = Transform.Position;
        Transform.MoveXTo(start.X + _distanceX, _duration.X).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
        Transform.MoveYTo(start.Y + _distanceY, _duration.Y).Ease(Ease.Linear).OnDone(OnTapAction);
    }

    public override void OnTapAction()
    {
        base.OnTapAction();
        Tweens.Kill(Transform);
        _animator.Set(Tap);
    }

    protected override void Hide()
    {
        base.Hide();
        Tweens.Kill(Transform);
    }
}
