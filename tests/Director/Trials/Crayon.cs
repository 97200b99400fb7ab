/*
 * Lets a tap choose the paper's color, and raises or lowers the crayon to match. The paper's color
 * is the only shared state: crayons don't know each other, they compare it with their own color in
 * every frame.
 */
using Stage;

namespace Director.Trials;

/// <summary>Comes out of its tray when it is chosen, and the one before goes back.</summary>
internal sealed class Crayon : Component, IPointerDown
{
    internal Paper _paper = null!;
    internal Color _color;
    internal SoundClip _sound = null!;

    private const float Lift = 0.6f;

    private float _home;
    private bool _isOut;

    protected internal override void OnWake()
    {
        _home = Transform.Position.Y;
        Get<Figure>()!.Part("paint").Get<SpriteRenderer>()!.Color = _color;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        _sound.PlayOnce();
        _paper.Color = _color;
    }

    protected internal override void OnFrame()
    {
        // Crayons of equal color would rise together.
        var isChosen = _paper.Color == (Color32)_color;
        if (isChosen == _isOut)
            return;
        _isOut = isChosen;
        // Stops a move still under way, so that two tweens don't pull at the same height.
        Tweens.Kill(Transform);
        Transform.MoveYTo(_isOut ? _home + Lift : _home, 0.35f).Ease(Ease.OutBack);
    }
}
