using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The trigger that belongs to certain meals.</summary>
public sealed class EatAnimationState
{
    internal string _eatState = "";
    internal IdentifiersData _mealId = new();

    public string EatState => _eatState;
    public int[] MealId => _mealId.SelectedIdentifiers;
}
