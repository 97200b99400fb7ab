namespace Playhouse.Games.AnimalMixing;

/// <summary>Each touch gives its object the next of its colors.</summary>
internal sealed class TouchToPaint : Component, IPointerDown
{
    internal ColorDealer _colors = null!;

    public void OnPointerDown(PointerEvent pointer) => _colors.Change(SceneObject);
}
