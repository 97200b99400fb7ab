namespace Playhouse.Services;

/// <summary>What a picture is made for. Documents call it by these names.</summary>
public enum ImagePropertyType
{
    /// <summary>A little scene, broader than high.</summary>
    banner,

    /// <summary>A square.</summary>
    icon,

    /// <summary>A round one that stands alone.</summary>
    iconbutton,
}
