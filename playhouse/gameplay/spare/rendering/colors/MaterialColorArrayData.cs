namespace Playhouse.Gameplay;

/// <summary>Where a material keeps a row of colors.</summary>
public class MaterialColorArrayData : Asset
{
    internal Material _material = null!;
    internal string _colorArrayName = "";

    /// <summary>The property for how many of them count.</summary>
    internal string _colorArrayCountName = "";
    internal int _materialArrayDefaultSize = 16;

    public Material Material => _material;
    public string ColorArrayName => _colorArrayName;
    public string ColorArrayCountName => _colorArrayCountName;
    public int MaterialArrayDefaultSize => _materialArrayDefaultSize;
}
