namespace Playhouse.Gameplay;

/// <summary>How a texture scrolls: by the direction, in widths and heights of the texture, in as many seconds as the speed says.</summary>
public class TextureMovementData : MovementData
{
    internal string _mainTextureName = "_MainTex";
    internal Ease _ease = Ease.Linear;

    /// <summary>A negative number never ends.</summary>
    internal int _loops = -1;

    public string TextureName => _mainTextureName;

    public Ease Ease => _ease;

    public int Loops => _loops;
}
