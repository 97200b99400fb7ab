namespace Playhouse.Games.Dressing;

/// <summary>A cloth is touched elsewhere while a hero wears it. Both areas are on its own object; by default they are one.</summary>
public sealed class DraggableClothMainColliderChanger : Component
{
    internal Collider _inShelfCollider = null!;
    internal Collider _onHeroCollider = null!;

    private Collider _mainCollider = null!;

    /// <summary>The one in use.</summary>
    public Collider MainCollider => _mainCollider;

    protected override void OnWake()
    {
        _inShelfCollider ??= Get<Collider>()!;
        _onHeroCollider ??= _inShelfCollider;
        ClothInShelf();
    }

    public void ClothInShelf()
    {
        _mainCollider = _inShelfCollider;
        RefreshColliders();
    }

    public void ClothOnHero()
    {
        _mainCollider = _onHeroCollider;
        RefreshColliders();
    }

    public void RefreshColliders()
    {
        _inShelfCollider.Enabled = _onHeroCollider.Enabled = false;
        _mainCollider.Enabled = true;
    }
}
