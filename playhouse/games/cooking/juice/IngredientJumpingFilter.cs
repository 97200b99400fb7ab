using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Permits once all ingredients have landed.</summary>
public sealed class IngredientJumpingFilter : Component, IFilterBehaviour, IResettableBehaviour
{
    private int _jumpingObjectsCount;

    internal static BarChannel.IngredientJumpingToBlender Jumping =>
        Bus.GetChannel<BarChannel>().GetSignal<BarChannel.IngredientJumpingToBlender>();

    protected override void OnEnable() => ListenUntilDisabled(Jumping, ChangeJumpingObjectsValue);

    public void ChangeJumpingObjectsValue(int value) => _jumpingObjectsCount = Math.Max(0, _jumpingObjectsCount + value);

    public bool IsPermitted() => _jumpingObjectsCount == 0;

    public void ResetToDefault() => _jumpingObjectsCount = 0;
}
