namespace Playhouse.Games.Planes;

/// <summary>Tells of taps on its object.</summary>
public sealed class ObjectClick : Component, IPointerClick
{
    internal SceneEvent? _onClick;

    public void OnPointerClick(PointerEvent pointer) => _onClick?.Raise();
}
