namespace Playhouse.Games.AnimalMixing;

/// <summary>From a moment of the show on, its pictures are seen only inside a mask.</summary>
internal sealed class EnableMaskIteration : Component
{
    internal SpriteRenderer[] spriteRenderers = [];

    public void MaskIteration() => Array.ForEach(spriteRenderers, static picture => picture.Masking = Masking.Inside);
}
