using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>A quick finger that can't pick a cloth yet, because another one is on its way, feels it give way all the same.</summary>
internal sealed class SoftRow : Component, IPointerDown
{
    internal IReadOnlyList<RingCloth<DressingEvents>> _clothes = [];

    public void OnPointerDown(PointerEvent pointer)
    {
        // It may also be an arrow that is switched off.
        if (pointer.Hit != SceneObject)
            return;
        var lying = _clothes.Where(cloth => cloth.Transform.Parent == Transform && cloth.SceneObject.ActiveInTree && !cloth.IsOnItsWay);
        lying.MinBy(cloth => MathF.Abs(cloth.Transform.Position.X - pointer.WorldPoint.X))?.Get<SoftCloth>()!.OnPointerDown(pointer);
    }
}
