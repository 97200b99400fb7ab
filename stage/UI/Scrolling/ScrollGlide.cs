namespace Stage;

/// <summary>A way that a scroll view goes by itself. It begins at the speed that the view has, and ends at rest.</summary>
internal struct ScrollGlide(Vector2 from, Vector2 to, float seconds, Ease ease = Ease.OutExpo, Vector2 speed = default)
{
    private float _elapsed;

    public readonly Vector2 To => to;

    public readonly bool IsOver => _elapsed >= seconds;

    public Vector2 Advance(float frameTime)
    {
        _elapsed += frameTime;
        return IsOver ? to : Calc.Lerp(from + speed * _elapsed, to, Eases.At(ease, _elapsed / seconds));
    }
}
