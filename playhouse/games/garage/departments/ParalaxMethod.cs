namespace Playhouse.Games.Garage;

/// <summary>How a layer moves with the departments.</summary>
public enum ParalaxMethod
{
    /// <summary>Its object moves.</summary>
    XPosition = 0,

    /// <summary>Its object stays, and its picture scrolls. It must be one that repeats.</summary>
    TextureOffset = 1,
}
