namespace Playhouse.Gameplay;

/// <summary>Gives a renderer, and changes what it shows.</summary>
public interface ISpriteConfigure : IValueGetter<SpriteRenderer>
{
    void SetSprite(Sprite? sprite);

    void SetMaterial(Material? material);
}
