/*
 * Animates the fruits of the active layout through their looks only, so the fruit's own transform
 * stays free for its position. Hide shrinks the looks to nothing, and PopIn lets them grow from
 * there.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The fruits pop onto the table one after another, and answer a touch.</summary>
internal sealed class FruitMoves : Component, IPointerDown
{
    private const float Reach = 1;

    internal PotionsFruitSetter[] _layouts = [];

    /// <summary>
    /// One layout must be active whenever this is read.
    /// </summary>
    private PotionsFruit[] Fruits => Array.Find(_layouts, layout => layout.SceneObject.Active)!._fruitsArray;

    public void OnPointerDown(PointerEvent pointer)
    {
        var point = pointer.PointAt();
        foreach (var fruit in Fruits)
            if (!fruit.isInsideCauldron && Vector2.Distance(fruit.Transform.Position, point) < Reach)
                Squeeze(LookOf(fruit));
    }

    public void Hide()
    {
        foreach (var fruit in Fruits)
        {
            // A pop that is still waiting would otherwise make the hidden fruit grow again.
            Tweens.Kill(LookOf(fruit));
            LookOf(fruit).Scale = Vector3.Zero;
        }
    }

    public void PopIn()
    {
        // The delay grows from left to right: 0.02 seconds at x = -9, 0.38 at x = 9.
        foreach (var fruit in Fruits)
            LookOf(fruit).ScaleTo(1, 0.35f).Ease(Ease.OutBack).Delay((fruit.Transform.Position.X + 10) * 0.02f);
    }

    private static void Squeeze(Transform look)
    {
        // Quick touches would otherwise start from a half-squeezed shape.
        Tweens.Kill(look);
        look.Scale = Vector3.One;
        look.PunchScale((0.14f, -0.14f, 0), 0.6f, swings: 5);
        PotionsSounds.Play("fruit-touch");
    }

    private static Transform LookOf(PotionsFruit fruit) => fruit.SceneObject.GetBelow<FruitLook>()!.Transform;
}
