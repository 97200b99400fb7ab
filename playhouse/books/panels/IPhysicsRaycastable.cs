namespace Playhouse.Books;

/// <summary>A component that fingers can touch on a page.</summary>
public interface IPhysicsRaycastable
{
    Scene? GetScene();

    /// <summary>Of several under a finger, the highest one feels it.</summary>
    int GetSortingOrder();

    /// <summary>Whether it shows at a point of the world where its collider lies.</summary>
    bool IsOpenAt(Vector3 point) => true;
}
