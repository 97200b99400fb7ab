namespace Stage;

/// <summary>A way that a scroll view goes by itself, quick at first.</summary>
internal struct ScrollGlide(Vector2 from, Vector2 to, float seconds)
{
    private float _elapsed;

    public readonly Vector2 To => to;

    public readonly bool IsOver => _elapsed >= seconds;

    public Vector2 Advance(float frameTime)
    {
        _elapsed += frameTime;
        return IsOver ? to : Calc.Lerp(from, to, Eases.At(Ease.OutExpo, _elapsed / seconds));
    }
}
