using Stage;

namespace Director.Trials;

/// <summary>Falls into the grass at a touch. After a while a new one grows in its place.</summary>
internal sealed class Apple : Component, IPointerDown
{
    internal float _ground = -3.4f;
    internal float _rest = 5;
    internal SoundClip? _thud;

    private bool _isRipe = true;

    public void OnPointerDown(PointerEvent pointer) => Fall();

    public void Fall()
    {
        if (_isRipe)
            StartCoroutine(FallAndGrowAnew());
    }

    private IEnumerator<Wait> FallAndGrowAnew()
    {
        _isRipe = false;
        var (crown, place) = (SceneObject.Parent!, Transform.LocalPosition);
        // In the grass the wind in the tree doesn't move it any more.
        SceneObject.SetParent(crown.Parent);
        yield return Transform.MoveYTo(_ground, 0.5f).Ease(Ease.InQuad);
        _thud?.PlayOnce();
        Transform.TurnBy(-80, 0.5f);
        yield return Transform.JumpTo(Transform.Position + (0.5f, 0, 0), height: 0.4f, count: 1, seconds: 0.4f);
        yield return Wait.Seconds(_rest);
        yield return Transform.ScaleTo(0, 0.3f).Ease(Ease.InBack);

        SceneObject.SetParent(crown, Keep.Local);
        (Transform.LocalPosition, Transform.Angle) = (place, 0);
        yield return Transform.ScaleTo(1, 0.8f).Ease(Ease.OutBack);
        _isRipe = true;
    }
}
