/*
 * Keeps the collider it was last given until a reset, and on request copies the soup renderer's
 * color of that moment to that collider's object.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Leaves the soup's color on the guest who eats it.</summary>
public sealed class SoupColorChanger : Component
{
    internal SpriteRenderer _soupRenderer = null!;

    private SpriteColorProxy? _colorProxy;
    private Collider? _characterCollider;

    public void CacheCollider(Collider characterCollider) => _characterCollider = characterCollider;

    public void ResetCollider() => _characterCollider = null;

    public void SetCharacterSoupColor()
    {
        // Looked up anew on each call, so a missing or destroyed collider gives null and nothing
        // is colored.
        _colorProxy = _characterCollider.Alive()?.SceneObject.Get<SpriteColorProxy>();
        _colorProxy?.SetColor(_soupRenderer.Color);
    }
}
