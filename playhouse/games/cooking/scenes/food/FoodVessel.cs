namespace Playhouse.Games.Cooking;

/// <summary>What food jumps into: a blender, a pot. Let go above or before it, food falls in.</summary>
internal sealed class FoodVessel : Component
{
    /// <summary>The part of the drawing that holds what is in it.</summary>
    internal SceneObject _inside = null!;

    /// <summary>Where food comes to lie, seen from <see cref="_inside"/>.</summary>
    internal IngredientsPositionProvider _landings = null!;

    /// <summary>Above its opening, seen from its object: from there food falls in.</summary>
    internal Vector2 _mouth;

    /// <summary>How large food is in it, beside the size in which it lies ready.</summary>
    internal float _foodScale = 1;

    private const float Reach = 1.6f;

    public Vector2 Mouth => Transform.ToWorld(_mouth);

    public bool Catches(Vector2 at) => Get<Collider>()?.Contains(at) == true || Vector2.Distance(at, Mouth) < Reach;
}
