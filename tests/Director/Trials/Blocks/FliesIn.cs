using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>Comes to the place where it woke from wherever something else is, over all others.</summary>
internal sealed class FliesIn : Component
{
    private const float Seconds = 0.35f;

    private Vector3 _place;
    private Vector3 _size;
    private Foremost _foremost = null!;

    protected internal override void OnWake()
    {
        (_place, _size) = (Transform.LocalPosition, Transform.Scale);
        _foremost = SceneObject.Add(new Foremost());
    }

    public void From(Transform other)
    {
        Tweens.Kill(Transform);
        (Transform.Position, Transform.Scale) = (other.Position, other.WorldScale);
        _foremost.Enabled = true;
        Transform.ScaleTo(_size, Seconds);
        Transform.MoveLocalTo(_place, Seconds).Ease(Ease.InOutSine).OnDone(() => _foremost.Enabled = false);
    }
}
