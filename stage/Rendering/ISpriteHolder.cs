namespace Stage;

/// <summary>Something that shows one picture: a sprite in the world or an image of the interface.</summary>
public interface ISpriteHolder
{
    Sprite? Sprite { get; set; }
}
