namespace Playhouse.Games.MagicSchool;

/// <summary>What can be caught in a flight.</summary>
/// <param name="image">Its picture on the button that chooses it.</param>
/// <param name="rotation">In degrees, wherever the food is shown.</param>
public sealed record Food(FoodName name = FoodName.None, Image? image = null, Vector3 rotation = default);
