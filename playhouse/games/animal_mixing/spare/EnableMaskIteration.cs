namespace Playhouse.Games.AnimalMixing;

/// <summary>Shows pictures only inside a mask, from a moment of the show on.</summary>
internal sealed class EnableMaskIteration : Component
{
    internal SpriteRenderer[] spriteRenderers = [];

    public void MaskIteration() => Array.ForEach(spriteRenderers, static picture => picture.Masking = Masking.Inside);
}
