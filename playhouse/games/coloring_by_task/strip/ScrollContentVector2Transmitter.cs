namespace Playhouse.Games.ColoringByTask;

/// <summary>Hands on how far something is scrolled, on both axes or sideways alone.</summary>
internal sealed class ScrollContentVector2Transmitter : Component
{
    internal readonly SceneEvent<Vector2> _setVector2 = new();

    public void SetVector2(Vector2 value) => _setVector2.Raise(value);

    public void SetOnlyX(float x) => _setVector2.Raise((x, 0));
}
