namespace Stage;

/// <summary>How a sprite fills the size at which it is drawn.</summary>
public enum SpriteMode
{
    /// <summary>It has its own size.</summary>
    Plain,

    /// <summary>Its borders keep their width, what lies between them is stretched.</summary>
    Sliced,

    /// <summary>Its borders keep their width, what lies between them is repeated from the lower left on.</summary>
    Tiled,

    /// <summary>As <see cref="Sliced"/>, without the middle: what is empty or hidden there costs nothing.</summary>
    Frame,
}
