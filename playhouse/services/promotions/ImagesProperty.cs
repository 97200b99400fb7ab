using System.Text.Json.Serialization;

namespace Playhouse.Services;

/// <summary>A picture of an <see cref="AdContainer"/>.</summary>
public sealed class ImagesProperty
{
    /// <summary>The name of an <see cref="ImagePropertyType"/>.</summary>
    public string? ImageType { get; set; }

    /// <summary>The address of a PNG file.</summary>
    public string? ImagePath { get; set; }

    /// <summary>Each change of it has the picture fetched anew.</summary>
    public bool Version { get; set; }

    /// <summary>The code of its language.</summary>
    public string? Locale { get; set; }
    public string? ButtonText { get; set; }
    public string? ButtonMainColor { get; set; }
    public string? ButtonOutlineColor { get; set; }

    /// <summary>Its file on this device, which may still be on its way.</summary>
    [JsonIgnore]
    public string? LocalPathImage { get; set; }
}
