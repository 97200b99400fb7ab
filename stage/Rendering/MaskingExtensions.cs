namespace Stage;

public static class MaskingExtensions
{
    /// <summary>Sets the masking of all renderers on and below an object, inactive ones too. Masks stay what they are.</summary>
    public static void SetMaskingBelow(this SceneObject top, Masking masking)
    {
        foreach (var renderer in top.GetAllBelow<Renderer>(Search.All))
            if (renderer.Masking != Masking.Mask)
                renderer.Masking = masking;
    }
}
