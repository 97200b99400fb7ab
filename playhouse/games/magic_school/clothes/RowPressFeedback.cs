namespace Playhouse.Games.MagicSchool;

/// <summary>A quick finger that can't pick a cloth yet, because another one is on its way, feels it give way all the same.</summary>
/// <typeparam name="T">The game's hub.</typeparam>
internal sealed class RowPressFeedback<T> : Component, IPointerDown where T : ClothEvents<T>
{
    internal IReadOnlyList<RingCloth<T>> _clothes = [];

    public void OnPointerDown(PointerEvent pointer)
    {
        // It may also be an arrow that is switched off.
        if (pointer.Hit != SceneObject)
            return;
        var lying = _clothes.Where(cloth => cloth.Transform.Parent == Transform && cloth.SceneObject.ActiveInTree && !cloth.IsOnItsWay);
        lying.MinBy(one => MathF.Abs(one.Transform.Position.X - pointer.WorldPoint.X))?.Get<ClothPressFeedback>()!.OnPointerDown(pointer);
    }
}
